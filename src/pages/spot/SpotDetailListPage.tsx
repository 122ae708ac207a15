import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Switch, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { PaginationViews } from '@/components/list/PaginationViews';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { RecordView } from '@/components/status/ErrorBoundary';
import { LoadingView } from '@/components/status/LoadingView';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { newTimeColor, uadColor } from '@/services/CommonUtils';
import { openHistory } from '@/services/quotes/openHistory';
import { type ProductTable, type QuoteFlags, type QuoteRow, soundTable } from '@/services/quotes/quote';
import { toggleQuote } from '@/services/quotes/toggleQuote';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

type State = {
  head: readonly string[];
  /** Nothing until the server has answered. */
  rows: QuoteRow[] | null;
  /** The row whose settings are open, or were last. */
  chosen: number;
  isOpen: boolean;
  isSaving: boolean;
};

type Flag = keyof QuoteFlags;

const SETTINGS: Record<Flag, string> = { isConfig: '置顶显示', isPush: '加为推送' };
/** Grows with the reader's font. */
const timeWidth = () => 38 + 3 * globals.font;

/** The prices of one market as a plain table; a long press on one opens its settings. */
export default class SpotDetailListPage extends BasePage<ScreenProps, State> {
  private readonly params: { mvid?: number | string; title?: string } = getParams(this);

  state: State = { head: [], rows: null, chosen: -1, isOpen: false, isSaving: false };

  protected screenDidMount(): void {
    this.load();
  }

  /** The stars are those of the user. */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  private load(shown?: () => void): void {
    const { mvid } = this.params;
    this.requests.load<ProductTable>(
      'quote/queryProductData.do',
      { mvid },
      (reply) => {
        const { data } = soundTable(reply);
        this.setState({ head: data?.head ?? [], rows: data?.body ?? [] }, shown);
      },
      { accepts: (reply) => Boolean(reply?.data), isQuiet: this.state.rows !== null },
    );
  }

  private readonly turn = (flag: Flag): void => {
    const { rows, chosen } = this.state;
    const row = rows![chosen];
    this.setState({ isOpen: false });
    const show = (flags: QuoteFlags) =>
      this.setState(({ rows: all }) => ({
        rows: all!.map((one, index) => (index === chosen ? { ...one, ...flags } : one)),
      }));
    toggleQuote(row.id, row, show, {
      mvid: this.params.mvid,
      change: ({ isConfig, isPush }) => {
        const flags = { isConfig: Boolean(isConfig), isPush: Boolean(isPush) };
        return { ...flags, [flag]: !flags[flag] };
      },
      setBusy: (isSaving) => this.setState({ isSaving }),
      tells: false,
      done: (_flags, text) => AlertUtils.alertWithMsg(text, '确定'),
    });
  };

  private readonly renderRow = ({ item, index }: { item: QuoteRow; index: number }) => (
    <RecordView record={item} render={() => this.createRow(item, index)} />
  );

  private readonly createRow = (row: QuoteRow, index: number) => (
    <ZVTouchableOpacity
      testID="quote-row"
      activeOpacity={0.7}
      style={styles.row}
      onPress={() => openHistory(row)}
      onLongPress={() => this.setState({ chosen: index, isOpen: true })}
    >
      {this.state.head.map((_, column) => (
        <Text key={column} style={styles.cell}>
          {row.item?.[column]}
        </Text>
      ))}
      <View style={styles.price}>
        <PriceText style={{ fontSize: 15 }}>{row.price}</PriceText>
        <PriceText style={{ fontSize: 12, color: uadColor(row.uad) }}>{row.uad}</PriceText>
      </View>
      <Text numberOfLines={1} style={[styles.time, { width: timeWidth(), color: newTimeColor(row.time) ? 'red' : '#999999' }]}>{row.time}</Text>
    </ZVTouchableOpacity>
  );

  private createSettings(): ReactNode {
    const { rows, chosen, isOpen } = this.state;
    const row = rows?.[chosen];
    return (
      <ModalBox open={isOpen} height={240} backdropOpacity={0.3} onClose={() => this.setState({ isOpen: false })}>
        <Text style={styles.title}>{row?.item?.join(',').replace('\n', ',') ?? this.params.title}</Text>
        {(Object.keys(SETTINGS) as Flag[]).map((flag) => (
          <View key={flag} style={styles.setting}>
            <Text style={styles.settingText}>{SETTINGS[flag]}</Text>
            <Switch accessibilityLabel={SETTINGS[flag]} value={Boolean(row?.[flag])} onValueChange={() => this.turn(flag)} />
          </View>
        ))}
      </ModalBox>
    );
  }

  render(): ReactNode {
    const { head, rows, isSaving } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.title }} overlay={this.createSettings()}>
        <View style={styles.row}>
          {head.map((title, column) => (
            <Text key={column} style={styles.cell}>
              {title}
            </Text>
          ))}
          <Text style={styles.price}>报价</Text>
          <Text style={[styles.time, { width: timeWidth() }]}>时间</Text>
        </View>
        {rows ? (
          <FlatList
            data={rows}
            keyExtractor={({ id }, index) => `${id} ${index}`}
            renderItem={this.renderRow}
            ListEmptyComponent={PaginationViews._renderEmptyView()}
          />
        ) : (
          PaginationViews._renderPaginationFetchingView()
        )}
        <LoadingView isVisible={isSaving} text="处理中" />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  cell: { flex: 1, fontSize: 14, textAlign: 'center', color: '#333333' },
  price: { width: 90, alignItems: 'center', textAlign: 'center' },
  time: { fontSize: 12, textAlign: 'center' },
  title: { padding: 15, fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  setting: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20, height: 56 },
  settingText: { fontSize: 16, color: '#333333' },
});
