/*
 * Lists the memberships on sale and turns a chosen package and price into an offer to order.
 */
import type { Offer } from '../memberships/orders';

type Packages = { id: number; comment: string; choices: readonly { months: number; money: number }[] };

/** All channels together, sold by months. */
export const packages = {
  usual: {
    id: 8101,
    comment: '开通后可查看全部频道的行情、资讯与走势。',
    choices: [
      { months: 6, money: 2680 },
      { months: 12, money: 4980 },
      { months: 24, money: 8960 },
    ],
  },
  renewal: {
    id: 8102,
    comment: '',
    choices: [
      { months: 12, money: 4480 },
      { months: 36, money: 11980 },
    ],
  },
} satisfies Record<string, Packages>;

/**
 * The usual package gives 6:2680,12:4980,24:8960.
 */
export const offerText = ({ choices }: Packages) => choices.map(({ months, money }) => `${months}:${money}`).join(',');

export function packageOffer(id: unknown, price: unknown): Offer | undefined {
  const offered = Object.values(packages).find((some) => String(some.id) === String(id));
  // The price alone tells which choice is meant, so no two choices of a package may cost the same.
  // An unknown id or price gives undefined.
  const chosen = offered?.choices.find(({ money }) => money === Number(price));
  return chosen && { title: `全部频道 会员${chosen.months}个月`, money: chosen.money, rights: [['channel']] };
}
