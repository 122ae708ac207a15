import type { ListingDetail } from './listing';

type Text = string | null;

/** An item of the older disposal board, of the non-ferrous resources or of the marketplace. */
export type DisposalInfoDetail = Pick<
  ListingDetail,
  'title' | 'content' | 'imgUrl' | 'isFavorite' | 'roleID' | 'updateTime'
> & {
  sms?: Text;
  tel?: Text;
  tradeAddress?: Text;
  datetime?: Text;
  varietyName?: Text;
  quantity?: number | string | null;
  unit?: Text;
  price?: number | string | null;
  expireUpdateTime?: Text;
  /** JSON of a `SaleTerms`. */
  skuJson?: Text;
};

/** What is told of a sale by a company. */
export type SaleTerms = {
  evaluationValue?: Text;
  auctionBidsTime?: Text;
  company?: Text;
  agencyCompany?: Text;
};

function termsOf({ skuJson }: DisposalInfoDetail): SaleTerms {
  try {
    return JSON.parse(skuJson || '{}') ?? {};
  } catch {
    return {};
  }
}

const hasValue = (value: unknown) => value !== undefined && value !== null && value !== '';

/** The facts of an item, those without a value left out; a missing price is up to a talk. */
export function propertiesOf(item: DisposalInfoDetail): [label: string, value: string][] {
  const terms = termsOf(item);
  const facts: [string, unknown][] = [
    ['所属行业：', item.varietyName],
    ['数量：', hasValue(item.quantity) ? `${item.quantity} ${item.unit ?? ''}`.trimEnd() : ''],
    ['价格：', hasValue(item.price) ? `¥${item.price}` : '电议或面议'],
    ['有效期：', item.expireUpdateTime],
    ['评估价值：', terms.evaluationValue],
    ['报名截止时间：', terms.auctionBidsTime],
    ['业主公司：', terms.company],
    ['代理公司：', terms.agencyCompany],
  ];
  return facts.filter(([, value]) => hasValue(value)).map(([label, value]) => [label, String(value)]);
}

/** Notices and resources can be called about only where a phone number is given. */
export const isCallable = ({ tel }: DisposalInfoDetail): boolean => Boolean(tel) && tel !== '无';
