/*
 * Shows what heads a section: an optional notice, followed by its prices in tiles or in a table.
 * The menu entry's id alone picks the layout, and both layouts read the same reply. `Notice` and
 * the separators beneath it share one test, so a separator doesn't appear without the notice it
 * belongs to.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { NoticeCarouselCardView } from '@/components/carousel/NoticeCarouselCardView';
import { PriceTableView } from '@/components/table/PriceTableView';
import { Text } from '@/components/text/Text';
import { priceColor } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';
import { globals } from '@/base/globals';

import { leadingRows, type SectionNavigationReply } from '../sectionReply';
import type { SectionHeaderProps } from '../sectionScreens';
import { PriceWidgetView } from './PriceWidgetView';

/** The menu entries whose prices stand in tiles instead of a table. */
const WITH_TILES: readonly unknown[] = [103, 93];

type Part = { reply: SectionNavigationReply };

/** A notice and the prices that head a section of steel products. */
export function SectionPrices({ reply, id }: SectionHeaderProps) {
  // `includes` compares strictly, so an id that came as the text '103' gets the table.
  return WITH_TILES.includes(id) ? <Tiles reply={reply} /> : <Table reply={reply} />;
}

/**
 * Two rows of tiles: `price` on coloured tiles with white texts, then `price2` on white tiles
 * parted by lines, whose changes keep the colour of their direction.
 */
function Tiles({ reply }: Part) {
  return (
    <View style={styles.end}>
      <Notice reply={reply} />
      {hasNotice(reply) && <View style={styles.line} />}
      <PriceWidgetView data={reply.price} edgeMarginH={20} gap={25} nameColor="white" priceTxtColor="white" />
      <View style={[styles.line, styles.below]} />
      <PriceWidgetView data={reply.price2} bgColor="white" gapLineColor="#F5F5F5" edgeMarginT={0} />
    </View>
  );
}

function Table({ reply }: Part) {
  const rows = leadingRows(reply);
  // An empty list still passes, as only null or undefined rows together with a missing notice hide
  // the whole part.
  if (!rows && !reply.topText) return null;
  // The table scrolls within half of the height under the navigation bar, so that the tabs below
  // stay in reach: 800 with a bar of 88 leaves at most 356.
  const maxHeight = (globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__) / 2;
  return (
    <ScrollView testID="section-prices" style={[styles.scroll, styles.end, { maxHeight }]}>
      <Notice reply={reply} />
      {hasNotice(reply) && <View style={styles.gap} />}
      <PriceTableView<PriceRow>
        headerBgColor="#F7F7F7"
        showBorder={false}
        headers={['规格', '价格', '涨跌', '时间']}
        itemKeys={['specification', 'priceStr', 'uad', 'dateTime']}
        flexArr={[5, 4, 2, 80]}
        colorRule={[2, priceColor]}
        data={listOf<PriceRow>(rows)}
        tableItemClick={(row) => openHistory(historyOf(row, ['specification', 'name']))}
      />
    </ScrollView>
  );
}

/**
 * A title alone makes no notice; at least one line of text is needed. `Notice` relies on this
 * check when it reads `topText` with `!`.
 */
const hasNotice = ({ topText }: SectionNavigationReply) => listOf(topText?.text).length > 0;

function Notice({ reply }: Part) {
  if (!hasNotice(reply)) return null;
  return (
    <>
      <Text style={styles.title}>{reply.topText!.title}</Text>
      <NoticeCarouselCardView data={listOf<{ priceStr: string }>(reply.topText!.text)} showTxtKey="priceStr" customStyle={styles.notice} />
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 0 },
  end: { borderBottomWidth: 8, borderBottomColor: '#F5F5F5' },
  gap: { height: 8, backgroundColor: '#F5F5F5' },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: 8, backgroundColor: '#d8d8d8' },
  below: { marginTop: 10 },
  title: { paddingHorizontal: 10, lineHeight: 36, fontSize: 14, fontWeight: 'bold', color: 'black' },
  notice: { paddingHorizontal: 10, borderWidth: 0, borderRadius: 0 },
});
