import { ActionUtils } from '@/services/links/ActionUtils';
import { openItem } from '@/services/links/openItem';

/** One row of a mixed feed, as the data server gives it. */
export type NewsItem = {
  id: number | string;
  /** What the row is about; it decides the screen that a tap opens. */
  type: string;
  /** The title. */
  text?: string | null;
  /** What the article says in short. */
  description?: string | null;
  /** Where an ad leads. */
  link?: string | null;
  showTitlebar?: boolean;
  /** A time of day for today's items, a date for older ones. */
  time?: string | null;
  defaultPicUrl?: string | null;
  hits?: number | null;
  channelName?: string | null;
  color?: string | null;
  /** Whether the row is pinned. */
  top?: boolean;
  isManage?: boolean;
  /** Set by the list to hide the row. */
  deleted?: boolean;
};

type Context = Parameters<typeof ActionUtils.intentAction>[0];

/** Opens what a feed row is about; `context` is the screen that the row stands on. */
export function pressRow(
  item: Pick<NewsItem, 'id' | 'type' | 'link' | 'showTitlebar'>,
  _position?: number,
  context?: Context,
): void {
  if (item.type === 'ad') ActionUtils.intentAction(context, item.link, item.showTitlebar);
  else openItem(item.type, item.id, 'feed');
}
