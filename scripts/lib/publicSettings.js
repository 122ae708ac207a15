/** The settings that a build writes into the app's scripts, as one text. */
module.exports = () =>
  JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')).sort());
