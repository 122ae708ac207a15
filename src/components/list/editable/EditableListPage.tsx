import { Component, type ComponentProps, createRef, type ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/icons/CheckBox';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';

import { EmptyPicture } from '../EmptyPicture';
import { AllLoadedFooter } from '../footers';
import { type ListHandle, ListView } from '../ListView';
import { PaginationViews } from '../PaginationViews';
import { EditBar } from './EditBar';
import { ShrinkingPages } from './ShrinkingPages';

type Id = string | number;

type Props<Row> = {
  screen: ComponentProps<typeof ScreenFrame>['screen'];
  title: string;
  /** The action that gives a page of rows, and what it is asked with beside the page. */
  action: string;
  params?: () => object;
  /** Deletes the records whose ids it gets, joined by commas, and answers with a text for the user. */
  deleteAction: string;
  /** The record that a row stands for. */
  idOf(row: Row): Id | null | undefined;
  /** What the records are called when the user is asked whether to delete them. */
  recordName: string;
  emptyPicture: ImageSourcePropType;
  /** What a row shows; a row without anything is left out. */
  renderRow(row: Row): ReactNode;
  /** A tap outside the editing; `remove` deletes the row without asking. */
  onPress(row: Row, remove: () => void): void;
};

type State = { hasRows: boolean; canEdit: boolean; selectAll: boolean; subscribeCode: Id[] };

/** A screen with a paged list whose rows can be selected and deleted. */
export class EditableListPage<Row> extends Component<Props<Row>, State> {
  state: State = { hasRows: false, canEdit: false, selectAll: false, subscribeCode: [] };

  private readonly list = createRef<ListHandle<Row>>();

  private readonly pages = new ShrinkingPages<Row>({
    load: (page, done, failed) => {
      const { screen, action, params } = this.props;
      const request = { page, pageSize: globals.__SYS_PAGE_SIZE__, ...params?.() };
      const take = (rows: unknown) => {
        done(rows);
        this.setState({ hasRows: this.rows().length > 0 });
      };
      screen.requests.load(action, request, take, { failed, background: true });
    },
    idOf: (row) => this.props.idOf(row),
  });

  /** Asks for the rows again; those shown stay until the new ones are there. */
  reload(): void {
    this.list.current?.refresh();
  }

  private rows(): Row[] {
    return this.list.current?.getRows() ?? [];
  }

  private ids(): Id[] {
    return this.rows().map(this.props.idOf).filter((id) => id !== null && id !== undefined);
  }

  private readonly showEditModal = (): void =>
    this.setState(({ canEdit, subscribeCode }) =>
      canEdit
        ? { canEdit: false, selectAll: false, subscribeCode }
        : { canEdit: true, selectAll: false, subscribeCode: [] },
    );

  private readonly selectAllOrNot = (): void =>
    this.setState(({ selectAll, subscribeCode }) => {
      const ids = this.ids();
      const others = subscribeCode.filter((id) => !ids.includes(id));
      const missing = ids.filter((id) => !subscribeCode.includes(id));
      return { selectAll: !selectAll, subscribeCode: selectAll ? others : [...subscribeCode, ...missing] };
    });

  private select(id: Id): void {
    const { subscribeCode } = this.state;
    const selected = subscribeCode.includes(id)
      ? subscribeCode.filter((other) => other !== id)
      : [...subscribeCode, id];
    const selectAll = selected.length > 0 && this.ids().every((other) => selected.includes(other));
    this.setState({ subscribeCode: selected, selectAll });
  }

  private readonly press = (row: Row): void => {
    const id = this.props.idOf(row);
    if (id === null || id === undefined) return;
    if (this.state.canEdit) this.select(id);
    else this.props.onPress(row, () => this.deleteRecords([id]));
  };

  private readonly doDelete = (): void => {
    const { subscribeCode } = this.state;
    const question = `确定要删除这『${subscribeCode.length}条』${this.props.recordName}吗？`;
    AlertUtils.alertWithMsg(question, '删除', () => this.deleteRecords(subscribeCode), '取消');
  };

  private deleteRecords(ids: Id[]): void {
    const { screen, deleteAction } = this.props;
    this.setState({ subscribeCode: ids });
    this.pages.beginDeletion();
    screen.requests.send(
      deleteAction,
      { ids: ids.join(',') },
      (text) => {
        this.removeRows(ids);
        this.pages.endDeletion(ids.length);
        // Pages that came before would bring the deleted rows back.
        if (this.list.current?.isRefreshing()) this.reload();
        if (text && typeof text === 'string') ToastUtils.show(text);
      },
      { failed: () => this.pages.endDeletion(0) },
    );
  }

  private removeRows(ids: Id[]): void {
    const rest = this.rows().filter((row) => !ids.includes(this.props.idOf(row) as Id));
    this.list.current?.updateDataSource(rest);
    this.setState({ hasRows: rest.length > 0, selectAll: false, subscribeCode: [] });
    if (!rest.length && this.pages.hasMore) this.list.current?.refresh({ noRefreshAnim: true });
  }

  render() {
    const { screen, title } = this.props;
    const { hasRows, canEdit, selectAll, subscribeCode } = this.state;
    return (
      <ScreenFrame
        screen={screen}
        bar={{
          title,
          rightItemTitle: hasRows ? (canEdit ? '完成' : '编辑') : undefined,
          rightItemFunc: this.showEditModal,
        }}
      >
        <ListView<Row>
          ref={this.list}
          refreshable={false}
          initialNumToRender={15}
          onEndReachedThreshold={0.2}
          onFetch={this.pages.fetch}
          renderItem={this.createRow}
          separatorView={() => null}
          waitingView={() => this.isLong() && PaginationViews._renderPaginationFetchingView()}
          allLoadedView={() => this.isLong() && <AllLoadedFooter width={globals.__ScreenWidth__} />}
          emptyView={(height) => <EmptyPicture source={this.props.emptyPicture} height={height} />}
        />
        {canEdit && hasRows && (
          <EditBar
            selectAll={selectAll}
            isEmpty={!subscribeCode.length}
            onSelectAll={this.selectAllOrNot}
            onDelete={this.doDelete}
          />
        )}
      </ScreenFrame>
    );
  }

  private isLong(): boolean {
    return this.rows().length >= globals.__SYS_PAGE_SIZE__;
  }

  private readonly createRow = (row: Row): ReactNode => {
    const { canEdit, subscribeCode } = this.state;
    const content = this.props.renderRow(row);
    if (!content) return null;
    const checked = subscribeCode.includes(this.props.idOf(row) as Id);
    return (
      <ZVTouchableHighlight
        accessibilityRole={canEdit ? 'checkbox' : 'button'}
        aria-checked={canEdit ? checked : undefined}
        underlayColor="#d4d4d4"
        style={styles.row}
        onPress={() => this.press(row)}
      >
        <View style={styles.content}>
          {canEdit && (
            <View style={styles.box}>
              <CheckBox checked={checked} color="#F11200" />
            </View>
          )}
          <View style={styles.fill}>{content}</View>
        </View>
      </ZVTouchableHighlight>
    );
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    backgroundColor: 'white',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  content: { flexDirection: 'row', alignItems: 'center' },
  box: { marginLeft: 15 },
});
