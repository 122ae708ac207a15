import { photoOf } from '../pictures';
import { type Mill, mills } from './mills';
import type { Priced } from './prices';

/** What a mill pays for one kind of scrap; `historyOf` and `quoteOf` give its prices. */
export type MillPrice = Priced & {
  factoryID: number;
  /** The kind, such as "重废". */
  name: string;
  /** Comma lists that belong together by position: an example, with its thickness and size in mm. */
  thickness: string;
  size: string;
  describe: string;
  /** Comma list of pictures. */
  images: string;
};

const KINDS: { name: string; above: number; examples: [thickness: string, size: string, example: string][] }[] = [
  { name: '重废', above: 0, examples: [['≥6', '≤800×600', '钢板边角'], ['≥8', '≤1000×600', '工字钢'], ['≥10', '≤1000×600', '钢轨头']] },
  { name: '中废', above: -90, examples: [['≥4', '≤800×600', '汽车大梁'], ['≥4', '≤600×600', '槽钢']] },
  { name: '剪切料', above: 40, examples: [['≥6', '≤600×400', '剪切重废'], ['≥4', '≤500×400', '剪切中废']] },
  { name: '钢筋切粒', above: 75, examples: [['≥12', '≤200', '螺纹钢头'], ['≥18', '≤150', '圆钢头']] },
  { name: '破碎料', above: 20, examples: [['≥1', '1.0t/m³', '报废汽车破碎']] },
  { name: '轻薄料', above: -260, examples: [['≥1', '≤600×400', '铁皮']] },
  { name: '压块', above: -150, examples: [['≥2', '≤600×600', '冲压边料压块'], ['≥1', '2.0t/m³', '铁皮压块']] },
  { name: '生铁', above: 130, examples: [['≥20', '≤500×500', '机床铸件']] },
];

/** Paid at the mill, without tax. */
const HEAVY_SCRAP = 2280;
const SWING = 120;

function pricesAt(mill: Mill): MillPrice[] {
  const level = HEAVY_SCRAP + ((mill.id * 7) % 13) * 10 - 60;
  return KINDS.filter((_, kind) => kind < 4 || (mill.id + kind) % 3).map(({ name, above, examples }, kind) => ({
    id: mill.id * 10 + kind,
    // Each mill changes the prices of all kinds together, and by as much.
    movesAs: mill.id,
    swing: SWING,
    price: level + above,
    factoryID: mill.id,
    name,
    thickness: examples.map(([thickness]) => thickness).join(','),
    size: examples.map(([, size]) => size).join(','),
    describe: examples.map(([, , example]) => example).join(','),
    images: [0, 1].map((number) => photoOf(name, mill.id + number)).join(','),
  }));
}

export const millPrices: readonly MillPrice[] = mills.flatMap(pricesAt);

/** All that a mill buys, four kinds of scrap at least; none for an id that no mill has. */
export const pricesOfMill = (factoryID: unknown) =>
  millPrices.filter((price) => String(price.factoryID) === String(factoryID));

export const findMillPrice = (factoryID: unknown, name: unknown) =>
  pricesOfMill(factoryID).find((price) => price.name === name);

/** The names of all kinds of scrap that mills buy. */
export const scrapKinds: readonly string[] = KINDS.map(({ name }) => name);
