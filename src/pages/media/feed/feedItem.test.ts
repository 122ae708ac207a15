import { firstTab, imageSize, praised, summaryText, type ZelvoFeedItem } from './feedItem';

test('summaries lose the entities that are known', () => {
  expect(summaryText('&ldquo;稳&rdquo;&hellip;it&#39;s &Dagger;&dagger; &constructor; 5 & 6')).toBe("“稳”...it's ‡† &constructor; 5 & 6");
  expect(summaryText(null)).toBe('');
});

test('the feed begins with a channel, whatever a link asks for', () => {
  const channels = [
    { channelName: '商城', isAd: true, channelID: 5 },
    { channelName: '推荐', channelID: 1 },
    { channelName: '废钢', channelID: 2 },
  ];
  expect([undefined, 0, 1, 2, '2', 9, -1, 'x'].map((index) => firstTab(channels, index))).toEqual([1, 1, 1, 2, 2, 1, 1, 1]);
});

test('a praise counts once, and never below nothing', () => {
  const item = { praises: 0, isPraise: true } as ZelvoFeedItem;
  expect(praised(item, false)).toMatchObject({ praises: 0, isPraise: false });
  expect(praised(item, true)).toBe(item);
  expect(praised({ ...item, isPraise: null, praises: null }, true)).toMatchObject({ praises: 1, isPraise: true });
  expect(praised({ ...item, isPraise: false, praises: '26' as unknown as number }, true).praises).toBe(27);
});

test('three pictures fit on a line at any width', () => {
  for (let width = 320; width < 440; width++) {
    expect(3 * (imageSize(4, width).width + 5)).toBeLessThanOrEqual(width - 20);
    expect(2 * (imageSize(2, width).width + 5)).toBeLessThanOrEqual(width - 20);
  }
});
