import type { OlderFilterColumn } from '../../src/pages/auction/older/olderLists';
import type { OlderIndexReply } from '../../src/pages/auction/older/olderIndex';
import type { PromotedMerchantRow } from '../../src/pages/auction/older/AuctionADListPage';
import type { OldDisposalRow } from '../../src/services/lots/oldDisposalRow';
import type { QuanPostRow } from '../../src/services/market/quanPost';
import { accountOf } from '../users/accounts';
import { type Actions, loggedIn } from '../action';
import { now } from '../data/calendar';
import { companiesIn } from '../data/companies';
import { type DisposalNotice, disposalNotices, kinds } from '../data/disposalNotices';
import { industries, type Lot, lots } from '../data/lots';
import { waresOf } from '../data/lots/wares';
import { cities, provinces } from '../data/places';
import { categoriesOf, noticesFor } from '../disposal/disposalCategories';
import { pageOf } from '../requests/paging';
import { picture, tileOf } from '../pictures';
import { hasRight, roleName } from '../memberships/rights';
import { found } from '../requests/search';
import { companyPage } from '../pages/shops';

const ALL = '全部';
const EVERYWHERE = '全国';
const ALL_INDUSTRIES = '全部行业';

const column = (name: string, ...texts: string[]): OlderFilterColumn => ({ name, values: texts.map((text) => ({ text })) });

export const regions: OlderFilterColumn = {
  name: 'category',
  values: [
    { text: EVERYWHERE },
    ...provinces.map((province) => {
      const own = cities.filter((place) => place.province === province && place.city !== province);
      return { text: province, ...(own.length && { values: [{ text: ALL }, ...own.map(({ city }) => ({ text: city }))] }) };
    }),
  ],
};

const SOON = '即将截止';
/** What a disposal is worth at the most, in yuan. */
const VALUES: Record<string, [from: number, to: number]> = {
  '50万以下': [0, 500_000],
  '50-200万': [500_000, 2_000_000],
  '200万以上': [2_000_000, Infinity],
};

const noticeMenus = [
  column('channel', ALL_INDUSTRIES, ...industries),
  regions,
  column('sort', '最新发布', SOON),
  column('value', '评估价值', ...Object.keys(VALUES)),
];

/** Whether nothing was chosen, or one of the texts. */
const fits = (choice: unknown, ...texts: string[]) =>
  !choice || [ALL, EVERYWHERE, ALL_INDUSTRIES, ...texts].includes(String(choice));

function isWorth({ value }: DisposalNotice, choice: unknown): boolean {
  const [from, to] = Object.hasOwn(VALUES, String(choice)) ? VALUES[String(choice)] : [0, Infinity];
  return value >= from && value < to;
}

/** Whether a notice is what was chosen in the menus. */
const fitsMenus = (notice: DisposalNotice, { channel, category, value }: Record<string, unknown>) =>
  fits(channel, notice.owner.industry) &&
  fits(category, notice.owner.province, notice.owner.city) &&
  isWorth(notice, value);

const soonest = (notices: readonly DisposalNotice[]) =>
  notices.filter(({ deadline }) => deadline > now()).sort((one, other) => one.deadline.localeCompare(other.deadline));

const noticeRow = ({ id, title, owner, time, pictures, attachments, deadline }: DisposalNotice): OldDisposalRow => ({
  id,
  title,
  city: owner.city,
  time,
  defaultPicUrl: pictures[0] ?? '',
  isImg: pictures.length > 0,
  isEnclosure: attachments.length > 0,
  sku_auctionBidsTime: deadline.slice(0, 10),
});

const sections = new Set(kinds.map(({ section }) => section));

/** Wares by the numbers that filters have for them; an industry has one, too. */
const wareMenu: OlderFilterColumn = {
  name: 'vid',
  values: [
    { text: '全部品种' },
    ...industries.map((industry, index) => ({
      text: industry,
      values: [ALL, ...waresOf(industry).map(({ name }) => name)].map((text, ware) => ({ text, id: (index + 1) * 100 + ware })),
    })),
  ],
};

function wareNumbers({ owner, ware }: Lot): string[] {
  if (!owner.industry) return [];
  const industry = (industries.indexOf(owner.industry) + 1) * 100;
  return [industry, industry + 1 + waresOf(owner.industry).findIndex(({ name }) => name === ware.name)].map(String);
}

