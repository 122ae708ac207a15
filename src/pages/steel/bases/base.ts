/** A scrap base in the lists from which users follow bases. */
export type ScrapBaseSummary = {
  corpID: number | string;
  corpName?: string | null;
  /** Whether its credit is certified. */
  credit?: boolean | number | null;
  isFollow?: boolean | null;
  firstAvatar?: string | null;
  introduction?: string | null;
  address?: string | null;
  /** "latitude,longitude" for the map apps. */
  qqCoordinate?: string | null;
};

export type Contact = { name?: string | null; tel?: string | null };

/** The answer of "business/getCorpInfo.do": a scrap base, or another company. */
export type CorpInfo = ScrapBaseSummary & {
  /** Addresses of photos, joined by commas. */
  avatar?: string | null;
  creditText?: string | null;
  list?: Contact[] | null;
  buyInfo?: string | null;
  sellInfo?: string | null;
  /** What it pays at present, as HTML. */
  quoteText?: string | null;
  /** The article with more of its prices. */
  articleID?: number | string | null;
  mapURL?: string | null;
  lAL?: string | null;
  province?: string | null;
  city?: string | null;
  /** The picture that offers a call, and whom it calls. */
  ad?: string | null;
  linkTel?: string | null;
};

/** What the screens of a base are opened with. */
export type BaseParams = {
  corpID?: number | string;
  /** The section that the screen was opened from. */
  pid?: number | string;
  /** The row in the opener's list, handed back with each change of the follow. */
  index?: number;
  callback?: (index?: number) => void;
  /** Shows the record as that of a company that the spot markets recommend. */
  isFromSpot?: boolean;
};
