import type { CategoryItem } from '@/services/links/navigateLink';

/** The actions behind a section's page: one names its tabs, the other lists what a tab holds. */
type SectionActions = { navigation: string; list: string };

type Rule = {
  pids: readonly number[];
  /** The menu entries that the row is for; all of the section when left out. */
  ids?: readonly number[];
  navigation: string;
  list: string;
};

const DEFAULT: SectionActions = {
  navigation: 'index/queryByJianCaiDataNavigation.do',
  list: 'index/queryByJianCity.do',
};

/** The first row that fits holds. */
const RULES: readonly Rule[] = [
  { pids: [21], ids: [5], navigation: 'index/queryForecastByDuvavavNavigation.do', list: 'index/forecastByDuvavav.do' },
  { pids: [21], navigation: 'index/queryByDuvavavCityNavigation.do', list: 'index/queryByDuvavavCity.do' },
  { pids: [11], ids: [23, 26], navigation: 'index/queryByJiancaiNavigation.do', list: 'index/newsByJianCai.do' },
  { pids: [11], ids: [25], ...DEFAULT },
  { pids: [11], navigation: 'index/queryByJianCaiCityNavigation.do', list: 'index/queryByJianCity.do' },
  { pids: [20, 0, 1000], ids: [36, 125, 136], navigation: 'index/queryByFysZiyuanNavigation.do', list: 'index/newsByFys.do' },
  { pids: [20, 0, 1000], navigation: 'index/queryByFysTiaojiaNavigation.do', list: 'index/newsByFys.do' },
  { pids: [52], navigation: 'index/queryByThjjgNavigation.do', list: 'index/newsByVeraroda.do' },
  { pids: [9], navigation: 'index/queryByXjsNavigation.do', list: 'index/newsByXjs.do' },
  { pids: [2, 3, 501], navigation: 'index/queryByGcNavigation.do', list: 'index/newsBySteel.do' },
  { pids: [36], ids: [267], navigation: 'index/ironTransactionPriceNav.do', list: 'index/ironTransactionPrice.do' },
];

/** Pages with a search over all tabs know neither forecasts nor transactions. */
const NOT_SEARCHED = [5, 267];

type Entry = Pick<CategoryItem, 'id' | 'pid'>;

/** Sections and entries are numbers; one that came as a text is no known one. */
const has = (numbers: readonly unknown[], value: unknown) => numbers.includes(value);

/** The actions of the section that a menu entry belongs to. */
export function initActionByPid({ pid, id }: Entry): SectionActions {
  const { navigation, list } = RULES.find(({ pids, ids }) => has(pids, pid) && (!ids || has(ids, id))) ?? DEFAULT;
  return { navigation, list };
}

export const searchedActions = ({ pid, id }: Entry): SectionActions =>
  initActionByPid({ pid, id: has(NOT_SEARCHED, id) ? null : id });

/** The actions of the sections that have none of their own. */
export const commonActions = (): SectionActions => DEFAULT;
