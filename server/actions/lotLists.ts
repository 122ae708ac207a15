/*
 * Serves the disposal board: its front page, filter menus and search, and an account's visited and
 * favourite lots. Every list first selects its lots, then cuts a page with pageOf and only then
 * builds rows, so filters must stay ahead of the paging. The menus are built once at load, and
 * their values are what the search compares with the lots, so the two have to change together.
 * Saved lists hold only ids and times, which savedBy turns back into lots.
 */
import type { DisposalFavoriteRow } from '../../src/pages/auction/AuctionFavoritePage';
import type { DisposalIndexReply, DisposalModuleItem } from '../../src/pages/auction/disposalIndex';
import type { OldDisposalTrailRow } from '../../src/pages/auction/MyHistoryPage';
import type { ListingFilterColumn, ListingFilterEntry } from '../../src/pages/auction/sections';
import type { DisposalLotSummary, LotLabel } from '../../src/services/lots/lotSummary';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, loggedIn } from '../action';
import { cityList } from '../data/cities';
import { biddingMethods, findLot, industries, infoTypes, type Lot, lots, lotStates, stateOf } from '../data/lots';
import { waresOf } from '../data/lots/wares';
import { cities, provinces } from '../data/places';
import { lotRow, regionOf } from '../disposal/lotRows';
import { pageOf } from '../requests/paging';
import { picture, tileOf } from '../pictures';
import { hasRight } from '../memberships/rights';
import { favouriteLots, visitedLots } from '../users/savedItems';
import { placeAt } from './regions';

const ALL = '全部';
const EVERYWHERE = '全国';

/** The sections of the board. */
export const SECTIONS: Record<string, LotLabel> = { 企业处置: 'dispose', 拍卖招标: 'auction', 供应: 'sell', 求购: 'buy' };

/**
 * A section that isn't in SECTIONS, such as 全部 or none at all, lets every lot through.
 * Object.hasOwn keeps inherited names like toString from passing for a section.
 */
const isIn = (section: unknown) => (lot: Lot) =>
  !Object.hasOwn(SECTIONS, String(section)) || lot.label === SECTIONS[String(section)];

const MALL = '@origin/data2/mall/index.do';

/**
 * isRole is set on one module only, and it fails just for a logged-in account without the disposal
 * right.
 */
const modulesFor = (account: Account | undefined): DisposalModuleItem[] => [
  { pName: '企业处置', pURL: 'zc_qiye', pLogo: tileOf('企业处置', 12) },
  { pName: '拍卖招标', pURL: 'zc_paimai', pLogo: tileOf('拍卖招标', 11) },
  { pName: '供应', pURL: 'zc_sell', pLogo: tileOf('供应', 13) },
  { pName: '求购', pURL: 'zc_buy', pLogo: tileOf('求购', 7) },
  { pName: '我的订阅', pURL: 'zc_subscribe', pLogo: tileOf('我的订阅', 10) },
  // A visitor is asked to log in before it comes to rights.
  { pName: '企业信息', pURL: 'zc_xinxi', pLogo: tileOf('企业信息', 9), isRole: !account || hasRight(account, 'disposal') },
  { pName: '浏览记录', pURL: 'zc_history', pLogo: tileOf('浏览记录', 6) },
  { pName: '我的收藏', pURL: 'favorite', pLogo: tileOf('我的收藏', 5) },
  { pName: '处置会员', pURL: 'zc_huiyuan', pLogo: tileOf('处置会员', 14) },
  { pName: '积分商城', pURL: MALL, pLogo: tileOf('积分商城', 4), showTitlebar: true },
];

/** The chosen city, else the one where the phone is. */
function cityFor(city: unknown, lng: unknown, lat: unknown): string {
  if (typeof city === 'string' && city) return city;
  // Takes the second word of the place, so 江苏 无锡 gives 无锡. A place of one word, or a missing
  // coordinate, gives an empty text, which around takes as no limit.
  return typeof lng === 'number' && typeof lat === 'number' ? (placeAt(lng, lat).split(' ')[1] ?? '') : '';
}

/** The lots of a city, and after them those of its province. */
function around(city: string, all: readonly Lot[]): readonly Lot[] {
  if (!city) return all;
  // A city that isn't in cityList has no province, so only its own lots are left.
  const province = cityList.find(({ name }) => name === city)?.province;
  // Splits the lots by one test and keeps their order within both halves. For 无锡 its own lots come
  // first, then those from elsewhere in 江苏; other provinces drop out.
  const [own, others] = [true, false].map((isOwn) => all.filter(({ owner }) => (owner.city === city) === isOwn));
  return [...own, ...others.filter(({ owner }) => owner.province === province)];
}

/**
 * The value is what the app sends back when the entry is chosen; without one of its own, it is the
 * text shown.
 */
const entry = (text: string, value = text, values?: ListingFilterEntry[]): ListingFilterEntry => ({ text, value, values });

export const regionMenu: ListingFilterColumn = {
  name: EVERYWHERE,
  values: [
    entry(EVERYWHERE),
    ...provinces.map((province) => {
      // A city named like its province is left out, since the province's entry already covers it.
      // If no other city remains, the entry gets no submenu.
      const own = cities.filter((place) => place.province === province && place.city !== province);
      const choices = own.map(({ city }) => entry(city, `${province} ${city}`));
      // 全部 under a province sends the province alone, which matches owner.province; a city sends
      // both names, to be matched with regionOf.
      return entry(province, province, choices.length ? [entry(ALL, province), ...choices] : undefined);
    }),
  ],
};

