const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells an app only about those other apps whose address schemes its manifest names. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { manifest } = modResults;
    manifest.queries ??= [];
    for (const scheme of schemes) {
      manifest.queries.push({
        intent: [
          {
            action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
            data: [{ $: { 'android:scheme': scheme } }],
          },
        ],
      });
    }
    return { modResults, ...rest };
  });
