/*
 * Lists the collected machines with a tick box each, and lets the user delete the ticked ones or
 * compare them. The ids from the navigation parameters serve only to load the rows; from then on
 * the rows and the set of ticked ids in the state decide. Deleting also saves what is left, while
 * ticking changes nothing outside the page.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CheckBox } from '@/components/icons/CheckBox';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { BottomButton } from './BottomButton';
import { keepCompared } from './comparedProducts';
import { TOO_FEW } from './PKBottomBar';
import type { PKListItem } from './pkTable';

/**
 * Ticks are held by id and not by position, so they do not depend on where a row stands.
 */
type State = { rows: PKListItem[]; ticked: ReadonlySet<number> };

const idsOf = (rows: PKListItem[]) => rows.map(({ id }) => id);

/** Which of the collected machines are to be compared, and which are to go. */
export default class PKEditorPage extends BasePage<ScreenProps, State> {
  state: State = { rows: [], ticked: new Set() };

  private readonly noteIds: number[] = getParams(this).noteIds ?? [];

  protected screenDidMount(): void {
    // Each machine starts ticked, so the comparison can be opened at once if there are two.
    this.requests.loadList<PKListItem>('equipment/pkIndex.do', { noteIDs: this.noteIds.join(',') }, (rows) =>
      this.setState({ rows, ticked: new Set(idsOf(rows)) }),
    );
  }

  private flip(id: number): void {
    // Works on a copy, since the set in the state is read-only and may still be in use for
    // drawing.
    const ticked = new Set(this.state.ticked);
    // Deleting tells whether the id was there: if so, the tick is now gone; if not, it is added.
    if (!ticked.delete(id)) ticked.add(id);
    this.setState({ ticked });
  }

  private readonly removeTicked = (): void => {
    const { rows, ticked } = this.state;
    // Rows are also empty until they are loaded. Going on then would save an empty list over the
    // collected machines.
    if (!rows.length) return;
    const left = rows.filter(({ id }) => !ticked.has(id));
    // The ticked rows are the ones that went, so no tick is left to keep.
    this.setState({ rows: left, ticked: new Set() });
    // The page does not wait for the saving. With every row ticked, an empty list is saved.
    void keepCompared(idsOf(left));
  };

  private readonly compare = (): void => {
    const { rows, ticked } = this.state;
    if (!rows.length) return;
    // Filters the rows instead of reading the set, which keeps its order of insertion. With rows
    // 4, 7, 9, unticking and reticking 4 leaves the set as 7, 9, 4, but the columns still come as
    // 4, 7, 9.
    const noteIds = idsOf(rows).filter((id) => ticked.has(id));
    if (noteIds.length < 2) AlertUtils.alertWithMsg(TOO_FEW);
    else this.navigateWithHorizontal('PKDetailPage', { noteIds });
  };

  /**
   * The link to the details stands outside the touchable that flips the tick, so opening them does
   * not change the choice.
   */
  private renderRow({ id, title, price }: PKListItem): ReactNode {
    const isTicked = this.state.ticked.has(id);
    return (
      <View key={id} testID="compared-product" style={styles.row}>
        <ZVTouchableOpacity
          accessibilityRole="checkbox"
          aria-checked={isTicked}
          activeOpacity={0.7}
          style={styles.product}
          onPress={() => this.flip(id)}
        >
          <CheckBox checked={isTicked} color={globals.__NAV_BAR_BG_COLOR__} />
          <Text style={styles.title}>{title}</Text>
        </ZVTouchableOpacity>
        <View style={styles.foot}>
          <PriceText style={styles.price}>{`价格：${price ?? ''}元`}</PriceText>
          <ZVTouchableOpacity
            accessibilityRole="link"
            hitSlop={10}
            onPress={() => this.replaceWithHorizontal('EquipmentDetailPages', { noteId: id })}
          >
            <Text style={styles.link}>{'详情>'}</Text>
          </ZVTouchableOpacity>
        </View>
      </View>
    );
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '参数PK', rightItemTitle: '删除', rightItemFunc: this.removeTicked }}>
        <ScrollView style={styles.list}>{this.state.rows.map((row) => this.renderRow(row))}</ScrollView>
        <BottomButton title="开始对比" onClick={this.compare} />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { paddingHorizontal: 15, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  product: { minHeight: 44, paddingTop: 10, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 18, color: colors.text },
  foot: { paddingLeft: 30, paddingVertical: 10, flexDirection: 'row', alignItems: 'center', gap: 10 },
  price: { flex: 1, fontSize: 14, color: colors.faintText },
  link: { flexShrink: 0, fontSize: 14, color: colors.accent },
});
