/**
 * Names the address schemes of other apps in both phone builds, as one chained config. iOS gets
 * the list in place of any earlier one, while Android gets one more `queries` entry with an intent
 * for each scheme, behind those already there.
 */
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/** Other apps are seen only by apps that name their schemes beforehand. */
module.exports = function withQueriedSchemes(config, schemes) {
  const onIos = withInfoPlist(config, (ios) => {
    ios.modResults.LSApplicationQueriesSchemes = schemes;
    return ios;
  });
  return withAndroidManifest(onIos, (android) => {
    const { manifest } = android.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return android;
  });
};
