import { photoOf } from '../../pictures';
import { daysAgo, monthAndDay, monthOf, tradingDays } from '../calendar';
import { type Channel, channels, type Product, productsBy, type Variety } from '../commodities';
import { quoteOf } from '../prices';
import { type ArticleText, heading, text } from './article';
import { moodOf, priceTable } from './bulletins';

/** What an entry of a section's menu can list beside all its news. */
type Written = 'cities' | 'tables' | 'outlooks' | 'figures' | 'months';
export type ReportKind = Written | 'makers' | 'offers';

type Draft = Pick<ArticleText, 'title' | 'summary' | 'body'> & { day: number; province?: string };

const DAYS = Array.from({ length: 16 }, (_, day) => day).filter((day) => tradingDays.includes(daysAgo(day)));
const WEEKS = [0, 7, 14, 21, 28, 35];
const LONGEST_CITY_LIST = 12;

const percent = (seed: number, low: number, width: number) => low + ((seed * 37) % width);

/** What each city pays for the first grade. */
const cities = (variety: Variety, products: readonly Product[]): Draft[] =>
  DAYS.slice(0, 2).flatMap((day) =>
    products
      .filter(({ grade }) => grade === products[0].grade)
      .slice(0, LONGEST_CITY_LIST)
      .map((product) => {
        const { priceStr, uad } = quoteOf(product, day);
        const { city, grade, unit, place } = product;
        const summary = `${city}市场${grade}报${priceStr}${unit}，较上一交易日${uad}。`;
        const all = products.filter((one) => one.city === city);
        const body = text(summary, '贸易商按需出货，成交以长期客户为主。') + priceTable(all, day);
        return { day, province: place.province, title: `${city}${variety.name}价格：${grade}报${priceStr}，${uad}`, summary, body };
      }),
  );

const tables = (variety: Variety, products: readonly Product[]): Draft[] =>
  DAYS.map((day) => {
    const summary = `${monthAndDay(day)}各地${variety.name}价格汇总，含规格与涨跌。`;
    return { day, title: `${monthAndDay(day)}${variety.name}价格一览表`, summary, body: text(summary) + priceTable(products, day) };
  });

/** Looks back on so many days before a day, and ahead. */
function review(products: readonly Product[], day: number, span: number, [past, next]: [string, string], titled: (mood: string) => string): Draft {
  const [mood, market, outlook] = moodOf(quoteOf(products[0], day).price - quoteOf(products[0], day + span).price);
  return {
    day,
    title: titled(mood),
    summary: `${market}${outlook}`,
    body: heading(`${past}回顾`) + text(market) + priceTable(products, day) + heading(`${next}展望`) + text(outlook),
  };
}

const outlooks = ({ name }: Variety, products: readonly Product[]): Draft[] =>
  WEEKS.map((day) => review(products, day, 7, ['本周', '下周'], (mood) => `${name}一周评述：市场${mood}，后市怎么走？`));

const dayOfMonth = (day: number) => Number(daysAgo(day).slice(8));

/** The last days of the months before this one, as days before today. */
const monthEnds = Array.from({ length: 5 }).reduce<number[]>((ends) => [...ends, ends.at(-1)! + dayOfMonth(ends.at(-1)!)], [dayOfMonth(0)]);

const months = ({ name }: Variety, products: readonly Product[]): Draft[] =>
  monthEnds.map((day) => review(products, day, dayOfMonth(day), ['本月', '下月'], (mood) => `${monthOf(day)}${name}市场月评：${mood}`));

const figures = ({ id, name }: Variety): Draft[] =>
  WEEKS.map((day) => {
    const rate = percent(id + day, 52, 30);
    const stock = percent(id + day * 3, 9, 20);
    const summary = `本周${name}企业开工率${rate}%，样本仓库库存可用${stock}天。`;
    return {
      day,
      title: `${name}周度数据：开工率${rate}%，库存可用${stock}天`,
      summary,
      body: text(summary, '以上为样本企业数据，每周五更新。'),
    };
  });

const WRITERS: Record<Written, (variety: Variety, products: readonly Product[]) => Draft[]> = {
  cities,
  tables,
  outlooks,
  figures,
  months,
};

const USUAL: readonly Written[] = ['cities', 'tables', 'outlooks', 'figures'];

export type SectionReport = ArticleText & { section: number; kind: ReportKind };

let lastId = 350_000;

const reportsOf = (channel: Channel, variety: Variety, kinds: readonly Written[]): SectionReport[] => {
  const products = productsBy({ varietyId: variety.id });
  return kinds.flatMap((kind) =>
    WRITERS[kind](variety, products).map((draft) => {
      const id = ++lastId;
      return {
        ...draft,
        id,
        section: channel.id,
        kind,
        channel: channel.name,
        clock: `${9 + (id % 8)}:${10 + ((id * 7) % 50)}`,
        picture: id % 4 ? undefined : photoOf(variety.name, id),
      };
    }),
  );
};

/** What the editors write for the entries of each section's menu. */
export const sectionReports: SectionReport[] = [USUAL, ['months'] as const].flatMap((kinds) =>
  channels.flatMap((channel) => channel.varieties.flatMap((variety) => reportsOf(channel, variety, kinds))),
);
