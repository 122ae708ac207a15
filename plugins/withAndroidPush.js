const { AndroidConfig, CodeGenerator, withAppBuildGradle } = require('expo/config-plugins');

/** What the push library asks for and the app doesn't need. */
const UNNEEDED = [
  'android.permission.ACCESS_BACKGROUND_LOCATION',
  'android.permission.GET_TASKS',
  'android.permission.READ_PHONE_STATE',
  'com.hihonor.android.launcher.permission.CHANGE_BADGE',
  'com.huawei.android.launcher.permission.CHANGE_BADGE',
  'com.vivo.notification.permission.BADGE_ICON',
];

/** Gives the push library's manifest the app's key at the push service. */
module.exports = (config, { appKey }) =>
  withAppBuildGradle(AndroidConfig.Permissions.withBlockedPermissions(config, UNNEEDED), (mod) => {
    const values = [
      'JPUSH_PKGNAME: applicationId',
      `JPUSH_APPKEY: ${JSON.stringify(appKey)}`,
      'JPUSH_CHANNEL: "default"',
    ];
    mod.modResults.contents = CodeGenerator.mergeContents({
      tag: 'push',
      src: mod.modResults.contents,
      newSrc: `        manifestPlaceholders.putAll([${values.join(', ')}])`,
      anchor: /^ +applicationId /,
      offset: 1,
      comment: '//',
    }).contents;
    return mod;
  });
