type Id = number | string;

/** An entry of the directory's choice: followed mills, all of them, or those of a province. */
export type ProvinceChoice = { city: string; province: string; type: number };

/** What a mill pays for one material; other kinds of mill fill other fields. */
export type FactoryPriceRow = {
  factoryID: Id;
  name: string;
  priceStr?: string | null;
  uad?: string | null;
  /** Comma lists that belong together by position: an example with its thickness and size. */
  thickness?: string | null;
  size?: string | null;
  describe?: string | null;
  /** Comma list of pictures. */
  images?: string | null;
  material?: string | null;
  steelMill?: string | null;
  diameter?: string | null;
};

/** Who takes deliveries. */
export type FactoryContact = { name?: string | null; linkName?: string | null; corpSms?: string | number | null };

type MillCard = {
  name?: string | null;
  logo?: string | null;
  province?: string | null;
  city?: string | null;
  address?: string | null;
  /** "latitude,longitude" */
  lAL?: string | null;
  /** In kilometres. */
  distance?: string | number | null;
  isFollow?: boolean | null;
  /** From when on the prices hold. */
  dateTime?: string | null;
  text?: string | null;
  sms?: string | null;
};

export type MillReply = {
  data?: FactoryPriceRow[] | null;
  topText?: MillCard | null;
  listFactoryName?: FactoryContact[] | null;
  weixin?: { title?: string | null; description?: string | null; uri?: string | null; thumbImage?: string | null } | null;
  remark?: string | null;
};

/** An adjustment of the past. */
export type MillNews = { id: Id; text?: string | null; time?: string | null };
