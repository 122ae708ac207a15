/*
 * Shows each province with its cities as a group of chips and keeps the choice in its own state
 * until it is confirmed. A tap goes through `withAreaTurned`, which returns a new list in which a
 * province and its cities replace each other. 确定 hands the list to the opener's callback and goes
 * back; leaving in another way reports nothing.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isIphoneX } from '@/services/device/device';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type ChoiceEntry, isChosen, withAreaTurned } from './choices';

type Params = { data?: ChoiceEntry[]; checkedArr?: ChoiceEntry[]; callback?(areas: ChoiceEntry[]): void };
type State = { chosen: ChoiceEntry[] };

/** Any number of provinces and cities; the opener learns of them only by "确定". */
export default class SubscribeAreaPage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  /**
   * Fields are initialised in order, so `params` has to stay above this one.
   */
  state: State = { chosen: listOf<ChoiceEntry>(this.params.checkedArr) };

  /**
   * Empties only the choice on this screen; the opener gets the empty list if 确定 follows.
   */
  private readonly resetAction = (): void => this.setState({ chosen: [] });

  private readonly confirmAction = (): void => {
    // The opener is told before the screen closes, with the whole choice and not just what has
    // changed.
    this.params.callback?.(this.state.chosen);
    this.goBack();
  };

  /**
   * The updater form makes each tap build on the one before, even if both come before the next
   * render. For a tap on the province, `area` must be the same object as `province`, because
   * `withAreaTurned` compares the two by reference.
   */
  private itemDidClick(province: ChoiceEntry, area: ChoiceEntry): void {
    this.setState(({ chosen }) => ({ chosen: withAreaTurned(chosen, province, area) }));
  }

  /**
   * The province itself comes first, so index 0 is its chip and gets the bold style. A province
   * without `values` shows that chip alone.
   */
  private readonly renderProvince = (province: ChoiceEntry): ReactNode => (
    <View style={styles.row}>
      {[province, ...(province.values ?? [])].map((area, index) => {
        // A chosen province doesn't mark its cities: with the values '吉林' and '吉林 长春', only the
        // first chip is on.
        const isOn = isChosen(this.state.chosen, area);
        return (
          <ZVTouchableOpacity
            key={index}
            accessibilityRole="checkbox"
            aria-checked={isOn}
            activeOpacity={0.7}
            style={[styles.chip, isOn && styles.chipOn]}
            onPress={() => this.itemDidClick(province, area)}
          >
            <Text numberOfLines={1} style={[styles.text, index === 0 && styles.province, isOn && styles.textOn]}>
              {area.text}
            </Text>
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );

  /**
   * The main button is filled with the bar's colour and has white text; the other uses that colour
   * for its text.
   */
  private renderButton(text: string, onPress: () => void, isMain = false): ReactNode {
    const color = globals.__AUCTION_NAV_NAR_BG_COLOR__;
    return (
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.button, isMain && { backgroundColor: color }]}
        onPress={onPress}
      >
        <Text style={[styles.buttonText, { color: isMain ? 'white' : color }]}>{text}</Text>
      </ZVTouchableOpacity>
    );
  }

  render(): ReactNode {
    // The rows depend on `chosen`, which is no part of `data`; as `extraData` it makes the list
    // draw them again after a tap.
    return (
      <ScreenFrame screen={this} bar={{ title: '地区选择', barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}>
        <FlatList
          data={listOf<ChoiceEntry>(this.params.data)}
          extraData={this.state.chosen}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <>{this.renderProvince(item)}</>}
        />
        <View style={[styles.bar, isIphoneX() && styles.notch]}>
          {this.renderButton('重置', this.resetAction)}
          {this.renderButton('确定', this.confirmAction, true)}
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  list: { padding: 12, paddingBottom: 30, gap: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: { paddingHorizontal: 12, paddingVertical: 7, borderWidth: 1, borderColor: '#D0D0D0', borderRadius: 4 },
  chipOn: { borderColor: '#FDA900', backgroundColor: '#FFF9EC' },
  text: { fontSize: 14, color: '#676767' },
  province: { fontWeight: 'bold', color: '#2799F1' },
  textOn: { color: '#FDA900' },
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#D0D0D0' },
  notch: { paddingBottom: 30 },
  button: { flex: 1, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, fontWeight: '600' },
});
