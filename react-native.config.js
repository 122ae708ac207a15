const nowhere = { platforms: { android: null, ios: null } };
const onAndroid = { platforms: { ios: null } };

const push = process.env.PUSH_APP_KEY ? onAndroid : nowhere;
const payments = process.env.EXPO_PUBLIC_WX_APP_ID ? onAndroid : nowhere;

/** Packages with native code, those of `modules/` among them, that a phone build has only with the settings of their service. */
module.exports = {
  dependencies: {
    'jcore-react-native': push,
    'jpush-react-native': push,
    'online-pay': payments,
  },
};
