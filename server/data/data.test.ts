/*
 * These tests check that separately built data sets agree where screens combine them. Some compare
 * ids across lists, since one look-up may serve several lists and a shared id would lead to the
 * wrong entry. Others read the same price by two routes, such as a table line and a market's
 * product, and expect equal quotes.
 */
import { channels, findProduct, products, productsBy } from './commodities';
import { companies } from './companies';
import { futuresOf } from './home/marketFigures';
import { indicators, isNational } from './indicators';
import { millPrices } from './millPrices';
import { mills } from './mills';
import { policies } from './policies';
import { historyOf, quoteOf } from './prices';
import { priceTables } from './priceTables';
import { quotedPrices } from './quotedPrices';
import { findReading } from './readings';
import { arrivals, catalogue } from './series';

const ids = (rows: readonly { id: number }[]) => rows.map(({ id }) => id);

test('every id stands once', () => {
  // They share the screens of a price: its history, its certificate, its star.
  const series = [...ids(quotedPrices.map(({ item }) => item)), ...ids(millPrices), ...ids([...catalogue, ...arrivals])];
  const varieties = channels.flatMap((channel) => channel.varieties);
  // Mills and companies are checked as one list, so an id may not occur in both, while a channel
  // and a variety may share a number.
  for (const all of [ids(channels), ids(varieties), series, [...ids(mills), ...ids(companies)]]) {
    expect(new Set(all).size).toBe(all.length);
  }
});

test('the id of a policy leads to no other article', () => {
  // A missing article gives undefined and a clash gives another title, so either one breaks the
  // comparison.
  expect(policies.map(({ articleID }) => findReading(articleID)?.title)).toEqual(policies.map(({ title }) => title));
});

test('finds products by what a list asks for', () => {
  // The channel is given as text here and as a number below, because both forms must find
  // products.
  const heavy = productsBy({ channelId: '21', varietyId: 1716, province: '江苏' });
  expect(new Set(heavy.map(({ city }) => city))).toEqual(new Set(['张家港', '江阴', '常州', '南京', '徐州']));
  expect(productsBy({ channelId: 21, varietyId: 0, city: '无锡' }).every(({ place }) => place.city === '无锡')).toBe(true);
  expect(findProduct(String(heavy[0].id))).toBe(heavy[0]);
  expect(quoteOf(heavy[0]).price).toBe(2210);
});

test('the whole country has what its regions have, and more', () => {
  const amounts = indicators.filter(({ unit }) => unit.startsWith('万吨'));
  const countries = amounts.filter(isNational);
  expect(countries.length).toBeGreaterThan(50);
  for (const { name, price } of countries) {
    // The first two characters hold the region, so cutting them off leaves the figure's name to
    // match by.
    const parts = amounts.filter((one) => !isNational(one) && one.name.slice(2) === name.slice(2));
    // Name and count stand beside the result so that a failure shows which figure is wrong.
    expect([name, parts.length, price > parts.reduce((sum, part) => sum + part.price, 0)]).toEqual([name, 3, true]);
  }
});

test('no price ever falls to nothing', () => {
  // Dividing by the item's own price puts cheap and dear goods on one scale: a price of 1000 must
  // stay above 600.
  const lowest = [...products, ...millPrices].map((item) => Math.min(...historyOf(item).map(({ price }) => price)) / item.price);
  expect(Math.min(...lowest)).toBeGreaterThan(0.6);
});

test('tables and futures agree with the markets, wherever a price is shown', () => {
  const inTables = new Map(priceTables.flatMap(({ prices }) => prices).map((item) => [item.name, quoteOf(item)]));
  const markets: [line: string, channelId: number, city: string, grade: string][] = [
    ['临汾准一级焦', 38, '临汾', '准一级'],
    ['青岛港 巴混 62.5%', 36, '青岛', '巴混 62.5%'],
    ['炼钢铁 L8 承兑', 37, '武安', 'L8'],
  ];
  for (const [line, channelId, city, grade] of markets) {
    const product = productsBy({ channelId, city }).find((one) => one.grade === grade)!;
    expect([line, inTables.get(line)]).toEqual([line, quoteOf(product)]);
  }
  const coke = [36, 38].map((channel) => futuresOf(channel).find(({ name }) => name === '焦炭主力'));
  expect(coke[0]).toEqual(coke[1]);
});
