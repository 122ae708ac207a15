/** An article that is paid for by itself or for a year; its text is a page of the server. */
export type PaidArticle = {
  articleID: number;
  url: string;
  title: string;
  description: string;
  /** Shared in place of the link. */
  imgUrl: string;
  shareUrl: string;
  shareType: 'url' | 'image';
  price: number;
  priceOneYear: number;
  /** Whom to call about it. */
  tel: string;
};

/** Whether a link leads to a picture, which is shown by itself. */
export const isPicture = (address: string) => /^http/i.test(address) && /\.(png|jpe?g|gif)$/i.test(address.trim());
