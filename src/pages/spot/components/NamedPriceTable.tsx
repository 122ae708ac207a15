import { Component, createRef, type ReactNode } from 'react';

import { type ListHandle, ListView } from '@/components/list/ListView';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { cokeColor, priceTableLayout } from '@/services/CommonUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';
import { __SYS_NOTIFICATION_USER_UPDATE__, events } from '@/base/events';

/** A row holds whatever fields its table's layout names. */
type Row = PriceRow & Record<string, unknown>;

type Props = {
  id?: number | string;
  /** The channel, whose membership opens the histories. */
  pid?: number | string;
  /** The table's name, which decides its columns. */
  pName?: string;
  /** Shows when coke makers change their prices. */
  isCoke?: boolean;
};

/** When coke makers change their prices. */
export const COKE_TABLE = '焦炭调价';

/** A table whose columns the app knows by the table's name. */
export class NamedPriceTable extends Component<Props> {
  private readonly requests = new ScreenRequests();
  private readonly list = createRef<ListHandle<Row>>();
  private readonly layout = priceTableLayout(this.props.isCoke ? 'OtherTable' : this.props.pName);
  private readonly fetch = this.props.isCoke
    ? this.requests.whole('index/queryCokePrice.do')
    : this.requests.whole('index/priceBygangpi.do', { id: this.props.id });
  private stopListening = () => {};

  componentDidMount(): void {
    this.stopListening = events.on(__SYS_NOTIFICATION_USER_UPDATE__, () => this.list.current?.refresh());
  }

  componentWillUnmount(): void {
    this.stopListening();
    this.requests.close();
  }

  private readonly toPriceHistory = (row: Row): void =>
    openHistory(historyOf(row), {}, { right: row.role, offer: { channel: this.props.pid ?? '' } });

  private readonly createRow = (row: Row): ReactNode => (
    <ListTableRow
      layout={this.layout}
      row={row}
      color={this.props.pName === COKE_TABLE ? cokeColor(row[this.layout.itemKeys[0]]) : undefined}
      onPress={this.props.isCoke ? undefined : () => this.toPriceHistory(row)}
    />
  );

  render(): ReactNode {
    return (
      <ListView<Row>
        ref={this.list}
        pagination={false}
        separatorMarginLeft={0}
        headerView={() => <ListTableHead layout={this.layout} />}
        onFetch={this.fetch}
        renderItem={this.createRow}
      />
    );
  }
}
