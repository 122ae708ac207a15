import { photoOf } from '../../pictures';
import { companiesIn, type Company } from '../companies';
import { type Kind, kinds } from './kinds';

export type Machine = {
  id: number;
  maker: Company;
  kind: Kind;
  size: Kind['sizes'][number];
  title: string;
  /** In yuan; with more equipment it costs up to `highest`. */
  price: number;
  highest: number;
  /** How many are made in a year. */
  output: string;
  photos: string[];
  video?: string;
  properties: Record<string, string>;
  /** The properties as they were typed in; some of these texts can't be read. */
  propertyText: string | null;
};

const FIRST_ID = 691_001;
const KINDS_A_MAKER = 4;
const SIZES_A_KIND = 2;
const MACHINES_A_MAKER = KINDS_A_MAKER * SIZES_A_KIND;

/** What the makers of a machine can differ in, whatever its kind. */
const CHOICES: Record<string, string[]> = {
  液压系统: ['25MPa，国产柱塞泵', '28MPa，进口柱塞泵', '31.5MPa，插装阀集成块'],
  操作方式: ['遥控', '驾驶室操作', '遥控与驾驶室两用'],
  控制系统: ['PLC自动控制，触摸屏显示', 'PLC控制，故障自动诊断，可远程调试'],
  冷却方式: ['风冷', '水冷'],
  质保期: ['12个月', '18个月', '24个月'],
  交货期: ['15天', '30天', '45天', '现货'],
};

export const makers: readonly Company[] = companiesIn('maker').slice(0, 15);

/** Some machines lack their properties, or have some that break off. */
function typed(properties: Record<string, string>, index: number): string | null {
  const text = JSON.stringify(properties);
  if (index % 23 === 9) return text.slice(0, 40);
  return index % 31 === 20 ? null : text;
}

function machine(maker: Company, makerIndex: number, place: number): Machine {
  const index = makerIndex * MACHINES_A_MAKER + place;
  const kind = kinds[(makerIndex + Math.floor(place / SIZES_A_KIND)) % kinds.length];
  const step = (makerIndex + place) % kind.sizes.length;
  const size = kind.sizes[step];
  const choices = Object.entries(CHOICES).map(([name, values]) => [name, values[(index * 7 + name.length) % values.length]]);
  const own = Object.entries(kind.properties).map(([name, value]) => [name, Array.isArray(value) ? value[step] : value]);
  const properties = Object.fromEntries([[kind.measure, size.size], ...own, ...choices]);
  const price = Math.round(size.price * (94 + ((index * 11) % 13))) * 100;
  return {
    id: FIRST_ID + index,
    maker,
    kind,
    size,
    title: `${maker.shortName}${size.size}${kind.name}`,
    price,
    highest: Math.round(price / 1000) * 1150,
    output: `${20 + ((index * 17) % 90)}台/年`,
    photos: index % 19 === 11 ? [] : [0, 1, 2].slice(index % 3).map((view) => photoOf(kind.name, index * 3 + view)),
    video: index % 4 === 1 ? '@origin/videos/yard.mp4' : undefined,
    properties,
    propertyText: typed(properties, index),
  };
}

/** Eight machines of each maker, of four kinds in two sizes. */
export const machines: readonly Machine[] = makers.flatMap((maker, makerIndex) =>
  Array.from({ length: MACHINES_A_MAKER }, (_, place) => machine(maker, makerIndex, place)),
);

export const findMachine = (id: unknown) => machines.find((one) => String(one.id) === String(id));

const tenThousands = (yuan: number) => String(Math.round(yuan / 1000) / 10);

/** "98-112.7万元". */
export const priceRangeOf = ({ price, highest }: Machine) => `${tenThousands(price)}-${tenThousands(highest)}万元`;
