import type { ZelvoArticle } from '@/components/feed/ZelvoArticleRowView';

/** A self-media account, under whose name a user publishes articles and videos. */
export type ZelvoAccountRecord = {
  zelvoSignID: number | string;
  /** Its owner's. */
  corpID: number | string;
  nickname?: string | null;
  avatar?: string | null;
  introduction?: string | null;
  countFollows?: number | null;
  countFans?: number | null;
  zelvoSignLevel?: number | null;
  isFollow?: boolean | null;
  /** Why the service has refused it. */
  remark?: string | null;
};

/** What stands in the way of an account; the server sends none for one that is open. */
export const NOT_OPENED = 0;
export const UNDER_REVIEW = 1;
export const CLOSED = 2;
export const REFUSED = 3;
export type ZelvoAccountStatus = typeof NOT_OPENED | typeof UNDER_REVIEW | typeof CLOSED | typeof REFUSED;

type Owned = { corpID: number | string };
export type ZelvoArticleItem = ZelvoArticle & Owned & { generalID: number | string };

export type ZelvoVideoItem = Owned & {
  zelvoVideoID: number | string;
  videoTitle?: string | null;
  coverUrl?: string | null;
  nickname?: string | null;
  hits?: number | null;
  updateTime?: string | null;
};

export type AccountReply<Item = ZelvoArticleItem | ZelvoVideoItem> = {
  list?: Item[] | null;
  zelvoSign?: ZelvoAccountRecord | null;
  status?: ZelvoAccountStatus | null;
};

/** What the service reviews before it opens or changes an account. */
export type ZelvoSignProfile = { avatar: string; nickname: string; introduction: string };
