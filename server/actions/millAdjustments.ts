/*
 * Answers two kinds of request: the feed of notices about single mills, and the summaries of what
 * all mills did on a day. Both feed actions are made by notices and differ only in which mills
 * they want. A summary goes from the date to a number of days, from there to that day's
 * adjustments, then through the area to rows for each province. In an adjustment a change of null
 * means that a mill has stopped buying, while 0 means an unchanged price, and the code keeps the
 * two apart throughout.
 */
import type { NoticeReply, NoticeRow } from '../../src/pages/steel/adjustments/notices';
import {
  type AdjustmentCounts,
  type DaySummary,
  type ProvinceAdjustments,
  type SummaryDetail,
  TOMORROW as TOMORROW_TYPE,
} from '../../src/pages/steel/adjustments/summary';
import { accountOf } from '../users/accounts';
import { type Action, type Actions, loggedIn } from '../action';
import { daysAgo, hasCome, minutesAgo, publishedOn } from '../data/calendar';
import { type Adjustment, adjustmentsOn, type MillNotice, millNotices, TOMORROW } from '../data/millNotices';
import { newsOfSection } from '../data/sectionNews';
import { followedMills, notifiedPrices } from '../users/marks';
import { pageOf } from '../requests/paging';
import { isMember } from '../memberships/rights';
import { found } from '../requests/search';
import type { Session } from '../http/session';
import { promote } from '../memberships/promotions';

const SCRAP_STEEL = 21;
const EVERYWHERE = '全国';

const HOT_WORDS: Record<number, string[]> = {
  [SCRAP_STEEL]: ['上调', '下调', '特钢', '唐山', '张家港', '电炉'],
  98: ['废黄板纸', '书报纸', '偏强'],
};

/**
 * The names are split at the blanks and compared whole, so they must be spelt as the mills'
 * provinces are. The order of the keys is the order of areas in the summary.
 */
const AREAS: Record<string, string> = {
  华东: '江苏 安徽 山东 浙江 上海 江西 福建',
  华北: '河北 山西 北京 天津 内蒙古',
  华中: '河南 湖北 湖南',
  华南: '广东 广西 海南',
  东北: '辽宁 吉林 黑龙江',
  西南: '四川 重庆 云南 贵州',
};

const noticeRow = ({ id, mill, text, time, uad }: MillNotice, session: Session): NoticeRow => ({
  id,
  link: mill.name,
  text,
  // "05-28": the cards have little room for it.
  time: time.replace(/^\d{4}-/, ''),
  uad,
  logo: mill.logo,
  pId: mill.id,
  push: notifiedPrices.has(mill.id, session.accountId),
});

/** Other sections have the daily reports of their markets in place of notices. */
const reportRows = (pid: unknown): NoticeRow[] =>
  newsOfSection(pid).map(({ id, title, summary, time, picture: image }) => ({
    id,
    link: title,
    text: summary,
    time,
    defaultPicUrl: image ?? '',
  }));

/** A province that a section's reports don't name leaves none of them. */
const inProvince = (province: unknown) => !province || province === EVERYWHERE;

/**
 * Made once when the module loads and sent with each reply.
 */
const ad = promote('bases', 'notices');

const notices =
  (isWanted: (notice: MillNotice, session: Session) => boolean): Action =>
  ({ pid, keyword, category, ...page }, session): NoticeReply => {
    // Number lets the section come as 21 or "21".
    const isScrap = Number(pid) === SCRAP_STEEL;
    // Mill notices are filtered by the mill's own province. Reports have none, so there the
    // category has to occur in the text. The kind of furnace is searched as a word, so the hot
    // word 电炉 finds electric mills whose notice doesn't mention it.
    const rows = isScrap
      ? found(
          millNotices.filter((one) => isWanted(one, session) && (inProvince(category) || one.mill.province === category)),
          ({ mill, text }) => [mill.name, mill.province, text, mill.isElectric ? '电炉' : '高炉'],
          keyword,
        ).map((notice) => noticeRow(notice, session))
      : found(reportRows(pid), ({ link, text }) => [link ?? '', text ?? ''], keyword).filter(
          ({ text }) => inProvince(category) || text?.includes(category),
        );
    // Paging comes after filter and search, so that pages are cut from what fits. Sections without
    // hot words get an empty list.
    return {
      news: pageOf(rows, page),
      steel: (HOT_WORDS[pid] ?? []).map((word) => ({ category: word })),
      ad: [ad],
    };
  };

/**
 * Number(null) is 0, so a stopped mill counts as neither rise nor fall, and the strict === 0 keeps
 * it out of the stable ones. Each adjustment thus falls under one count.
 */
const countsOf = (adjustments: readonly Adjustment[]): Required<AdjustmentCounts> => {
  const count = (fits: (change: number | null) => boolean) => adjustments.filter(({ change }) => fits(change)).length;
  return {
    rise: count((change) => Number(change) > 0),
    down: count((change) => Number(change) < 0),
    stable: count((change) => change === 0),
    stop: count((change) => change === null),
  };
};

