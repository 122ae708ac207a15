import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { pageSize, type TableColumn, tableLayoutOf } from '@/services/CommonUtils';
import { type FetchPage, listOf } from '@/services/http/paging';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';
import type { ScreenProps } from '@/base/navigationTypes';

/** Prices with the columns that they are shown in; rows hold the fields that these name. */
export type SpotGrid = { head?: TableColumn[] | null; data?: PriceRow[] | null };

const columnsOf = (reply: SpotGrid | null) =>
  listOf<TableColumn>(reply?.head).filter(({ value }) => typeof value === 'string');

type State = { head: TableColumn[] };

/** Spot prices in columns that the server chooses. */
export default class YsGridDataPage extends BasePage<ScreenProps, State> {
  state: State = { head: [] };

  private readonly onRefresh: FetchPage = (page, deliver, fail) =>
    this.requests.load<SpotGrid | null>(
      'index/xianHuo.do',
      { page, pageSize },
      (reply) => {
        this.setState({ head: columnsOf(reply) });
        deliver(reply?.data);
      },
      { background: true, failed: fail, accepts: (reply) => !reply?.data?.length || columnsOf(reply).length > 0 },
    );

  render(): ReactNode {
    const { head } = this.state;
    const layout = tableLayoutOf(head);
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '泽沃现货' }}
        header={head.length > 0 && <ListTableHead layout={layout} textStyle={styles.title} />}
      >
        <ListView<PriceRow>
          pagination={false}
          separatorMarginLeft={0}
          onFetch={this.onRefresh}
          renderItem={(row) => (
            <ListTableRow layout={layout} row={row} onPress={() => openHistory(historyOf(row))} />
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ title: { fontSize: 16, color: '#666666' } });
