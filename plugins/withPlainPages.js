const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Articles link to sites and pictures without encryption, which Android's web views refuse by default. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:usesCleartextTraffic'] = 'true';
    return mod;
  });