function adjustmentText({ mill, change }: Adjustment): string {
  // Has to come first: null is falsy and would otherwise read as unchanged below.
  if (change === null) return `${mill.shortName}停收`;
  // Only rises need a sign added, as a negative number brings its own: 30 gives "+30", -20 gives
  // "-20".
  return mill.shortName + (change ? `${change > 0 ? '+' : ''}${change}` : '持稳');
}

/** Each province with what its mills did, the largest changes first. */
function byProvince(adjustments: readonly Adjustment[]) {
  const provinces = new Set(adjustments.map(({ mill }) => mill.province));
  return [...provinces].map((province) => {
    const own = adjustments.filter(({ mill }) => mill.province === province);
    const { rise, down } = countsOf(own);
    // Sorts by size without the sign, so -50 stands before +30; stopped mills count as 0 and come
    // last with the unchanged ones. The sort works in place, on the list that filter has just
    // made, and so leaves the caller's order alone.
    own.sort((one, other) => Math.abs(other.change ?? 0) - Math.abs(one.change ?? 0));
    return { province, factoryData: own.map(adjustmentText).join(','), rise, down };
  });
}

const CLOSING = '17:30';

/** When the summary of a day was made, today's a moment ago. */
function updatedOn(date: unknown): string {
  // Tomorrow's -1 is raised to 0, so its summary carries today's time.
  const days = Math.max(0, daysSince(date));
  // Before 17:30 today's closing time hasn't come yet, and the present moment is given instead.
  return hasCome(days, CLOSING) ? publishedOn(days, CLOSING).updateTime : minutesAgo(0);
}

const MOST_DAYS = 70;

/** How many days ago a date was, -1 for tomorrow; today where it is none of the last two months. */
function daysSince(date: unknown): number {
  // Tested apart, because the list below begins with today.
  if (date === daysAgo(TOMORROW)) return TOMORROW;
  // The position in the list is the number of days. indexOf gives -1 for an unknown date, which
  // would mean tomorrow, so Math.max turns it into 0, today.
  return Math.max(0, Array.from({ length: MOST_DAYS }, (_, days) => daysAgo(days)).indexOf(String(date)));
}

/**
 * Follows the same rules for null as countsOf. The type for tomorrow keeps just the mills that
 * change their price, leaving out both 0 and null.
 */
const OF_TYPE: Record<string, (change: number | null) => boolean> = {
  上涨: (change) => Number(change) > 0,
  下跌: (change) => Number(change) < 0,
  持稳: (change) => change === 0,
  停收: (change) => change === null,
  [TOMORROW_TYPE]: (change) => Boolean(change),
};

const inArea = (area: unknown) => {
  // hasOwn keeps names that every object inherits, such as "constructor", from passing as areas.
  // An unknown or missing area means no limit.
  const provinces = Object.hasOwn(AREAS, String(area)) ? AREAS[String(area)].split(' ') : null;
  return ({ mill }: Adjustment) => !provinces || provinces.includes(mill.province);
};

export const millAdjustmentActions: Actions = {
  'index/priceByDuvavav.do': notices(() => true),
  'index/priceByDuvavavSub.do': loggedIn(notices(({ mill }, session) => followedMills.has(mill.id, session.accountId))),

  'index/priceSummaryByDuvavav2.do': ({ dateTime }, session): DaySummary => {
    const days = daysSince(dateTime);
    const adjustments = adjustmentsOn(days);
    // Always looks at tomorrow, whichever day was asked for; without a rise or fall there,
    // nextFactorySummary is null.
    const { rise, down } = countsOf(adjustmentsOn(TOMORROW));
    return {
      ...countsOf(adjustments),
      datetime: updatedOn(dateTime),
      role: isMember(accountOf(session)),
      nextFactorySummary: rise || down ? { rise, down } : null,
      list: Object.keys(AREAS).map((area) => ({ area, factorySummaryDTOS: byProvince(adjustments.filter(inArea(area))) })),
    };
  },

  'index/priceSummaryDetail.do': ({ area, dateTime, type }): SummaryDetail => {
    const day = adjustmentsOn(daysSince(dateTime));
    // An unknown type keeps all adjustments.
    const fits = Object.hasOwn(OF_TYPE, String(type)) ? OF_TYPE[type] : () => true;
    // The counts in the reply are taken after this filter, so asking for 上涨 leaves down, stable
    // and stop at 0.
    const adjustments = day.filter(inArea(area)).filter(({ change }) => fits(change));
    const provinces: ProvinceAdjustments[] = byProvince(adjustments);
    return { ...countsOf(adjustments), datetime: updatedOn(dateTime), factorySummaryDTOS: provinces };
  },
};
