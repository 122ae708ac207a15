import type { DisposalLotSummary } from '../../src/services/lots/lotSummary';
import { type Lot, stateOf } from '../data/lots';

/** "江苏 无锡", or the name of a city that is a province of its own. */
export const regionOf = ({ owner }: Lot) =>
  owner.province === owner.city ? owner.city : `${owner.province} ${owner.city}`;

export const FOR_MEMBERS = 5;

/** Until when offers are taken, with a word on lots that end today or are over. */
export function biddingTime(lot: Lot): string {
  const state = stateOf(lot);
  return lot.deadline.slice(5) + (state === '报名中' ? '' : ` ${state}`);
}

/** A lot as the lists of the disposal board have it. */
export const lotRow = (lot: Lot): DisposalLotSummary => ({
  articleId: lot.id,
  title: lot.title,
  label: lot.label,
  region: regionOf(lot),
  updateTime: lot.time,
  isToday: lot.time.includes(':'),
  defaultPicUrl: lot.pictures[0] ?? '',
  noticeTypeName: lot.noticeType,
  biddingMethod: lot.biddingMethod,
  auctionBidsTime: lot.label === 'auction' ? biddingTime(lot) : '',
  permissionRoles: lot.membersOnly ? FOR_MEMBERS : '',
});
