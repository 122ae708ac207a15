import type { DisposalTier } from '../../src/services/payment/tiers';
import type { Offer } from '../memberships/orders';
import type { RightKind } from '../memberships/rights';
import { channels, findChannel } from './commodities';
import { tradingSection } from './sectionNews';

/** The price of a number of years: the full one, and the one to pay. */
type Price = { longTime: number; costPrice: number; specialPrice: number };

export type Right = {
  id: number;
  name: string;
  /** By the year. */
  price: number;
  /** The right that it is a part of; it brings that one, since the sample has no finer ones. */
  partOf?: number;
};

type Group = { id: number; name: string; price: number; children: Right[] };

/** Rights that are sold together: each brings the kind of right with its id. */
export type Shelf = {
  kind: RightKind;
  name: string;
  groups: Group[];
  others: Right[];
  /** The rights are levels: each opens all there is of the kind. */
  areLevels?: boolean;
};

const USUAL_PRICE = 980;
/** Yearly prices of the channels that cost more or less than the others. */
const CHANNEL_PRICES: Record<number, number> = { 7: 1280, 20: 1280, 9: 1580, 98: 580, 2706: 580, 2713: 580 };
/** The share to pay of one, two and three years. */
const DISCOUNTS = [1, 0.9, 0.8];

function channelRight(id: number, name = findChannel(id)!.name): Right {
  return { id, name, price: CHANNEL_PRICES[id] ?? USUAL_PRICE };
}

const SCRAP = 21;
const scrapPart = (id: number, name: string, price: number): Right => ({ id, name, price, partOf: SCRAP });

function channelGroup(id: number, name: string, ids: number[]): Group {
  const children = ids.map((channel) => channelRight(channel));
  return { id, name, price: Math.min(...children.map(({ price }) => price)), children };
}

export const channelShelf: Shelf = {
  kind: 'channel',
  name: '会员',
  groups: [
    {
      id: SCRAP,
      name: '废钢',
      price: USUAL_PRICE,
      // The first stands for the whole group.
      children: [
        channelRight(SCRAP, '废钢全部'),
        scrapPart(2101, '钢厂采购价', 480),
        scrapPart(2102, '基地报价', 480),
        scrapPart(2103, '废钢短信行情播报', 380),
      ],
    },
    channelGroup(9001, '炉料', [36, 38, 52, 37, 501]),
    channelGroup(9002, '钢材', [11, 2, 3, 22, 484]),
    channelGroup(9003, '有色金属', [7, 20, 9, 8]),
    channelGroup(9004, '再生资源', [486, 98, 95, 96, 2706, 2713]),
  ],
  others: [],
};

const forecast = (id: number, name: string, price = 600): Right => ({ id, name, price });

export const forecastShelf: Shelf = {
  kind: 'forecast',
  name: '价格预测',
  groups: [
    {
      id: 5100,
      name: '废钢价格预测',
      price: 600,
      children: [forecast(5101, '江苏重废'), forecast(5102, '河北重废'), forecast(5103, '山东重废'), forecast(5104, '广东重废')],
    },
    {
      id: 5200,
      name: '钢材价格预测',
      price: 800,
      children: [forecast(5201, '螺纹钢', 800), forecast(5202, '热轧卷板', 800), forecast(5203, '钢坯', 800)],
    },
  ],
  others: [forecast(5301, '铁矿石', 500), forecast(5302, '焦炭', 500), forecast(5303, '光亮铜价格预测', 900)],
};

const level = (id: number, name: string, price: number): Right => ({ id, name, price });

export const disposalShelf: Shelf = {
  kind: 'disposal',
  name: '处置',
  groups: [],
  others: [
    level(7101, '普通会员', 980),
    level(7102, '标准会员', 1980),
    level(7103, '旗舰会员', 3980),
    level(7104, '钻石会员', 6980),
    level(7105, '尊享会员', 9980),
  ],
  areLevels: true,
};

export const metalsShelf: Shelf = {
  kind: 'metals',
  name: '有色资源',
  groups: [],
  others: [level(7201, '有色废料会员', 1280), level(7202, '有色废料高级会员', 2680)],
  areLevels: true,
};

export const rightsOf = ({ groups, others }: Shelf) => [...groups.flatMap(({ children }) => children), ...others];

/** A channel of resources is sold as the section that trades them. */
const soldAs = (id: string) => String(tradingSection(Number(id)));

const idsIn = (rightID: unknown) => [...new Set(String(rightID ?? '').split(',').filter(Boolean).map(soldAs))];

/** The rights with these ids, joined by ","; a part costs nothing beside its whole. None when one is unknown. */
function chosenOn(shelf: Shelf, rightID: unknown): Right[] {
  const ids = idsIn(rightID);
  const found = rightsOf(shelf).filter(({ id }) => ids.includes(String(id)));
  if (found.length !== ids.length) return [];
  return found.filter(({ partOf }) => !found.some(({ id }) => id === partOf));
}

/** The prices of what is chosen, for one year and more. */
export function pricesOn(shelf: Shelf, rightID: unknown): Price[] {
  const yearly = chosenOn(shelf, rightID).reduce((sum, { price }) => sum + price, 0);
  if (!yearly) return [];
  return DISCOUNTS.map((share, index) => {
    const costPrice = yearly * (index + 1);
    return { longTime: index + 1, costPrice, specialPrice: Math.round(costPrice * share) };
  });
}

/** Each right by itself, with what it costs. */
export const tiersOn = (shelf: Shelf): DisposalTier[] =>
  rightsOf(shelf).map(({ id, name }) => ({ vid: id, title: name, price: pricesOn(shelf, id) }));

export function offerOn(shelf: Shelf, rightID: unknown, years: unknown): Offer | undefined {
  const price = pricesOn(shelf, rightID).find(({ longTime }) => longTime === Number(years));
  const chosen = chosenOn(shelf, rightID);
  return (
    price && {
      title: `${chosen.map(({ name }) => name).join('、')} ${shelf.name}${price.longTime}年`,
      money: price.specialPrice,
      rights: [
        ...chosen.map(({ id, partOf }) => [shelf.kind, partOf ?? id] as const),
        ...(shelf.areLevels ? [[shelf.kind] as const] : []),
      ],
    }
  );
}

/** Half a year of one or two channels, at a price that is less than they cost. */
export const promotion = { longTime: 0.5, costPrice: USUAL_PRICE, specialPrice: 199 } satisfies Price;

/** The same promotion without any choice: the price messages of scrap steel. */
const messagesOffer: Offer = { title: '短信报价会员6个月', money: 99, rights: [['channel', SCRAP]] };

export function promotionOffer(rightID: unknown): Offer | undefined {
  const ids = idsIn(rightID);
  if (!ids.length) return messagesOffer;
  if (ids.length > 2 || !ids.every(findChannel)) return undefined;
  const names = channels.filter(({ id }) => ids.includes(String(id))).map(({ name }) => name);
  return {
    title: `${names.join('、')} 会员6个月`,
    money: promotion.specialPrice,
    rights: ids.map((id) => ['channel', id]),
  };
}
