/*
 * Shows the chosen series as tickable rows over one button, which either charts the ticked series
 * together or deletes them. A single edit flag decides which of two selections the ticks, the
 * presses and the button work on. Comparing passes the ids to the chart screen; deleting asks
 * first, sends the ids to the server and takes the rows out once the reply has come. The rows sit
 * in an array received through the navigation parameters and changed in place, so it is the state
 * updates that make the list draw again.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/icons/CheckBox';
import { EmptyView } from '@/components/list/footers';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isIphoneX } from '@/services/device/device';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type PkItem, toggled } from './dataModel';

type Ids = PkItem['productID'][];
/**
 * The two selections are kept apart, so a visit to edit mode leaves the ticks for the comparison
 * as they were.
 */
type State = { canEdit: boolean; /** In the order in which they were ticked. */ compared: Ids; deleted: Ids };

/**
 * Limits the comparison alone; ticks for deletion are not counted against it.
 */
const MOST = 4;
const LOOKS = {
  compare: { text: '开始对比', ground: '#4B60FD', idleGround: '#89A2FC' },
  delete: { text: '删除', ground: '#cd853f', idleGround: '#E7A03E' },
};

/** The series that the user has put together: up to four of them share a chart. */
export default class DataCompareListPage extends BasePage<ScreenProps, State> {
  /** The list of the screen before, which shows how long it is. */
  private readonly data: PkItem[] = getParams(this).data ?? [];

  state: State = { canEdit: false, compared: [], deleted: [] };

  /**
   * The selection of the current mode, read by the ticks and the button so that both follow the
   * edit flag.
   */
  private get ids(): Ids {
    return this.state.canEdit ? this.state.deleted : this.state.compared;
  }

  /**
   * Empties the deletion ticks on the way in and on the way out, so edit mode starts with nothing
   * marked. The ticks for the comparison stay.
   */
  private readonly showEditModal = (): void => this.setState(({ canEdit }) => ({ canEdit: !canEdit, deleted: [] }));

  /**
   * With four series ticked for comparison, a press on a fifth only shows the toast, while a press
   * on one of the four still gets through, because its id is already included. Without that second
   * test a full selection could not be reduced.
   */
  private pressRow(id: PkItem['productID']): void {
    const { canEdit, compared, deleted } = this.state;
    if (canEdit) this.setState({ deleted: toggled(deleted, id) });
    else if (compared.length < MOST || compared.includes(id)) this.setState({ compared: toggled(compared, id) });
    else ToastUtils.show('一次最多对比四组品种价格！');
  }

  private readonly act = (): void => {
    const { canEdit, compared, deleted } = this.state;
    // The idle button is only drawn and announced as disabled and still receives presses, so an
    // empty selection has to end here.
    if (!this.ids.length) return;
    if (!canEdit) {
      // The ids go over as one string in the order of ticking: 8 and then 3 gives "8,3".
      this.navigateWithHorizontal('DataChartPage', { pids: compared.join(',') });
      return;
    }
    const question = `确定要删除这『${deleted.length}条』对比数据吗？`;
    // The list counted in the question is the one handed on, so the number shown matches the ids
    // sent.
    AlertUtils.alertWithMsg(question, '删除', () => this.deleteFavorites(deleted), '取消');
  };

  private deleteFavorites(ids: Ids): void {
    this.requests.send<string>('treasure/deleteDataType.do', { pid: ids.join(',') }, (text) => {
      const rest = this.data.filter(({ productID }) => !ids.includes(productID));
      // Replaces the contents and keeps the array itself, so whoever shares it sees the deletion
      // too. With 5, 7 and 9 in it and 7 deleted, all three go out and 5 and 9 come back in.
      this.data.splice(0, this.data.length, ...rest);
      // A deleted series must leave the comparison as well, or it would go on taking one of the
      // four places and be sent to the chart without a row to untick it.
      this.setState(({ compared }) => ({ deleted: [], compared: compared.filter((id) => !ids.includes(id)) }));
      ToastUtils.show(text);
    });
  }

  render(): ReactNode {
    const { canEdit } = this.state;
    const { text, ground, idleGround } = LOOKS[canEdit ? 'delete' : 'compare'];
    const isIdle = !this.ids.length;
    // The list gets the same array after a deletion, and FlatList skips drawing when its props are
    // unchanged. Passing the state as extra data makes ticks, mode changes and deletions show.
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: '价格对比',
          rightItemTitle: this.data.length ? (canEdit ? '取消' : '编辑') : undefined,
          rightItemFunc: this.showEditModal,
        }}
      >
        <FlatList
          data={this.data}
          extraData={this.state}
          initialNumToRender={15}
          keyExtractor={({ productID }) => String(productID)}
          renderItem={({ item }) => this.renderRow(item)}
          ListEmptyComponent={<EmptyView width={globals.__ScreenWidth__} height={300} text="暂无PK数据" />}
        />
        <ZVTouchableOpacity
          accessibilityRole="button"
          aria-disabled={isIdle}
          activeOpacity={isIdle ? 1 : 0.7}
          style={[styles.action, { backgroundColor: isIdle ? idleGround : ground }, isIphoneX() && styles.aboveEdge]}
          onPress={this.act}
        >
          <Text fixedSize style={styles.actionText}>
            {text}
          </Text>
        </ZVTouchableOpacity>
      </ScreenFrame>
    );
  }

  private renderRow({ productID, productName }: PkItem): ReactElement {
    // Means marked for deletion in edit mode and chosen for comparison otherwise, so the same row
    // can change its tick when the mode changes.
    const checked = this.ids.includes(productID);
    const color = checked ? '#4971B2' : '#606060';
    return (
      <ZVTouchableHighlight
        accessibilityRole="checkbox"
        aria-checked={checked}
        underlayColor="#d4d4d4"
        style={styles.row}
        onPress={() => this.pressRow(productID)}
      >
        <View style={styles.content}>
          <CheckBox checked={checked} color={color} />
          <Text style={[styles.name, { color }]}>{productName}</Text>
        </View>
      </ZVTouchableHighlight>
    );
  }
}

const styles = StyleSheet.create({
  row: { backgroundColor: 'white', borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  name: { flex: 1, fontSize: 16 },
  action: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#DCDCDC',
  },
  aboveEdge: { marginBottom: 20 },
  actionText: { fontSize: 16, color: 'white' },
});
