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
const NOT_OPENED = 0;
export const UNDER_REVIEW = 1;
export const CLOSED = 2;
const REFUSED = 3;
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

/** Replies can lack it, and ids come as numbers and as texts. */
export const isSameCorp = (one: unknown, other: unknown): boolean => Boolean(one) && String(one) === String(other);

const OTHERS_NOT_OPENED = '对不起,他/她尚未开通泽沃号...';

/** What stands in the place of an account that can't be shown; nothing where it can. */
export function noticeOf({ zelvoSign, status }: AccountReply, isOwn: boolean): string | undefined {
  if (!zelvoSign) {
    if (status !== NOT_OPENED) return '';
    return isOwn ? '对不起,您尚未开通泽沃号...' : OTHERS_NOT_OPENED;
  }
  if (isOwn) return undefined;
  if (status === NOT_OPENED) return '';
  if (status === UNDER_REVIEW) return OTHERS_NOT_OPENED;
  return status === CLOSED ? '该用户已关闭泽沃号...' : undefined;
}

/** Only an open account publishes. */
export const mayPublish = ({ status }: AccountReply): boolean =>
  typeof status !== 'number' || ![NOT_OPENED, UNDER_REVIEW, CLOSED, REFUSED].includes(status);

export const mayEdit = ({ zelvoSign, status }: AccountReply): boolean =>
  Boolean(zelvoSign) && status !== UNDER_REVIEW && status !== CLOSED;

const USUAL_REMARK = '对不起,您的申请未能通过审核,请您查看您的头像、昵称或简介是否符合规范';

/** Why the owner's account was refused. */
export const refusalOf = ({ zelvoSign, status }: AccountReply): string | undefined =>
  status === REFUSED ? zelvoSign?.remark || USUAL_REMARK : undefined;
