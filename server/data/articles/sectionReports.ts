import { photoOf } from '../../pictures';
import { daysOfTrade, endsMonth, endsWeek, monthAndDay, monthOf, PRICES_KNOWN } from '../calendar';
import { type Channel, channels, type Product, productsBy, type Variety } from '../commodities';
import { indicators } from '../indicators';
import { marketChange } from '../marketMoves';
import { quoteOf } from '../prices';
import { type ArticleText, heading, text } from './article';
import { moodOf, priceTable } from './bulletins';

/** What an entry of a section's menu can list beside all its news. */
type Written = 'cities' | 'tables' | 'outlooks' | 'figures' | 'months';
export type ReportKind = Written | 'makers' | 'offers';

type Draft = Pick<ArticleText, 'title' | 'summary' | 'body'> & { day: number; province?: string };

const DAYS = daysOfTrade(12);
/** The last working days of weeks and months; each is reviewed from the one before it. */
const WEEKS = daysOfTrade(40).filter(endsWeek);
const MONTHS = daysOfTrade(130).filter(endsMonth);
const REVIEWED_WEEKS = 6;
const REVIEWED_MONTHS = 5;
const LONGEST_CITY_LIST = 12;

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

/** Looks back from the end of a week or month to the end of the one before, and ahead. */
function review(products: readonly Product[], day: number, before: number, [past, next]: [string, string], titled: (mood: string) => string): Draft {
  const [mood, market, outlook] = moodOf(marketChange(products, day, before - day));
  return {
    day,
    title: titled(mood),
    summary: `${market}${outlook}`,
    body: heading(`${past}回顾`) + text(market) + priceTable(products, day) + heading(`${next}展望`) + text(outlook),
  };
}

const outlooks = ({ name }: Variety, products: readonly Product[]): Draft[] =>
  WEEKS.slice(0, REVIEWED_WEEKS).map((day, index) =>
    review(products, day, WEEKS[index + 1], ['本周', '下周'], (mood) => `${name}一周评述：市场${mood}，后市怎么走？`),
  );

const months = ({ name }: Variety, products: readonly Product[]): Draft[] =>
  MONTHS.slice(0, REVIEWED_MONTHS).map((day, index) =>
    review(products, day, MONTHS[index + 1], ['本月', '下月'], (mood) => `${monthOf(day)}${name}市场月评：${mood}`),
  );

/** What was counted of a variety in the whole country; projects are not. */
function figures({ name }: Variety): Draft[] {
  const [rate, stock] = ['开工率', '库存'].map((kind) => indicators.find((one) => one.name === `全国${name}${kind}`));
  if (!rate || !stock) return [];
  return WEEKS.slice(0, REVIEWED_WEEKS).map((day) => {
    const facts = `开工率${quoteOf(rate, day).price}${rate.unit}，库存${quoteOf(stock, day).price}${stock.unit}`;
    const summary = `本周全国${name}${facts}。`;
    return { day, title: `${name}周度数据：${facts}`, summary, body: text(summary, '以上为样本企业数据，每周更新。') };
  });
}

const WRITERS: Record<Written, (variety: Variety, products: readonly Product[]) => Draft[]> = {
  cities,
  tables,
  outlooks,
  figures,
  months,
};

/** Prices are listed in the course of the morning, and spans of time reviewed when they are over. */
const ABOUT_PRICES: readonly Written[] = ['cities', 'tables'];
const CLOSING = 16 * 60;
const WRITING_MINUTES = 110;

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
        clock: (ABOUT_PRICES.includes(kind) ? PRICES_KNOWN : CLOSING) + ((id * 37) % WRITING_MINUTES),
        picture: id % 4 ? undefined : photoOf(variety.name, id),
      };
    }),
  );
};

/** What the editors write for the entries of each section's menu. */
export const sectionReports: SectionReport[] = [USUAL, ['months'] as const].flatMap((kinds) =>
  channels.flatMap((channel) => channel.varieties.flatMap((variety) => reportsOf(channel, variety, kinds))),
);
