/*
 * Lists four price differences, each a metal's price less that of a scrap. Both products go to
 * madeOf with the weights 1 and -1, once, when the module loads.
 */
import { productIn } from './commodities';
import { madeOf, type Priced } from './prices';

/** What refined metal costs more than the scrap that it is made of. */
export type Spread = Priced & { name: string; channelId: number; unit: string };

const FIRST_ID = 989_901;
const METAL_SCRAP = 20;

const SPREADS: [name: string, metal: [city: string, grade: string], scrap: [city: string, grade: string]][] = [
  ['电解铜—光亮铜', ['上海', '1#电解铜'], ['上海', '光亮铜']],
  ['铝锭—型材白料', ['上海', 'A00铝'], ['佛山', '型材白料']],
  ['锌锭—破碎锌', ['上海', '0#锌'], ['佛山', '破碎锌']],
  ['铅锭—废电瓶', ['上海', '1#铅'], ['济南', '电动车电瓶']],
];

/**
 * Ids follow the order of the table, so a row put in anywhere but at the end renumbers those after
 * it.
 */
export const spreads: readonly Spread[] = SPREADS.map(([name, metal, scrap], index) =>
  madeOf([[1, productIn(...metal)], [-1, productIn(...scrap)]], { id: FIRST_ID + index, name, channelId: METAL_SCRAP, unit: '元/吨' }),
);
