import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { BasePage } from '@/components/screen/BasePage';
import { RequestCover } from '@/components/screen/RequestCover';
import { Text } from '@/components/text/Text';
import { setFutureStatusBarShow, setStatusBarShow } from '@/services/device/device';
import { getColor } from '@/services/futures/changes';
import { labelledOf, listOf } from '@/services/http/paging';

import type { BasisNav, BasisRow } from '../basis';
import { PriceMemory, quoteKey } from '../quoteRows';
import { ChipRow } from './ChipRow';
import { OpenAccountButton } from './OpenAccountButton';
import { QuoteTable } from './QuoteTable';

type State = {
  chips: { text: string; value: string }[];
  chip: number;
  /** Nothing until they have arrived. */
  rows: BasisRow[] | null;
  changed: ReadonlySet<string>;
};

const COLUMNS = [{ title: '现货价' }, { title: '期货价' }, { title: '基差' }];
const NONE = '--';

/** Prices in the market beside those of their futures. */
export class BasisQuoteListView extends BasePage<BasePage['props'], State> {
  state: State = { chips: [], chip: 0, rows: null, changed: new Set() };

  private readonly memory = new PriceMemory();

  protected showStatusBar(): void {
    setFutureStatusBarShow();
  }

  protected screenDidMount(): void {
    this.load();
  }

  protected screenWillUnmount(): void {
    setStatusBarShow();
  }

  protected userDidChange(shown: () => void): void {
    const { chips, chip } = this.state;
    this.load(chips[chip]?.value, shown);
  }

  private load(variety?: string, shown?: () => void): void {
    this.requests.load<BasisNav | null>('futures/basisDiffNav.do', { variety }, (reply) => {
      const rows = listOf<BasisRow>(reply?.list);
      this.setState({ chips: labelledOf(reply?.nav), rows, changed: this.memory.changed(rows) }, shown);
    });
  }

  private readonly selectChip = (chip: number): void => {
    this.setState({ chip, rows: null });
    this.load(this.state.chips[chip].value);
  };

  private readonly open = ({ id, name, productPrice, futuresPrice, basisDiff }: BasisRow): void =>
    this.navigateWithHorizontal('JichaDetailPage', { name, futureId: id, productPrice, futuresPrice, basisDiff });

  render(): ReactNode {
    const { chips, chip, rows, changed } = this.state;
    const drawn = (rows ?? []).map((row) => {
      const isNew = changed.has(quoteKey(row));
      return {
        key: String(row.id),
        name: row.name,
        cells: [
          { text: row.productPrice ?? NONE, isNew },
          { text: row.futuresPrice ?? NONE, isNew },
          { text: row.basisDiff ?? NONE, color: getColor(row.basisDiff) },
        ],
        onPress: () => this.open(row),
      };
    });
    return (
      <View style={styles.page}>
        {chips.length > 0 && <ChipRow names={chips.map(({ text }) => text)} selected={chip} onSelect={this.selectChip} />}
        <RequestCover requests={this.requests}>
          <QuoteTable columns={COLUMNS} rows={drawn} empty={rows && <Text style={styles.empty}>暂无数据</Text>} />
          <OpenAccountButton />
        </RequestCover>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  empty: { fontSize: 16, fontWeight: 'bold', color: colors.text },
});