/**
 * The outer 全部 sends an empty value, which isOneOf takes as open. The inner one sends the
 * industry, and the other entries send a ware's name, so the search tests both fields.
 */
const industryMenu: ListingFilterColumn = {
  name: '行业',
  values: [
    entry(ALL, ''),
    ...industries.map((industry) =>
      entry(industry, industry, [entry(ALL, industry), ...waresOf(industry).map(({ name }) => entry(name))]),
    ),
  ],
};

const menuOf = (name: string, choices: readonly string[]): ListingFilterColumn => ({
  name,
  values: [entry(ALL, ''), ...choices.map((choice) => entry(choice))],
});

const usualMenus = [regionMenu, industryMenu, menuOf('信息类型', infoTypes)];
const auctionMenus = [...usualMenus, menuOf('竞价方式', biddingMethods), menuOf('项目状态', lotStates)];

/** Whether one of the texts was chosen; nothing chosen leaves it open. */
const isOneOf = (choice: unknown, ...texts: string[]) => !choice || texts.includes(String(choice));

/**
 * Tags become spaces, so a keyword can't match a tag's name and the texts of neighbouring
 * paragraphs don't run together.
 */
export const textOf = ({ title, content }: Lot) => `${title} ${content.replace(/<[^<>]*>/g, ' ')}`;

/** The lots on one of an account's own lists, the latest first. */
const savedBy = (account: Account, saved = visitedLots) =>
  saved.of(account).flatMap(({ id, time, recordId }) => {
    const lot = findLot(id);
    // A record whose lot can't be found is dropped here, before paging, so it leaves no gap on a
    // page.
    return lot ? [{ lot, time, recordId }] : [];
  });

/** On those lists a lot's id has another name. */
function savedRow(lot: Lot): DisposalLotSummary {
  // Takes articleId out of the row, so that the id goes out only as targetId.
  const { articleId, ...row } = lotRow(lot);
  return { ...row, targetId: articleId };
}

export const lotListActions: Actions = {
  'disposalNew/index.do': ({ type, city, lng, lat, ...paging }, session): DisposalIndexReply => {
    // Also returned as city, so the reply names the place that the list was ordered by, even when
    // it came from coordinates.
    const place = cityFor(city, lng, lat);
    const found = around(place, lots.filter(isIn(type)));
    return {
      adTop: [
        { imgUrl: picture('banner', 4), linkUrl: 'zc_paimai' },
        { imgUrl: picture('banner', 5), linkUrl: 'zc_huiyuan' },
      ],
      adCenter: [
        { imgUrl: [picture('board', 6), picture('board', 7)], linkUrl: 'zc_qiye' },
        { imgUrl: [picture('board', 8)], linkUrl: 'zc_paimai' },
      ],
      subscription: modulesFor(accountOf(session)),
      type: [ALL, ...Object.keys(SECTIONS)],
      list: pageOf(found, paging).map(lotRow),
      spread: { title: '会员推荐', content: '开通处置会员，全国拍卖招标信息第一时间推送到手机', url: 'zc_huiyuan' },
      city: place,
    };
  },

  'disposalNew/getDisAndSalesNav.do': () => ({ navigation: Object.keys(SECTIONS).map((category) => ({ category })) }),

  'disposalNew/getDisFilterNav2.do': ({ type }): ListingFilterColumn[] =>
    SECTIONS[type] === 'auction' ? auctionMenus : usualMenus,

  'disposalNew/getDisAndSales.do': ({ keyword, type, region, industry, ...choice }): DisposalLotSummary[] => {
    // All conditions must hold, but an empty choice passes its own. 江苏 as region finds the whole
    // province, and 全国 finds every lot because it is among the accepted texts itself.
    const isFound = (lot: Lot) =>
      isIn(type)(lot) &&
      isOneOf(region, EVERYWHERE, lot.owner.province, regionOf(lot)) &&
      isOneOf(industry, lot.owner.industry, lot.ware.name) &&
      isOneOf(choice.infoType, lot.ware.infoType) &&
      isOneOf(choice.biddingMethod, lot.biddingMethod) &&
      isOneOf(choice.auctionStatus, stateOf(lot)) &&
      (!keyword || textOf(lot).includes(keyword));
    // choice holds the paging fields besides the last three filters, as the handler takes out only
    // the four it names.
    return pageOf(lots.filter(isFound), choice).map(lotRow);
  },

  'disposalNew/history.do': loggedIn((body, session): DisposalLotSummary[] =>
    pageOf(savedBy(accountOf(session)!), body).map(({ lot }) => savedRow(lot)),
  ),

  'disposalNew/getFavorites.do': loggedIn((body, session): DisposalFavoriteRow[] =>
    pageOf(savedBy(accountOf(session)!, favouriteLots), body).map(({ lot, recordId }) => ({
      ...savedRow(lot),
      favoriteId: recordId,
    })),
  ),

  'disposalNew/delFavorites.do': loggedIn(({ ids }, session) => {
    // ids is one text with commas between record ids, the favoriteId of getFavorites and not the
    // ids of lots.
    favouriteLots.deleteRecords(String(ids ?? '').split(','), accountOf(session)!);
    return '删除成功';
  }),

  'disposal/queryMyDisposaLog.do': loggedIn((body, session): OldDisposalTrailRow[] =>
    pageOf(savedBy(accountOf(session)!), body).map(({ lot: { id, title }, time }) => ({ title, hitTime: time, articleID: id })),
  ),
};
