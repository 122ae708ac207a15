import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { MORE_TEXT } from '@/services/links/productAction';
import { globals } from '@/base/globals';

import { QuoteCard, type QuoteCardOptions, type QuoteItem } from './QuoteCard';

export { MORE_TEXT, type QuoteItem };

/** One quote card, for lists and grids. */
export function renderItem<Item extends QuoteItem>(
  item: Item,
  index: number,
  options: QuoteCardOptions<Item>,
) {
  return <QuoteCard key={index} item={item} index={index} {...options} />;
}

type Props = {
  /** The cards of each page. */
  data?: readonly (readonly QuoteItem[])[] | null;
  /** Cards on a page. */
  num?: number;
  autoPlay?: boolean;
  /** Seconds for each page. */
  interval?: number;
  loop?: boolean;
  itemClick?(item: QuoteItem, index: number): void;
  /** Adds the card that leads to more. */
  tail?: boolean;
  showBottomLine?: boolean;
};

const GAP = 10;
const LOWEST = 69;

/** The pages with the card that leads to more behind the last one. */
export function withTail(
  pages: readonly (readonly QuoteItem[])[],
  num: number,
): readonly (readonly QuoteItem[])[] {
  const last = pages.at(-1);
  if (!last || last.at(-1)?.name === MORE_TEXT) return pages;
  if (last.length >= num) return [...pages, [{ name: MORE_TEXT, pid: MORE_TEXT }]];
  return [...pages.slice(0, -1), [...last, { name: MORE_TEXT }]];
}

/** Pages of small quote cards. */
export function PriceCardSwiper(props: Props) {
  const { data, num = 3, tail, itemClick, showBottomLine, autoPlay, interval, loop } = props;
  const pages = data ?? [];
  const itemWidth = (globals.__ScreenWidth__ - GAP * (num + 1)) / num;
  // On narrow phones and with larger texts the three lines need more than the usual shape gives.
  const itemHeight = Math.max(itemWidth / 1.6, LOWEST) + 2.5 * globals.font;
  const options = { itemWidth, itemHeight, marginWidth: GAP, itemClick, showBottomLine };
  return (
    <Carousel
      data={tail ? withTail(pages, num) : pages}
      renderPage={(page) => (
        <View style={styles.page}>{page.map((item, index) => renderItem(item, index, options))}</View>
      )}
      style={{ width: globals.__ScreenWidth__, height: itemHeight + 20 }}
      {...{ autoPlay, interval, loop }}
      dot={styles.dot}
      dotsStyle={styles.dots}
    />
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', marginTop: 10 },
  dots: { bottom: 0 },
  dot: { height: 2, borderRadius: 0.5, backgroundColor: '#D8D8D8' },
});
