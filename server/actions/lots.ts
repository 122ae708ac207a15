/*
 * Serves single lots: their details in two shapes, favourites, reports and the address of their
 * document. Ids are resolved by lotBy, which turns an unknown one into a Failure. What a reader
 * gets of a closed lot is decided here on the server: texts and contacts are replaced by empty
 * values, so the reply keeps its shape. Asking for details also records a visit when there is an
 * account.
 */
import type { AuctionDetail, ContactGroup, ListingDetail, TradeDetail } from '../../src/pages/auction/listing';
import { type Account, accountOf, MEMBER, NO_MEMBER } from '../users/accounts';
import { type Actions, Failure, loggedIn, Reply } from '../action';
import { findLot, type Lot, stateOf } from '../data/lots';
import type { Factory } from '../data/lots/factories';
import { documentAddress } from '../documents';
import { biddingTime, FOR_MEMBERS, regionOf } from '../disposal/lotRows';
import { monitoredCompanies } from '../users/marks';
import { BIDDING_PLATFORM } from '../pages/bidding';
import { hasRight } from '../memberships/rights';
import { favouriteLots, visitedLots } from '../users/savedItems';

function lotBy(id: unknown): Lot {
  const lot = findLot(id);
  if (!lot) throw new Failure('该信息不存在或已下架');
  return lot;
}

/** Whether someone may read the lot's text and call about it. */
const isOpenTo = (lot: Lot, account: Account | undefined) => !lot.membersOnly || hasRight(account, 'disposal');

/** What all kinds have; the text of a closed lot stays here. */
function detailOf(lot: Lot, account: Account | undefined): ListingDetail {
  // The same flag goes to the client and decides about the content, so the two can't disagree.
  // Both detail functions spread this result first and add their own fields.
  const isRole = isOpenTo(lot, account);
  return {
    title: lot.title,
    content: isRole ? lot.content : '',
    imgUrl: lot.pictures.join(','),
    videoUrl: lot.video ?? '',
    roleID: isRole ? MEMBER : NO_MEMBER,
    isRole,
    isFavorite: favouriteLots.has(lot.id, account),
    region: regionOf(lot),
    industryTypeName: lot.owner.industry,
    price: lot.price,
    updateTime: lot.updateTime,
    permissionRoles: lot.membersOnly ? FOR_MEMBERS : '',
  };
}

function tradeDetail(lot: Lot, account: Account | undefined): TradeDetail {
  const { name, contacts } = lot.owner;
  // Contacts need both a lot that takes calls and a reader it is open to. The empty list otherwise
  // clears czSms and ownerContacts together.
  const callable = lot.isCallable && isOpenTo(lot, account) ? contacts : [];
  return {
    ...detailOf(lot, account),
    czSms: callable[0]?.tel ?? '',
    ownerContacts: callable.map((contact) => ({ name, contactName: contact.name, sms: contact.tel })),
  };
}

const groupOf = ({ name, contacts }: Factory): ContactGroup => ({
  name,
  companyContacts: contacts.map((contact) => ({ contactName: contact.name, sms: contact.tel })),
});

function auctionDetail(lot: Lot, account: Account | undefined): AuctionDetail {
  const { owner, agency } = lot;
  const isRole = isOpenTo(lot, account);
  // Differs from isRole, which is also true for everyone on a lot that isn't for members only. A
  // visitor on such a lot sees the company names, yet isPDFRole stays false.
  const isMember = hasRight(account, 'disposal');
  // The agency can be missing, so its presence is tested before its name is read.
  const isMonitored = (company?: Factory) => Boolean(company) && monitoredCompanies.has(company!.name, account?.id);
  // Attachments are pages of this one document: the first, index 0, links to #page=1.
  const address = documentAddress(lot.id);
  return {
    ...detailOf(lot, account),
    infoTypeName: lot.ware.infoType,
    noticeTypeName: lot.noticeType,
    auctionBidsTime: biddingTime(lot),
    ownerCompany: isRole ? owner.name : '',
    agencyCompany: isRole ? (agency?.name ?? '') : '',
    isShowOwner: true,
    isShowAgency: true,
    isSubOwner: isMonitored(owner),
    isSubAgency: isMonitored(agency),
    isCompanyRole: isMember,
    isPDFRole: isMember,
    isSignRole: isMember,
    ownerContacts: isRole ? [groupOf(owner)] : [],
    agencyContacts: isRole && agency ? [groupOf(agency)] : [],
    attachmentList: isRole ? lot.attachments.map((name, index) => ({ name, url: `${address}#page=${index + 1}` })) : [],
    sourceUrl: stateOf(lot) === '已结束' ? '' : `${BIDDING_PLATFORM}?id=${lot.id}`,
    tel: isRole ? owner.contacts[0].tel : '',
  };
}

/**
 * Visits and favourites store this same shape; "as const" keeps kind the literal 'lot' and not
 * just a string.
 */
const savedLot = ({ id, title }: Lot) => ({ kind: 'lot', id, title }) as const;

/**
 * The lookup comes first, so an unknown id leaves no visit behind. Without an account the lot is
 * returned and nothing is recorded.
 */
function visited(id: unknown, account: Account | undefined): Lot {
  const lot = lotBy(id);
  if (account) visitedLots.add(savedLot(lot), account);
  return lot;
}

export const lotActions: Actions = {
  'disposalNew/getArt.do': ({ id, version }, session): AuctionDetail | TradeDetail => {
    const account = accountOf(session);
    const lot = visited(id, account);
    // Only the number 2 gives the auction shape; the text "2" or no version gives the trade shape.
    return version === 2 ? auctionDetail(lot, account) : tradeDetail(lot, account);
  },

  'disposalNew/getSalesNote.do': ({ id }, session): TradeDetail => {
    const account = accountOf(session);
    return tradeDetail(visited(id, account), account);
  },

  'disposalNew/favorite.do': loggedIn(({ targetId }, session) => {
    // The toggle's result tells which state the lot is in now, and so which message fits.
    const isSaved = favouriteLots.toggle(savedLot(lotBy(targetId)), accountOf(session)!);
    return new Reply(true, isSaved ? '收藏成功' : '已取消收藏');
  }),

  'disposalNew/report.do': ({ topicId }) => {
    // Called just for its Failure on an unknown id; the lot itself isn't needed.
    lotBy(topicId);
    return '举报成功，我们会尽快核实处理';
  },

  'disposalNew/getPdf.do': loggedIn(({ id }, session) => {
    // Tested before the lookup, so an account without the right gets the same answer for every id.
    if (!hasRight(accountOf(session), 'disposal')) throw new Failure('您没有导出权限');
    return documentAddress(lotBy(id).id);
  }),
};
