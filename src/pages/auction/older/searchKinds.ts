import type { RouteName } from '@/base/navigationTypes';

const OFFERS = ['供应', '求购'];
const NOTICES = [...OFFERS, '物资处理', '拍卖招标', '拆迁信息'];
const COMPANIES = ['中标公告', '企业项目'];

/** The kinds of listings that a search offers, by the kind of the list that it was opened from. */
export function kindsFor(typeName?: string): readonly string[] {
  if (!typeName) return ['资产', ...OFFERS];
  return COMPANIES.includes(typeName) ? [...NOTICES, ...COMPANIES] : NOTICES;
}

const TARGETS: Record<string, [route: RouteName, type: string]> = {
  供应: ['AuctionBizPage', 'sell'],
  求购: ['AuctionBizPage', 'buy'],
  资产: ['SearchListPage', '资产'],
  企业项目: ['AuctionCompanyPage', '企业项目'],
};

/** The screen that shows what is found, and what it calls the kind. */
export const targetOf = (kind: string): [route: RouteName, type: string] =>
  Object.hasOwn(TARGETS, kind) ? TARGETS[kind] : ['AuctionNewsPage', kind];
