import type { Offer } from '../orders';
import { channels, findChannel } from './commodities';

/** The price of a number of years: the full one, and the one to pay. */
export type Price = { longTime: number; costPrice: number; specialPrice: number };

const USUAL_PRICE = 980;
/** Yearly prices of the channels that cost more or less than the others. */
const CHANNEL_PRICES: Record<number, number> = { 7: 1280, 20: 1280, 9: 1580, 98: 580, 2706: 580, 2713: 580 };
/** The share to pay of one, two and three years. */
const DISCOUNTS = [1, 0.9, 0.8];

export const yearlyPrice = (channelId: number) => CHANNEL_PRICES[channelId] ?? USUAL_PRICE;

export function pricesOf(yearly: number): Price[] {
  return DISCOUNTS.map((share, index) => {
    const costPrice = yearly * (index + 1);
    return { longTime: index + 1, costPrice, specialPrice: Math.round(costPrice * share) };
  });
}

const idsIn = (rightID: unknown) => [...new Set(String(rightID ?? '').split(',').filter(Boolean))];

/** Prices of a membership for channels, given by their ids joined by ","; none when one is unknown. */
export function channelPrices(rightID: unknown): Price[] {
  const chosen = idsIn(rightID).map(findChannel);
  if (!chosen.length || chosen.includes(undefined)) return [];
  return pricesOf(chosen.reduce((sum, channel) => sum + yearlyPrice(channel!.id), 0));
}

export function channelMembership(rightID: unknown, years: unknown): Offer | undefined {
  const price = channelPrices(rightID).find(({ longTime }) => longTime === Number(years));
  if (!price) return undefined;
  const names = channels.filter(({ id }) => idsIn(rightID).includes(String(id))).map(({ name }) => name);
  return {
    title: `${names.join('、')} 会员${price.longTime}年`,
    money: price.specialPrice,
    rights: idsIn(rightID).map((id) => ['channel', id]),
  };
}
