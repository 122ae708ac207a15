/*
 * Tests the section pages from the menu's side: every entry of the icons that leads to such a page
 * must have rows under each tab its navigation names. The entries, the choice of actions and the
 * reading of rows come from the app's own modules, so the test breaks when app and server drift
 * apart. Two further tests check the variety filter of reports and the titles under single tabs.
 */
import { initActionByPid, searchedActions } from '../../src/pages/steel/section/sectionActions';
import { rowsOf } from '../../src/pages/steel/section/sectionKinds';
import type { SectionNavigationReply } from '../../src/pages/steel/section/sectionReply';
import { LinkRouteMap } from '../../src/services/links/LinkRouteMap';
import { channelIcons } from '../data/home/channelIcons';
import { findReading } from '../data/readings';
import { sectionPageActions as actions } from './sectionPages';

const SECTION_PAGES = /^(SteelCity|\w+TabModule|ResourcesModule)Page$|^TxtNewsListPage$/;
const session = { id: 'test' };

/**
 * An address without a route becomes an empty string, which the pattern doesn't match, so such
 * entries are left out.
 */
const entries = [...channelIcons.values()].flat().filter(({ pURL }) => SECTION_PAGES.test(LinkRouteMap[pURL] ?? ''));

test.each(entries.map((entry) => [entry.pURL, entry] as const))('each tab behind %s holds something', (key, entry) => {
  const { id, pid, pName } = entry;
  const { navigation, list } = (LinkRouteMap[key] === 'ResourcesModulePage' ? searchedActions : initActionByPid)(entry);
  const tabs = (actions[navigation]({ id, pName }, session) as SectionNavigationReply).navigation;
  const rows = tabs.map(({ category }) => {
    const reply = actions[list]({ id, pName, category, page: 1, pageSize: 20 }, session);
    return [category, (rowsOf(reply, category, { pid }) as unknown[]).length > 0];
  });
  // Comparing pairs instead of one boolean makes a failure name the empty tab.
  expect(rows).toEqual(tabs.map(({ category }) => [category, true]));
});

test('a report shows the figures of the chosen variety, and those of all before one is chosen', () => {
  const figures = (channel: string) => {
    const reply = actions['index/newsByVeraroda.do']({ id: 52 * 20 + 5206, category: '数据报告', channel }, session);
    // The third and fourth characters of a short name are taken as the variety, after a place of
    // two characters.
    return new Set((reply as { price: { shortName: string }[] }).price.map(({ shortName }) => shortName.slice(2, 4)));
  };
  expect([...figures('硅铁')]).toEqual(['硅铁']);
  expect(figures('全部').size).toBeGreaterThan(5);
  expect(figures('全部')).toEqual(figures(''));
});

test.each([
  ['forecastByDuvavav', '日评', /^\d+月\d+日/],
  ['forecastByDuvavav', '周评', /一周评述/],
  ['forecastByDuvavav', '月评', /^\d+月.*月评/],
  ['queryByDuvavavCity', '钢厂调价', /废钢采购价格[上下]调\d+元/],
])('%s lists under %s what its name says', (list, category, title) => {
  const rows = actions[`index/${list}.do`]({ category, page: 1, pageSize: 20 }, session) as { id: number; text: string }[];
  // Without this the next check would pass on an empty list.
  expect(rows.length).toBeGreaterThan(3);
  expect(rows.filter(({ text }) => !title.test(text))).toEqual([]);
  expect(rows.every(({ id }) => findReading(id))).toBe(true);
});
