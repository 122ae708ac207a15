/*
 * Gathers articles, offers, lots, self-media stories and mill messages into rows of one shape for
 * the mixed feeds. Each source is mapped to rows that still carry a full date; these are merged,
 * sorted by it and stripped of it, and then the ads are put in. All this happens once at load.
 * Lots added later are placed in front when feedNow is called.
 */
import { photoOf, picture } from '../../pictures';
import { articles } from '../articles';
import { daysOfTrade, published, publishedOn } from '../calendar';
import { type Lot, lots } from '../lots';
import { selfMediaStories } from '../selfMedia';
import { FIRST_FEATURED, offers } from './offers';
import { messagesOn } from './smsQuotes';

/** One row of the mixed feeds. */
export type FeedRow = {
  id: number;
  type: string;
  text: string;
  link: string;
  time: string;
  defaultPicUrl: string;
  hits: number;
  channelName: string;
  color?: string;
  top?: boolean;
  showTitlebar?: boolean;
};

/**
 * The full date serves for sorting alone; dropped takes it off before a row leaves this module.
 */
type Dated = FeedRow & { updateTime: string };

const CHANNEL_NAMES: Record<string, string> = {
  sell: '货源',
  dis_sell: '处置',
  dis_dispose: '处置',
  dis_buy: '求购',
  dis_auction: '竞价',
  zichan: '资产',
};

/**
 * Spread first in the rows, so that a source sets just the fields it has.
 */
const blank = { link: '', defaultPicUrl: '', hits: 0, channelName: '' };

const news: Dated[] = articles.map(({ id, title, time, updateTime, picture: address, hits, channel }) => ({
  ...blank,
  id,
  type: 'news',
  text: title,
  time,
  updateTime,
  defaultPicUrl: address ?? '',
  hits,
  channelName: channel,
}));

/**
 * The place of a key in offers decides its ids: "sell" starts at 610000 and "zichan" at 611000.
 * "sell" must stay first, because the goods for sale count their ids, hits and times as for kind
 * 0. Times spread over five days: the fourth of twelve texts gets 15 / 12, rounded down to one day
 * ago.
 */
const traded: Dated[] = Object.entries(offers).flatMap(([type, texts], kind) =>
  texts.map((text, index) => ({
    ...blank,
    id: FIRST_FEATURED + kind * 1000 + index,
    type,
    text,
    ...published(Math.floor((index * 5) / texts.length), 480 + ((kind * 71 + index * 137) % 560)),
    defaultPicUrl: index % 3 === 2 ? '' : photoOf(text, kind * 10 + index),
    hits: 60 + ((kind * 389 + index * 173) % 900),
    channelName: CHANNEL_NAMES[type],
  })),
);

/** Notices of courts and companies that sell what they own. */
export const assetSales = traded.filter(({ type }) => type === 'zichan');

/**
 * The label becomes part of the type and must have a name in CHANNEL_NAMES under that key.
 */
const lotRow = ({ id, label, title, time, updateTime, pictures }: Lot): Dated => ({
  ...blank,
  id,
  type: `dis_${label}`,
  text: title,
  time,
  updateTime,
  defaultPicUrl: pictures[0] ?? '',
  hits: 60 + ((id * 173) % 900),
  channelName: CHANNEL_NAMES[`dis_${label}`],
});

/**
 * Taken at load, before users can add lots; feedNow counts the new ones from it.
 */
const LOTS_AT_START = lots.length;

/** Some of what is new on the disposal board. */
const disposed = lots.slice(0, 48).filter((_, index) => index % 3 === 0).map(lotRow);

const selfMedia: Dated[] = selfMediaStories.map(({ id, title, time, updateTime, picture: address, hits }) => ({
  ...blank,
  id,
  type: 'zvhNew',
  text: title,
  time,
  updateTime,
  defaultPicUrl: address,
  hits,
  channelName: '泽沃号',
}));

/** What mills wrote on the latest two days on which they told their prices. */
const quotes: Dated[] = daysOfTrade(2).flatMap((days, order) =>
  messagesOn(days).map(({ text, updateTime }, index) => ({
    ...blank,
    id: 620_000 + order * 100 + index,
    type: 'sms',
    text: text.replaceAll('\n', ''),
    time: publishedOn(days, updateTime.slice(11)).time,
    updateTime,
  })),
);

const AD_AFTER = 8;
const PAGE = 20;

const ads: FeedRow[] = [
  ['泽沃会员限时立减99元，短信报价、独家研报全部畅读', 'mobilepay', picture('ad', 1)],
  ['全国再生资源大会报名开启，早鸟票本周截止', '@origin/data2/conference.html', picture('ad', 3)],
  ['设备专场：打包机、剪切机、抓钢机厂家直销', 'equipment', picture('press', 1)],
  ['废钢基地免费入驻，让钢厂主动找到你', 'yard', picture('yard', 2)],
  ['期货分析上线：螺纹、铁矿、焦炭，每日收盘点评', 'futuresAnalysis', picture('news', 3)],
].map(([text, link, defaultPicUrl], index) => ({
  ...blank,
  id: 630_000 + index,
  type: 'ad',
  text,
  link,
  time: '',
  defaultPicUrl,
  showTitlebar: true,
}));

const dropped = ({ updateTime: _updateTime, ...row }: Dated): FeedRow => row;

/** Five pages of everything, newest first, with an ad on each. */
export const feed: FeedRow[] = [...news, ...traded, ...disposed, ...selfMedia, ...quotes]
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime))
  .map(dropped);
// Runs after the sort, as ads have no date. Going forward, each ad lands where it should, at 8,
// 28, 48, 68 and 88, since the earlier ones have already moved the rows; a page thus holds 19 rows
// and its ad.
ads.forEach((ad, page) => feed.splice(page * PAGE + AD_AFTER, 0, ad));

/** A lot as these feeds have it. */
export const lotItem = (lot: Lot): FeedRow => dropped(lotRow(lot));

/** The same after what users have put on the disposal board since the start. */
export const feedNow = (): FeedRow[] => [
  ...lots.slice(0, lots.length - LOTS_AT_START).map(lotItem),
  ...feed,
];

export const newsRows = news.map(dropped);
