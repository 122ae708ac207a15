/** For phones whose user lets the app know where he is; others are asked by their first channel. */
export const knownPlace = {
  permissions: ['geolocation'],
  geolocation: { latitude: 31.91, longitude: 120.28 },
};

/** The phone that a browser plays, for tests and screenshots. */
export const phone = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  deviceScaleFactor: 2,
  locale: 'zh-CN',
  timezoneId: 'Asia/Shanghai',
};
