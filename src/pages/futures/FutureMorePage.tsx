/*
 * Shows the categories handed over in the navigation parameters as a wrapping grid of cards and
 * sends out the name of the one that is tapped. The page loads nothing by itself. The choice goes
 * back as an event and not through a callback, so opener and grid share just the name of the event
 * and the names of the categories.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { cellShare } from '@/components/grid/cells';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { FittedText } from '@/components/text/FittedText';
import { Text } from '@/components/text/Text';
import { TitleBadge } from '@/components/text/TitleBadge';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { setFutureStatusBarShow } from '@/services/device/device';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { __VERARODA_FUTURE_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';

import type { FuturesCategory } from './category';

/** All tabs of the futures screen as cards; the chosen one is shown there. */
export default class FutureMorePage extends BasePage {
  /**
   * Read once while the page is constructed; parameters that change later do not reach the cards.
   */
  private readonly categories = listOf<FuturesCategory>(getParams(this).data);

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  /**
   * The name goes out first, then the page leaves. FuturePage1 listens for this event and looks
   * the name up among its tabs, so the name has to be passed on exactly as it came, neither
   * trimmed nor translated.
   */
  private choose(name: unknown): void {
    events.emit(__VERARODA_FUTURE_MODULES_RELOAD_NOTIFICATION__, name);
    this.goBack();
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '交易所' }} style={styles.page}>
        <ScrollView contentContainerStyle={styles.grid}>
          {this.categories.map(({ name, isNew }, index) => (
            <View key={index} style={styles.place}>
              <ZVTouchableOpacity accessibilityRole="button" style={styles.card} onPress={() => this.choose(name)}>
                <View style={styles.texts}>
                  <FittedText style={styles.name}>{name}</FittedText>
                  <Text style={styles.note}>{name}</Text>
                </View>
                {isNew && <TitleBadge text="NEW" color="#FC3737" />}
              </ZVTouchableOpacity>
            </View>
          ))}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F7F7F7' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 7.5 },
  place: { width: cellShare(2), paddingHorizontal: 7.5, paddingVertical: 10 },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  texts: { flex: 1 },
  name: { fontSize: 18, color: colors.text },
  note: { marginTop: 5, fontSize: 12, color: colors.placeholder },
});
