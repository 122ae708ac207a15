export type ArticleChannel = { channelID: number | string; channelName: string };

/** An article as the composer sends it. */
export type ArticleSubmission = {
  channelID: number | string;
  title: string;
  /** HTML. */
  content: string;
  /** The cover. */
  defaultPicUrl: string | null;
};
