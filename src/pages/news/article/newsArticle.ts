type Id = number | string;

/** The reply to "applets/getNews2.do", as far as the screen reads it. */
export type NewsArticle = {
  article: {
    generalID?: Id;
    articleID?: Id;
    content?: string | null;
    title?: string | null;
    updateTime?: string | null;
    description?: string | null;
    /** The text to read aloud. */
    description2?: string | null;
    url?: string | null;
    imgUrl?: string | null;
    shareType?: string | null;
    isFavorite?: boolean;
    countComment?: number | null;
    servicePersonal?: string | null;
    tel?: string | null;
  };
  listArticle?: { id: Id; text?: string; time?: string; hits?: number }[] | null;
  newsAdMobile?: { imgUrl?: string; linkUrl?: string } | null;
  /** Whether the reader is a paying member. */
  role?: unknown;
  factoryID?: Id | null;
};

export const spokenText = ({ description, description2 }: NewsArticle['article']) =>
  description2 || description;
