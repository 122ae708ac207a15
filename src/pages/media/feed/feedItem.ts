import { countAfter } from '@/services/values/counts';
import { textOf } from '@/services/values/texts';

type Id = number | string;

/** A tab of the feed: a channel, or a link. */
export type ZelvoChannelItem = {
  channelID?: number | null;
  channelName: string;
  isAd?: boolean | null;
  url?: string | null;
  showTitlebar?: boolean | null;
};

/** An article of the feed with its author. */
export type ZelvoFeedItem = {
  isAD?: false;
  articleID: Id;
  /** Names the article where it is praised and commented on. */
  generalID: Id;
  title?: string | null;
  description?: string | null;
  /** Parted by commas. */
  defaultPicUrl?: string | null;
  updateTime?: string | null;
  hits?: number | null;
  praises?: number | null;
  comments?: number | null;
  isPraise?: boolean | null;
  eliteLevel?: number | null;
  corpID: Id;
  zelvoSignID: Id;
  nickname?: string | null;
  avatar?: string | null;
  introduction?: string | null;
  countFans?: number | null;
  zelvoSignLevel?: number | null;
  isFollow?: boolean | null;
};

/** An ad that stands among the articles. */
export type FeedAd = Pick<ZelvoFeedItem, 'avatar' | 'nickname' | 'introduction' | 'description' | 'defaultPicUrl'> & {
  isAD: true;
  url?: string | null;
};

export type FeedRow = ZelvoFeedItem | FeedAd;

export const isContent = ({ isAd, channelID }: ZelvoChannelItem): boolean => !isAd && Number(channelID) > 0;

/** The tab that the feed begins with; links can ask for any. */
export function firstTab(channels: readonly ZelvoChannelItem[], index?: unknown): number {
  const wanted = channels[Number(index) || 0];
  return wanted && isContent(wanted) ? channels.indexOf(wanted) : Math.max(0, channels.findIndex(isContent));
}

/** An article once its praise was given or taken back. */
export const praised = (item: ZelvoFeedItem, isPraise: boolean): ZelvoFeedItem =>
  Boolean(item.isPraise) === isPraise
    ? item
    : { ...item, isPraise, praises: countAfter(item.praises, isPraise ? 1 : -1) };

const ENTITIES: Record<string, string> = {
  '&hellip;': '...',
  '&ldquo;': '“',
  '&rdquo;': '”',
  '&bdquo;': '„',
  '&#39;': "'",
  '&mdash;': '—',
  '&ndash;': '–',
  '&lsquo;': '‘',
  '&rsquo;': '’',
  '&sbquo;': '‚',
  '&dagger;': '†',
  '&Dagger;': '‡',
  '&permil;': '‰',
  '&lsaquo;': '‹',
  '&rsaquo;': '›',
  '&euro;': '€',
};

/** A summary without the entities that editors of HTML leave in it. */
export const summaryText = (html?: string | null): string =>
  textOf(html).replace(/&#?\w+;/g, (entity) => (Object.hasOwn(ENTITIES, entity) ? ENTITIES[entity] : entity));

type ImageSize = { width: number; height: number };

/** How large each of so many pictures is drawn; beyond two they stand three to a line. */
export function imageSize(count: number, screenWidth: number): ImageSize {
  const room = screenWidth - 20;
  if (count > 2) {
    const side = Math.floor((room - 15) / 3);
    return { width: side, height: side };
  }
  const width = Math.floor(count === 1 ? room * 0.75 : (room - 10) / 2);
  return { width, height: width * 0.5625 };
}
