import { layoutMetrics } from './globals';

const ios = { os: 'ios', apiLevel: 0, statusBarHeight: 0 } as const;
const android = { os: 'android', apiLevel: 34, statusBarHeight: 24 } as const;

test.each([
  ['a tall iPhone', ios, 932, { title: 74, all: 94 }],
  ['an ordinary iPhone', ios, 896, { title: 44, all: 64 }],
  ['an Android phone as high as a tall iPhone', android, 932, { title: 50, all: 74 }],
  ['an old Android phone', { ...android, apiLevel: 19 }, 640, { title: 50, all: 50 }],
])('bar heights on %s', (_, phone, height, { title, all }) => {
  const metrics = layoutMetrics(phone, height, true);
  expect(metrics.__SYS_NAV_TITLE_BAR_HEIGHT__).toBe(title);
  expect(metrics.__SYS_NAV_BAR_HEIGHT__).toBe(all);
});
