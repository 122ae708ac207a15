/** A video of the editors as lists show it. */
export type VideoSummary = {
  videoID: number | string;
  photo?: string | null;
  title?: string | null;
  name?: string | null;
  updateTime?: string | null;
  hits?: number | null;
};

export type VideoCategory = {
  id: number | string;
  icon?: string | null;
  /** Takes the place of `icon`. */
  pLogo?: string | null;
  name?: string | null;
  /** Takes the place of `name`. */
  pName?: string | null;
  description?: string | null;
};

export type VideoHomeReply = { videoCategories?: VideoCategory[] | null; videoList?: VideoSummary[] | null };
export type CategoryReply = { videoCategory?: VideoCategory | null; videoList?: VideoSummary[] | null };

/** A video of the editors while it plays. */
export type VideoDetail = {
  videoID: number | string;
  /** A whole address, or a path below the content host. */
  url?: string | null;
  intro?: string | null;
  updateTime?: string | null;
  categoryID?: number | string | null;
  /** Those of the category. */
  icon?: string | null;
  name?: string | null;
  isPraise?: boolean | null;
  praiseCount?: number | null;
  commentCount?: number | null;
  /** Title and text of a share. */
  title?: string | null;
  description?: string | null;
  createAt?: string | null;
};

export type VideoReply = { name?: string | null; content?: string | null; updateTime?: string | null };
/** `videoComments` are its first replies. */
export type VideoComment = VideoReply & { id: number | string; videoComments?: VideoReply[] | null };

/** The categories that a menu's link keys stand for. */
const CATEGORIES_OF_KEYS: Record<string, number> = {
  duvavavzhibo: 2,
  fyszhibo: 1,
  fbxgzhibo: 7,
  thjzhibo: 6,
  gangtiezhibo: 9,
};

export function categoryOf({ id, pURL }: { id?: number | string | null; pURL?: string | null }): number | string | undefined {
  return id || (pURL && Object.hasOwn(CATEGORIES_OF_KEYS, pURL) ? CATEGORIES_OF_KEYS[pURL] : undefined);
}
