const { withEntitlementsPlist, withPodfile } = require('expo/config-plugins');

const PLAIN = 'use_expo_modules!\n';
const WITH_PUSH = "use_expo_modules!(searchPaths: ['../node_modules/expo-notifications'])\n";

/** Links the library for Apple's push messages, an optional dependency that Expo's tools pass over by themselves. */
module.exports = (config, { environment }) => {
  const entitled = withEntitlementsPlist(config, (mod) => {
    mod.modResults['aps-environment'] = environment;
    return mod;
  });
  return withPodfile(entitled, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(WITH_PUSH) && !contents.includes(PLAIN)) {
      throw new Error('The Podfile has no place for the library of push messages.');
    }
    mod.modResults.contents = contents.replace(PLAIN, WITH_PUSH);
    return mod;
  });
};
