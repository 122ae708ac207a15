/** What both forms of the older board ask for. */
export type Offer = {
  title: string;
  quantity: string;
  unit: string;
  /** Province, city and district, with blanks or commas between them. */
  tradeAddress: string;
  content: string;
  images: readonly string[];
};

export type VarietyCategory = { text: string; values: { id: number | string; text: string }[] };
export type ChannelVarieties = { units: string[]; varietyNews: { id: number | string; name: string }[] };

/** The part of a request that both forms share; the server knows the place by its first comma. */
export const offerBody = ({ title, quantity, unit, tradeAddress, content, images }: Offer, prefix: string) => ({
  title: prefix + title,
  content,
  quantity,
  unit,
  tradeAddress: tradeAddress.replace(' ', ','),
  photo: images.join() || undefined,
});
