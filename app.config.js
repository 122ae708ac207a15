/** Adds to app.json what differs from one build to another: updates over the air, and services with their settings. */
module.exports = ({ config }) => withServices(withUpdates(config));

function withUpdates(config) {
  const url = process.env.UPDATES_URL;
  const certificate = process.env.UPDATES_CERTIFICATE;
  if (!url) return config;
  if (!certificate) {
    throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: the app runs only updates that are signed.');
  }
  return {
    ...config,
    runtimeVersion: process.env.UPDATES_RUNTIME_VERSION || config.version,
    updates: {
      url,
      codeSigningCertificate: certificate,
      codeSigningMetadata: { keyid: process.env.UPDATES_KEY_ID || 'main', alg: 'rsa-v1_5-sha256' },
      // The app decides when to look for one; the system does so only after a crash at the start.
      checkAutomatically: 'ON_ERROR_RECOVERY',
    },
  };
}

/** `react-native.config.js` links the services' packages for Android by the same settings. */
function withServices(config) {
  const appKey = process.env.PUSH_APP_KEY;
  const environment = process.env.APPLE_PUSH;
  if (environment && !['development', 'production'].includes(environment)) {
    throw new Error('APPLE_PUSH is either "development" or "production".');
  }
  const plugins = [...config.plugins];
  if (appKey) plugins.push(['./plugins/withAndroidPush', { appKey }]);
  if (environment) plugins.push(['./plugins/withApplePush', { environment }]);
  return { ...config, plugins };
}
