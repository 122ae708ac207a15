import { Failure, NOT_LOGGED_IN } from '../action';
import { ironMills } from '../data/ironMills';
import type { Mill } from '../data/mills';
import { CLOSED, type Priced, quoteOf } from '../data/prices';
import { findQuotedPrice } from '../data/quotedPrices';
import type { Session } from '../http/session';
import { accountOf } from '../users/accounts';
import { hasRight } from './rights';

type Item = Pick<Priced, 'id'>;

/** Whether someone may see how a price has moved. What is no quoted price is open to all. */
export function maySeeHistory({ id }: Item, session: Session): boolean {
  const quoted = findQuotedPrice(id);
  return !quoted || quoted.open === 'history' || hasRight(accountOf(session), 'channel', quoted.channelId);
}

export const maySeePrice = (item: Item, session: Session): boolean =>
  findQuotedPrice(item.id)?.open !== undefined || maySeeHistory(item, session);

/** Today's price as the user may see it. Whatever sends a price takes it from here, so that nothing gives away what a list masks. */
export const priceFor = (item: Priced, session: Session): string => (maySeePrice(item, session) ? quoteOf(item).priceStr : CLOSED);

/** Refuses those who may not see something; a visitor may be a member, once logged in. */
export function needRight(isAllowed: boolean, session: Session): void {
  if (isAllowed) return;
  if (!accountOf(session)) throw new Failure('请先登录', NOT_LOGGED_IN);
  throw new Failure('该品种的价格只向会员开放，开通该频道的会员后即可查看。');
}

const SCRAP_STEEL = [21];
/** Both pig iron and billets list the mills that sell iron, and either membership opens them. */
const IRON = [37, 22];

/** Whether someone may see what a mill pays or asks. Every tenth mill shows its prices to everybody. */
export const maySeeMill = (mill: Mill, session: Session): boolean =>
  mill.id % 10 === 1 ||
  (ironMills.includes(mill) ? IRON : SCRAP_STEEL).some((channel) => hasRight(accountOf(session), 'channel', channel));
