/*
 * Offers five ways to publish in a grid and opens the page that belongs to the chosen one.
 * openPublishSheet sends the finished view over the event bus, and the same event with another
 * action closes it, so whoever listens to PUBLISH_SHEET does the showing. A tap on a choice runs
 * publish, which navigates and then closes.
 */
import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { gridNameSize } from '@/components/text/gridNameSize';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { LotLabel } from '@/services/lots/lotSummary';
import { events, PUBLISH_SHEET } from '@/base/events';
import { globals } from '@/base/globals';

/**
 * The type is optional on purpose: a choice without one leads to the QR code page instead of the
 * publishing form.
 */
type Choice = { text: string; icon: GlyphName; color: string; type?: LotLabel };

/**
 * The array order is the order in the grid, and the texts serve as React keys, so they must stay
 * distinct.
 */
const CHOICES: readonly Choice[] = [
  { text: '供  应', icon: 'truck', color: '#F2711C', type: 'sell' },
  { text: '求  购', icon: 'search', color: '#13A37F', type: 'buy' },
  { text: '企业处置', icon: 'factory', color: '#3675FC', type: 'dispose' },
  { text: '拍卖招标', icon: 'gavel', color: '#B7672B', type: 'auction' },
  { text: '人工发布', icon: 'headset', color: '#7C5CFC' },
];

/**
 * Kept free of a cell's width when the names are sized, so that names in neighbouring cells don't
 * touch.
 */
const NAME_GAP = 10;

export function openPublishSheet(): void {
  // The height goes along with the view because the sheet is drawn elsewhere; a further row of
  // choices would need more of it.
  events.emit(PUBLISH_SHEET, { action: 'open', view: <PublishSheet />, height: globals.__IS_ANDROID__ ? 430 : 380 });
}

/**
 * Carries no view or height, since the action alone asks for closing.
 */
const close = () => events.emit(PUBLISH_SHEET, { action: 'close' });

function publish({ type }: Choice): void {
  if (type) HttpUtils.navigate('AuctionPublishPages', { type });
  else HttpUtils.navigate('AuctionQRcodePages');
  // Runs for both branches, so the sheet doesn't stay open over the page just reached.
  close();
}

/** What can be published, and by whom. */
function PublishSheet() {
  // The 60 is the grid's horizontal padding of 30 on both sides, and the two must change together.
  // On a screen 390 wide, 330 is left to share among three columns.
  const width = cellWidth(globals.__ScreenWidth__ - 60, 3);
  // One size is computed for all names, so they look alike. A cell 110 wide would leave 110 - 10 =
  // 100 for its name.
  const fontSize = gridNameSize(15, width - NAME_GAP);
  return (
    <View style={{ width: globals.__ScreenWidth__ }}>
      <View style={styles.grid}>
        {CHOICES.map((choice) => (
          <ZVTouchableOpacity
            key={choice.text}
            accessibilityRole="button"
            style={[styles.cell, { width }]}
            onPress={() => publish(choice)}
          >
            <View style={[styles.disc, { backgroundColor: choice.color }]}>
              <Icon name={choice.icon} size={32} color="white" />
            </View>
            <Text style={[styles.text, { fontSize }]}>{choice.text}</Text>
          </ZVTouchableOpacity>
        ))}
      </View>
      <IconButton label="关闭" name="close" size={30} color="white" hitSlop={15} style={styles.close} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: 30, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { marginBottom: 30, alignItems: 'center', gap: 12 },
  disc: { width: 62, height: 62, borderRadius: 31, alignItems: 'center', justifyContent: 'center' },
  text: { color: 'white' },
  close: { marginTop: 10, alignSelf: 'center' },
});
