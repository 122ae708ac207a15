import type { DisposalInfoDetail } from '../../src/pages/auction/olderListing';
import { type Account, accountOf, MEMBER, NO_MEMBER } from '../users/accounts';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { findOlderListing, type OlderListing } from '../data/olderListings';
import { attachmentLinks, documentAddress } from '../documents';
import { circlePostDetail } from '../market/circlePostDetail';
import { hasRight, isMember } from '../memberships/rights';
import { favourites, type SavedItem, type SavedKind, visits } from '../users/savedItems';

type MayCall = (account: Account | undefined) => boolean;

const buyersOf =
  (kind: 'disposal' | 'metals'): MayCall =>
  (account) =>
    hasRight(account, kind);

/** How favourites name what the older boards show. */
const SAVED_KINDS: Record<string, SavedKind> = { new: 'disposal', fyszy: 'metals', sell: 'sell', buy: 'buy' };

function listingBy(id: unknown): OlderListing {
  const listing = findOlderListing(id);
  if (!listing) throw new Failure('该信息不存在或已下架');
  return listing;
}

const saved = (type: unknown, { id, title }: OlderListing): SavedItem => ({
  kind: Object.hasOwn(SAVED_KINDS, String(type)) ? SAVED_KINDS[String(type)] : 'disposal',
  id,
  title,
});

/** Those without the right read everything but the numbers. */
const withoutNumbers = (html: string) => html.replace(/1\d{10}/g, '****');

const detailFor =
  (mayCall: MayCall): Action =>
  ({ id, type }, session): DisposalInfoDetail => {
    const account = accountOf(session);
    const listing = listingBy(id);
    const { phone, content = '', attachments, id: listingId, ...shown } = listing;
    const isOpen = mayCall(account);
    if (account) visits.add(saved(type, listing), account);
    return {
      ...shown,
      content: isOpen ? content + attachmentLinks(listing) : withoutNumbers(content ?? ''),
      roleID: isOpen ? MEMBER : NO_MEMBER,
      isFavorite: favourites.has(listingId, account),
      sms: isOpen ? phone : '',
      tel: isOpen ? phone : '****',
    };
  };

/** Puts an item on the user's list of favourites, or takes it off. */
const keep = (isWanted: boolean): Action =>
  loggedIn(({ id, type }, session) => {
    const account = accountOf(session)!;
    if (favourites.has(id, account) !== isWanted) favourites.toggle(saved(type, listingBy(id)), account);
    return isWanted ? '收藏成功' : '已取消收藏';
  });

const detailForMembers = detailFor(isMember);

/** Favourites open what older boards offer as a post of the circles, too. */
const olderDetail: Action = (body, session) => {
  const { imgUrl, updateTime } = listingBy(body.id);
  return { ...(detailForMembers(body, session) as DisposalInfoDetail), photo: imgUrl, datetime: updateTime };
};

export const olderListingActions: Actions = {
  'disposal/getNews.do': detailFor(buyersOf('disposal')),
  'disposal/detail.do': detailFor(buyersOf('disposal')),
  'index/getFysNews.do': detailFor(buyersOf('metals')),
  'business/detail.do': (body, session) => circlePostDetail(body, session) ?? olderDetail(body, session),
  'disposal/saveFavorite.do': keep(true),
  'disposal/deleteFavorite.do': keep(false),

  'disposal/getPdf.do': loggedIn(({ articleId }, session) => {
    const account = accountOf(session);
    if (!isMember(account) && !hasRight(account, 'disposal') && !hasRight(account, 'metals')) throw new Failure('您没有导出权限');
    return documentAddress(listingBy(articleId).id);
  }),
};
