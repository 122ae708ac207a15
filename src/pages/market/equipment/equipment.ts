type Text = string | null;

/** A kind of machine, such as shears. */
export type EquipmentProduct = { id: number; name: string; pic?: Text };

/** A purchase request in the tables of the index. */
export type EquipmentDemandRow = {
  id: number;
  province?: Text;
  city?: Text;
  /** What is wanted. */
  note?: Text;
  status?: Text;
};

/** A size of the chosen machine. */
export type EquipmentProductValue = { productValue: string; description?: Text };

export type EquipmentSellGroup = { groupID: number; corpName?: Text; firstPic?: Text; priceRange?: Text };

/** The answer of "index/querySellGroupIndex.do". */
export type EquipmentIndex = {
  equipment?: EquipmentDemandRow[] | null;
  secondEquipment?: EquipmentDemandRow[] | null;
  products?: EquipmentProduct[] | null;
  productValues?: EquipmentProductValue[] | null;
  sellGroups?: EquipmentSellGroup[] | null;
};

export type EquipmentMaker = {
  corpID: number;
  corpName?: Text;
  logo?: Text;
  /** What it makes. */
  products?: Text;
  /** Its models of the kind that is asked for. */
  specifications?: Text;
};

export type EquipmentMakerDetail = {
  corpName?: Text;
  firstPic?: Text;
  address?: Text;
  /** Latitude and longitude, parted by a comma. */
  coordinate?: Text;
  sms?: Text;
  /** The kinds of machines that it makes. */
  varietyNews?: { id: number; name: string }[] | null;
};

/** A machine in a maker's list. */
export type EquipmentCommodity = {
  id: number;
  /** Addresses parted by commas. */
  pics?: Text;
  note?: Text;
  /** A JSON text of an object from parameter name to value. */
  propertyStrValues?: Text;
  price?: Text;
};

export type EquipmentCommodityDetail = Omit<EquipmentCommodity, 'id'> & {
  /** How many are made. */
  amount?: Text;
  /** The address of one video. */
  videos?: Text;
  corpBasic?: { sms?: Text } | null;
};

export type EquipmentSalesNote = { propValues?: Record<string, string> | null; price?: number | string | null };

export type EquipmentSellGroupDetail = {
  groupID: number;
  corpName?: Text;
  productValue?: Text;
  productName?: Text;
  priceRange?: Text;
  yield?: Text;
  description?: Text;
  pics?: Text;
  sms?: Text;
  salesNotes?: EquipmentSalesNote[] | null;
};

export type EquipmentQuote = { corpName?: Text; price?: number | string | null; sms?: Text };

/** A purchase request with what suppliers ask for it. */
export type EquipmentDemandDetail = {
  salesNote?: {
    corpName?: Text;
    note?: Text;
    status?: Text;
    /** Who fetches or brings the machine. */
    transport?: Text;
    province?: Text;
    city?: Text;
    propertyStrValues?: Text;
  } | null;
  list?: EquipmentQuote[] | null;
};