const offerRow = ({ id, label, title, owner, price, ware, time, pictures }: Lot): QuanPostRow => ({
  [label === 'buy' ? 'buyID' : 'sellID']: id,
  title,
  tradeAddress: owner.province === owner.city ? owner.city + owner.district : owner.province + owner.city + owner.district,
  retailPrice: price === '面议' ? '' : ware.price,
  unit: ware.unit,
  datetime: time,
  firstPhoto: pictures[0] ?? '',
});

/** Who pays for a place on the board; some have no picture yet. */
const merchants: readonly PromotedMerchantRow[] = [...companiesIn('yard'), ...companiesIn('metals')]
  .filter((_, index) => index % 2 === 0)
  .map(({ id, name, address, sells, photos }, index) => ({
    imgUrl: index % 4 === 3 ? '' : photos[0],
    corpname: name,
    address,
    products: sells,
    linkUrl: companyPage(id),
    showTitleBar: true,
  }));

const promoted = merchants.filter(({ imgUrl }) => imgUrl).slice(0, 6);

export const olderBoardActions: Actions = {
  'disposal/index2.do': (_body, session): OlderIndexReply => {
    const account = accountOf(session);
    return {
      adTop: [
        { imgUrl: picture('olderBoard', 4), linkUrl: 'zc_paimai', showTitlebar: false },
        { imgUrl: picture('olderBoard', 5), linkUrl: 'zc_huiyuan', showTitlebar: false },
      ],
      adCenter: [0, 2, 4].map((first) =>
        promoted.slice(first, first + 2).map(({ imgUrl, corpname, linkUrl, showTitleBar }) => ({
          imgUrl: imgUrl!,
          text: corpname,
          linkUrl: linkUrl!,
          showTitleBar,
        })),
      ),
      module: [
        { name: '企业处置', url: 'zc_qiye', logo: tileOf('企业处置', 12) },
        { name: '拍卖招标', url: 'zc_paimai', logo: tileOf('拍卖招标', 11) },
        { name: '供应', url: 'zc_sell', logo: tileOf('供应', 13) },
        { name: '求购', url: 'zc_buy', logo: tileOf('求购', 7) },
        { name: '企业信息', url: 'zc_xinxi', logo: tileOf('企业信息', 9), isRole: !account || hasRight(account, 'disposal') },
      ],
      list: disposalNotices.slice(0, 40).map(({ id, title, time }) => ({ id, title, time })),
      keyword: ['轧辊', '变压器', '废旧电缆', '整厂', '公交车', '储罐'],
      role: roleName(account),
    };
  },

  'disposal/getMoreShop.do': (body): PromotedMerchantRow[] => pageOf(merchants, body),

  'disposal/queryDisposaltype.do': ({ type }): OlderFilterColumn[] => (type === '搜索' ? [regions] : noticeMenus),

  'disposal/queryNewDisposal.do': ({ type, keyword, channel, category, sort, value, evaluation, ...paging }): OldDisposalRow[] => {
    const chosen = disposalNotices.filter(
      (notice) =>
        (!sections.has(String(type)) || notice.section === type) &&
        (!evaluation || notice.owner.name === evaluation) &&
        fitsMenus(notice, { channel, category, value }),
    );
    const rows = found(chosen, ({ title, owner, ware }) => [title, owner.name, ware.name], keyword);
    return pageOf(sort === SOON ? soonest(rows) : rows, paging).map(noticeRow);
  },

  'disposal/queryMyDisposalNews.do': loggedIn(({ id, sort, ...body }, session): OldDisposalRow[] => {
    const saved = categoriesOf(accountOf(session)!).filter((one) => !id || String(one.id) === String(id));
    const wanted = new Set(saved.flatMap(({ filter }) => noticesFor(filter)));
    const rows = disposalNotices.filter((notice) => wanted.has(notice) && fitsMenus(notice, body));
    return pageOf(sort === SOON ? soonest(rows) : rows, body).map(noticeRow);
  }),

  'disposal/getSpotType.do': (): OlderFilterColumn[] => [wareMenu, regions],

  'disposal/queryListSell.do': ({ type, keyword, vid, category, ...paging }): QuanPostRow[] => {
    const chosen = lots.filter(
      (lot) =>
        lot.label === (type === 'buy' ? 'buy' : 'sell') &&
        fits(vid, ...wareNumbers(lot)) &&
        fits(category, lot.owner.province, lot.owner.city),
    );
    return pageOf(found(chosen, ({ title, owner }) => [title, owner.name], keyword), paging).map(offerRow);
  },
};
