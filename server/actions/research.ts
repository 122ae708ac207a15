/*
 * Answers the research pages with news, indicators, scrap indexes and bulletins. Two factories,
 * research and groupedResearch, build the actions that differ only in their section, while the
 * index and bulletin actions have their own code. The session goes along to wherever a figure is
 * made, since it decides which prices the reader gets.
 */
import type { NewsItem } from '../../src/components/feed/pressRow';
import type { Bulletin } from '../../src/pages/steel/research/SteelBulletinModule';
import type { BulletinTab } from '../../src/pages/steel/research/SteelBulletinPage';
import type { ScrapIndexRow } from '../../src/pages/steel/research/SteelDataIndexPage';
import type { ResearchReply } from '../../src/pages/steel/research/SteelResearchPage';
import type { GroupedResearch } from '../../src/pages/steel/research/SteelResearchPage3';
import { type Action, type Actions, Failure } from '../action';
import { reportsOf } from '../data/articles';
import { moodOf } from '../data/articles/bulletins';
import { daysAgo, daysOfTrade } from '../data/calendar';
import { findChannel, productsBy } from '../data/commodities';
import { indicators } from '../data/indicators';
import { marketChange } from '../data/marketMoves';
import { quoteOf, quoteTime } from '../data/prices';
import { scrapIndexes } from '../data/scrapIndex';
import { newsOfSection, sectionOfEntry } from '../data/sectionNews';
import { pageOf } from '../requests/paging';
import { maySeeHistory, maySeePrice, priceFor } from '../memberships/prices';
import { newsRow } from './newsLists';
import { starOf } from './quoteStars';
import { indicatorRow, indicatorsOf } from './sectionTabs';

const SCRAP_STEEL = 21;

const newsOf = (section: number, body: object) => pageOf(newsOfSection(section), body).map(newsRow);

/** A section's figures with the news about them. */
const research =
  (usual: number): Action =>
  (body, session): ResearchReply => {
    // A section found for the entry goes before the usual one, which steps in only when the lookup
    // gives null or undefined.
    const section = sectionOfEntry(body.id) ?? usual;
    return { title: '投研数据', news: newsOf(section, body), price: indicatorsOf(section, session) };
  };

const LATEST = 5;

/** The figures of each variety as a group; a list of the news alone asks for pages. */
const groupedResearch =
  (section: number): Action =>
  (body, session): GroupedResearch | NewsItem[] => {
    // The body is spread last, so a pageSize in the request replaces the five.
    const news = pageOf(reportsOf(section, 'figures'), { pageSize: LATEST, ...body }).map(newsRow);
    // With a page number the reply is a bare array instead of the grouped object, and the figures
    // are not worked out.
    if (body.page) return news;
    // The channel must exist for the sections passed in below, as nothing checks it. An indicator
    // joins a group when its name contains the variety's, so it can stand in several; a group
    // stops at nine.
    const price = findChannel(section)!.varieties.map(({ name }) => ({
      name,
      list: indicators.filter((one) => one.channelId === section && one.name.includes(name)).slice(0, 9).map((one) => indicatorRow(one, session)),
    }));
    return { title: '数据快讯', news, price };
  };

/** Each bulletin names the grades that it tells of; some have a word on them. */
const BULLETINS = [
  { id: 1, name: '重废', grades: ['重废≥6mm', '中废≥4mm'], text: (mood: string) => `废钢市场${mood}，到货一般，基地随行就市收货` },
  { id: 2, name: '炉料', grades: ['剪切料', '钢筋切粒'], text: (mood: string) => `炉料市场${mood}，电炉厂按需采购` },
  { id: 3, name: '破碎压块', grades: ['破碎料', '压块'], text: () => '' },
  { id: 4, name: '轻薄料', grades: ['轻薄料'] },
];

export const researchActions: Actions = {
  'index/priceByFbxg.do': research(486),
  'index/sjByFys.do': research(20),
  'index/materialReserve.do': research(11),
  'index/tysjByDuvavav.do': research(SCRAP_STEEL),
  'index/sjByTiekuangshi.do': groupedResearch(36),
  'index/sjByGangpi.do': groupedResearch(22),

  'index/fgzsByDuvavav.do': ({ id }, session): ScrapIndexRow[] =>
    (scrapIndexes[Number(id)] ?? []).map((item) => {
      // The first five characters of the date are dropped: 2024-03-05 would show as 03-05.
      const { uad, date } = quoteOf(item);
      // This role follows the right to the history, not the right to the price.
      const role = maySeeHistory(item, session);
      return { pid: item.id, diffName: item.name, priceStr: priceFor(item, session), uad, dateTime: date.slice(5), role };
    }),

  'index/bulletinByDuvavavNavigation.do': () => BULLETINS.map(({ id, name }): BulletinTab => ({ id, name })),

  'index/bulletinByDuvavav.do': ({ id }, session): Bulletin => {
    const bulletin = BULLETINS.find((one) => one.id === Number(id));
    if (!bulletin) throw new Failure('没有找到该快讯');
    // Bulletin 4 has no text and gets a null topText; bulletin 3 has one that returns an empty
    // string, so it still gets an object with a date.
    const { grades, text } = bulletin;
    // Grades must match in full, limits such as "≥6mm" included; renaming a grade in the data
    // empties its bulletin.
    const products = productsBy({ channelId: SCRAP_STEEL }).filter(({ grade }) => grades.includes(grade));
    // The mood in the text is drawn from how just these products moved on the latest day of trade.
    const [latest] = daysOfTrade(1);
    return {
      topText: text ? { priceStr: text(moodOf(marketChange(products, latest))[0]), datadate: daysAgo(latest) } : null,
      price: products.map((product) => {
        const quote = quoteOf(product);
        // "重废≥6mm" gives the name "重废" and the specification "≥6mm"; "剪切料" has no limit, so its
        // specification is empty.
        const [name, thickness] = product.grade.split('≥');
        return {
          pid: product.id,
          originPlace: product.city,
          name,
          specification: thickness ? `≥${thickness}` : '',
          tax: '不含税',
          priceStr: priceFor(product, session),
          uad: quote.uad,
          dateTime: quoteTime(product, quote),
          role: maySeePrice(product, session),
          ...starOf(product.id, session),
        };
      }),
    };
  },
};
