/*
 * Shows the caller's array as rows, marks one of them, and reports the pressed row through the
 * callback in the parameters before going back. Adding and deleting change that array in place and
 * then refresh the list, which is fed by onFetch with a fresh copy. The mark is kept in the state
 * as an index, not as a text, so a deletion has to correct it.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { AlertInputView } from '@/components/dialogs/AlertInputView';
import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { type ListHandle, ListView } from '@/components/list/ListView';
import { SwipeOutRow } from '@/components/list/SwipeOutRow';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type State = { index: unknown; adding: boolean };

/**
 * Lets the user pick one of a list of texts. The list belongs to the caller: added and deleted
 * entries change it at once, whether or not one is picked afterwards.
 */
export default class ListViewPage extends BasePage<ScreenProps, State> {
  private readonly params = getParams(this);
  /**
   * The caller's own array object, not a copy. If none is passed, the page fills one of its own,
   * which the caller gets as the last argument of the callback.
   */
  private readonly array: string[] = this.params.array ?? [];
  private readonly list = createRef<ListHandle<string>>();
  /**
   * A plain field, because it has to count at once: a state update may be applied later, and a
   * second quick press could then answer again. It is not reset, so a page answers once.
   */
  private picked = false;

  /**
   * The index comes unchecked from the parameters and is compared with ===, so the number 2 marks
   * the third row while the text '2' marks none.
   */
  state: State = { index: this.params.index, adding: false };

  private readonly pick = (item: string, index: number): void => {
    if (this.picked) return;
    this.picked = true;
    this.setState({ index });
    this.params.callback?.(item, this.params.id, index, this.array);
    this.goBack();
  };

  private readonly add = (text?: string): void => {
    // Without text the dialog stays open and the array stays as it is. Duplicates are accepted,
    // since rows are told apart by index.
    if (!text) return;
    // A new entry goes to the end, so no index moves and the mark needs no correction.
    this.array.push(text);
    this.setState({ adding: false });
    this.list.current?.refresh();
  };

  /** The mark stays with its entry. */
  private delete(row: number): void {
    this.array.splice(row, 1);
    // With row 3 marked, deleting row 1 moves the mark to 2, deleting row 3 removes it, and
    // deleting row 4 leaves it alone.
    const { index } = this.state;
    if (index === row) this.setState({ index: undefined });
    else if (typeof index === 'number' && index > row) this.setState({ index: index - 1 });
    // Has to follow the splice, because onFetch copies the array as it is at that moment.
    this.list.current?.refresh();
  }

  render() {
    return (
      <View style={styles.page}>
        <ZVNavigatorBar
          title={this.params.title}
          navigation={this.props.navigation}
          rightItemView={this.params.showAddButton && this.createAddButton()}
        />
        <ListView<string>
          ref={this.list}
          refreshable={false}
          pagination={false}
          separatorMarginLeft={0}
          onFetch={(_page, deliver) => deliver([...this.array])}
          renderItem={this.createRow}
        />
        <AlertInputView
          show={this.state.adding}
          title="新增选项"
          submitText="增加"
          autoFocus
          inputStyle={styles.newEntry}
          onCancel={() => this.setState({ adding: false })}
          onSubmit={this.add}
        />
      </View>
    );
  }

  private createAddButton() {
    const size = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
    return (
      <IconButton
        label="新增"
        name="plus"
        size={24}
        color="white"
        activeOpacity={0.7}
        style={[styles.addButton, { width: size, height: size }]}
        onPress={() => this.setState({ adding: true })}
      />
    );
  }

  /**
   * An arrow field keeps `this` when the list calls it and stays the same function from one render
   * to the next.
   */
  private readonly createRow = (item: string, index: number) => {
    const chosen = index === this.state.index;
    const row = (
      <ZVTouchableOpacity
        accessibilityRole="button"
        aria-selected={chosen}
        activeOpacity={0.8}
        style={styles.row}
        onPress={() => this.pick(item, index)}
      >
        <Text style={[styles.text, chosen && styles.chosen]}>{item}</Text>
        <Icon name="check" size={20 + globals.font} color={chosen ? 'red' : 'white'} />
      </ZVTouchableOpacity>
    );
    if (!this.params.canSwipe) return row;
    return (
      <SwipeOutRow text="删除" onPress={() => this.delete(index)}>
        {row}
      </SwipeOutRow>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  addButton: { paddingRight: 5, alignItems: 'flex-end', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 17, backgroundColor: 'white' },
  text: { flex: 1, fontSize: 16, color: 'black' },
  chosen: { color: 'red' },
  newEntry: { marginHorizontal: 10, paddingHorizontal: 8 },
});
