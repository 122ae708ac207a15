/*
 * Checks the whole life of a supply video across modules: uploaded, published, refused to a
 * stranger's deletion, then deleted by its publisher and gone from the feed.
 */
import { openTestAccount } from '../users/accounts';
import { ownVideos } from '../data/selfMedia/videos';
import { supplyVideos } from '../data/videos/supply';
import type { Session } from '../http/session';
import { keepFile } from '../media/uploads';
import { actions } from '.';

test('a video leaves the feed when its publisher deletes it, and nobody else can', () => {
  const [own, other] = [1, 2].map(() => ({ accountId: openTestAccount('member').id }) as Session);
  const feedTypeVideo = keepFile(Buffer.from('film'), 'mp4', 'video/mp4').replace('@origin', '');
  actions.get('index/saveSupplyAndDemand.do')!({ feedTypeVideo, feedType: '重废装车', address: '江苏 无锡' }, own);
  // Publishing returns just true, so the id is taken from the publisher's own list.
  const [{ zelvoVideoID }] = ownVideos(own.accountId!);
  const isInFeed = () => supplyVideos().some(({ feedType }) => feedType === '重废装车');

  expect(() => actions.get('business/delZelvoSignVideo.do')!({ zelvoVideoID }, other)).toThrow('不存在');
  expect(isInFeed()).toBe(true);
  actions.get('business/delZelvoSignVideo.do')!({ zelvoVideoID }, own);
  expect(isInFeed()).toBe(false);
});
