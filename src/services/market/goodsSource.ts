/** Goods that someone offers, as lists show them. */
export type GoodsSourcePost = {
  id: number | string;
  content?: string | null;
  /** Where the goods are. */
  tradeAddress?: string | null;
  quantity?: number | string | null;
  unit?: string | null;
  /** Picture addresses, joined by ",". */
  photo?: string | null;
  hits?: number | null;
  updateTime?: string | null;
};

/** The answer of "goodsSource/getPhone.do". */
export type ContactPhone = {
  /** Whether the user may see the number; 1 counts as true. */
  ok?: boolean | number | null;
  sms?: string | null;
  /** Whether the number may be dialled from here. */
  isCall?: boolean | null;
};
