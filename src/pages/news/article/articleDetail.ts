import type { CommentRecord } from '@/components/comments/comment';
import type { PolicyItem } from '@/services/links/openPolicy';

type Id = number | string;
type Text = string | null;

/** An article of a self-media account, of a section or of the futures market. */
export type ArticleDetail = {
  title?: Text;
  content?: Text;
  description?: Text;
  updateTime?: Text;
  isFavorite?: boolean;
  /** Set for articles of self-media accounts; names the account to follow. */
  zelvoSignID?: Id | null;
  avatar?: Text;
  nickname?: Text;
  corpID?: Id;
  introduction?: Text;
  countFans?: number | null;
  hits?: number | null;
  zelvoSignLevel?: number | null;
  isFollow?: boolean | null;
  /** Whether readers can comment. */
  isComment?: boolean;
  /** The thread of its comments, which praise goes by, too. */
  generalID?: Id;
  countComment?: number | null;
  countPraise?: number | null;
  isPraise?: boolean | null;
  defaultPicUrl?: Text;
  topImg?: Text;
  topUrl?: Text;
  bottomImg?: Text;
  bottomUrl?: Text;
  listComment2?: CommentRecord[] | null;
  /** Recommended reading: articles of self-media accounts. */
  listArticle?: { articleID: Id; title?: Text; defaultPicUrl?: Text }[] | null;
  /** Related reading with the category that has more of it. */
  rNewsData?: { id: Id; title?: Text; list?: { id: Id; title?: Text; time?: Text }[] | null } | null;
  channelID?: Id;
};

export type PolicyReply = {
  article: Pick<ArticleDetail, 'content' | 'description' | 'title' | 'updateTime' | 'isFavorite'>;
  list?: PolicyItem[] | null;
};

/** What the screen shows: an article, with other policies where it is one. */
export type ShownArticle = ArticleDetail & { policies?: PolicyItem[] | null };
