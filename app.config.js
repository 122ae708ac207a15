/** Adds to app.json what differs from one build to another: where updates over the air come from. */
module.exports = ({ config }) => {
  const { UPDATES_URL, UPDATES_CERTIFICATE, UPDATES_KEY_ID, UPDATES_RUNTIME_VERSION } = process.env;
  if (!UPDATES_URL) return config;
  if (!UPDATES_CERTIFICATE) {
    throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: the app runs only updates that are signed.');
  }
  return {
    ...config,
    runtimeVersion: UPDATES_RUNTIME_VERSION || config.version,
    updates: {
      url: UPDATES_URL,
      codeSigningCertificate: UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: UPDATES_KEY_ID || 'main', alg: 'rsa-v1_5-sha256' },
      // The app decides when to look for one; the system does so only after a crash at the start.
      checkAutomatically: 'ON_ERROR_RECOVERY',
    },
  };
};
