/*
 * Generates a month of disposal notices when the module loads, with one of each kind per day. The
 * index fixes everything: its remainder by the number of kinds picks the kind, and the quotient
 * tells how many days ago the notice appeared. Owner, ware and value follow from it, and the text
 * is then built either as a result with a winner or as an offer with a deadline. A map by id
 * serves later look-ups.
 */
import { photoOf } from '../pictures';
import { table, text } from './articles/article';
import { daysAgo, published } from './calendar';
import { type Factory, factories } from './lots/factories';
import { lotText } from './lots/lotText';
import { type Ware, waresOf } from './lots/wares';

/** What gazettes and companies announce about sales, demolitions and their results. */
export type DisposalNotice = {
  id: number;
  kind: string;
  /** The older lists have a screen for each of these. */
  section: string;
  title: string;
  owner: Factory;
  ware: Ware;
  /** In yuan. */
  value: number;
  pictures: string[];
  attachments: string[];
  /** HTML. */
  content: string;
  time: string;
  updateTime: string;
  /**
   * Empty for results, as there is nothing left to bid for.
   */
  deadline: string;
};

type Kind = { name: string; section: string; titleOf(owner: Factory, ware: string): string };

const kind = (section: string, name: string, ending: string): Kind => ({
  name,
  section,
  titleOf: ({ shortName }, ware) => `${shortName}${ware}${ending}`,
});

/**
 * Notices of this section name a winner instead of inviting offers, so the constant is compared
 * below as well as shown.
 */
const RESULTS = '中标公告';
export const kinds: readonly Kind[] = [
  kind('物资处理', '废旧物资', '处理公告'),
  kind('拍卖招标', '拍卖公告', '拍卖公告'),
  kind('拆迁信息', '厂房拆除', '及厂房拆除公告'),
  kind('物资处理', '设备转让', '转让公告'),
  kind('拍卖招标', '竞价公告', '网络竞价公告'),
  kind(RESULTS, '中标公告', '中标结果公告'),
  kind('物资处理', '报废车辆', '及报废车辆处置公告'),
  kind('拍卖招标', '招标公告', '处置招标公告'),
  kind('拆迁信息', '整厂拆迁', '整体拆迁信息'),
  kind('物资处理', '库存积压', '积压物资清库公告'),
  kind('拍卖招标', '询价公告', '处置询价公告'),
  kind(RESULTS, '成交公告', '成交结果公告'),
];

const DAYS = 30;
const FIRST_ID = 677_001;

/** Who got it, and for how much. */
function resultText(owner: Factory, ware: Ware, value: number, winner: Factory): string {
  // The value is in yuan and shown in units of ten thousand: 125,000 becomes 12.5万元.
  const rows = [[ware.name, `${ware.quantity}${ware.unit}`, winner.name, `${(value / 10_000).toFixed(1)}万元`]];
  return (
    text(`${owner.name}${ware.name}处置项目已完成评审，现将结果公示如下，公示期三天。`) +
    table(['标的', '数量', '买受人', '成交价'], rows) +
    text('对结果有异议的，请在公示期内以书面形式提出。')
  );
}

function notice(index: number): DisposalNotice {
  const { name, section, titleOf } = kinds[index % kinds.length];
  // With twelve kinds, index 25 is the second kind, two days back. Low indexes are the newest,
  // which gives the list its order.
  const day = Math.floor(index / kinds.length);
  const owner = factories[(index * 11) % factories.length];
  const wares = waresOf(owner.industry);
  // Adding the day moves the position by 13 instead of 12 from one day to the next, so short lists
  // of wares still take turns.
  const ware = wares[(index + day) % wares.length];
  const value = ware.price * ware.quantity;
  // Falls twelve days after the notice: one from two days ago closes in ten days, and those older
  // than twelve days have closed.
  const deadline = `${daysAgo(day - 12)} 17:00`;
  const isResult = section === RESULTS;
  // Five places on from the owner, so with more than five factories nobody wins their own sale.
  const winner = factories[(index * 11 + 5) % factories.length];
  const hasPictures = !isResult && (section === '物资处理' || index % 3 === 0);
  return {
    id: FIRST_ID + index,
    kind: name,
    section,
    title: titleOf(owner, ware.name),
    owner,
    ware,
    value,
    pictures: hasPictures ? [photoOf(ware.name, index)] : [],
    attachments: index % 5 < 2 ? ['公告原文', '物资明细表'] : [],
    content: isResult ? resultText(owner, ware, value, winner) : lotText({ label: 'dispose', owner, ware, deadline }),
    ...published(day, 1060 - (index % kinds.length) * 47),
    deadline: isResult ? '' : deadline,
  };
}

/** One of each kind for every day of a month, newest first. */
export const disposalNotices: readonly DisposalNotice[] = Array.from({ length: DAYS * kinds.length }, (_, index) => notice(index));

const byId = new Map(disposalNotices.map((one) => [String(one.id), one]));

export const findDisposalNotice = (id: unknown) => byId.get(String(id));
