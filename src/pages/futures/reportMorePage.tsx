/*
 * Shows the products of a report as a grid of tiles under the headings of their groups. The groups
 * arrive as route parameters, so the page fetches nothing itself. A press sends the choice out as
 * an event and closes the page; the screen that opened it has to listen for that event, since
 * nothing is handed back through navigation.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { cellWidth } from '@/components/grid/cells';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { setFutureStatusBarShow } from '@/services/device/device';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { ANALYSIS_MODULES_RELOAD_NOTIFICATION__, events, REPORT_MODULES_RELOAD_NOTIFICATION__ } from '@/base/events';
import { globals } from '@/base/globals';

import type { GroupedProduct, ProductGroup } from './report/productGroups';

/**
 * The margin around a tile. `render` takes it off the cell's width twice, so that a tile with its
 * margins is as wide as one cell; change the margin only through this constant.
 */
const SIDE = 8;

/** All products of a report; the chosen one is shown there. */
export default class reportMorePage extends BasePage {
  private readonly params: { data?: ProductGroup[]; type?: string } = getParams(this);

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  /**
   * Only the type "report" picks the report event; any other type, or none, goes to the analysis
   * screen. `changeName` is the group's `value` and `name` the product's `text`, for example
   * "SHFE" with "铜". The event goes out before the page closes.
   */
  private choose(changeName: ProductGroup['value'], name: GroupedProduct['text']): void {
    const isReport = this.params.type === 'report';
    events.emit(isReport ? REPORT_MODULES_RELOAD_NOTIFICATION__ : ANALYSIS_MODULES_RELOAD_NOTIFICATION__, { changeName, name });
    this.goBack();
  }

  render(): ReactNode {
    // Worked out at each render, so a new screen width is followed the next time the page draws.
    const width = cellWidth(globals.__ScreenWidth__, 4) - 2 * SIDE;
    return (
      <ScreenFrame screen={this} bar={{ title: '指数' }}>
        <ScrollView>
          {listOf<ProductGroup>(this.params.data).map(({ value, values }, group) => (
            <View key={group}>
              {value && <Text style={styles.heading}>{value}</Text>}
              <View style={styles.grid}>
                {listOf<GroupedProduct>(values).map(({ text }, index) => (
                  <ZVTouchableOpacity
                    key={index}
                    accessibilityRole="button"
                    style={[styles.tile, { width }]}
                    onPress={() => this.choose(value, text)}
                  >
                    <Text style={styles.name}>{text}</Text>
                  </ZVTouchableOpacity>
                ))}
              </View>
            </View>
          ))}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 15, paddingTop: 15, fontSize: 20, color: colors.text },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    minHeight: 50,
    margin: SIDE,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.page,
  },
  name: { fontSize: 12, textAlign: 'center', color: colors.text },
});
