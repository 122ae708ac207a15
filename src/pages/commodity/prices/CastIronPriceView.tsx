import { Component, type ReactNode } from 'react';

import { AuctionDropdownMenu } from '@/components/filters/AuctionDropdownMenu';
import { RequestCover } from '@/components/screen/RequestCover';
import { NoDataOrErrorView } from '@/components/status/NoDataOrErrorView';
import { PriceTableView } from '@/components/table/PriceTableView';
import { listOf } from '@/services/http/paging';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { openHistory } from '@/services/quotes/openHistory';
import { globals } from '@/base/globals';

import {
  type CastIronPriceTable,
  type CastIronRow,
  columnsOf,
  type FilterMenu,
  filterMenus,
  matching,
} from './castIron';

type Props = {
  id?: number | string;
  /** The channel, whose membership opens the histories. */
  pid?: number | string;
  /** Asks for the summary of one category. */
  category?: string;
};

type State = {
  /** Nothing until the server has answered. */
  table: CastIronPriceTable | null;
  menus: FilterMenu[];
  chosen: Record<string, string>;
};

const BLUE = '#3A82FD';

/** Cast-iron prices under filters that choose among the rows in sight. */
export class CastIronPriceView extends Component<Props, State> {
  state: State = { table: null, menus: [], chosen: {} };

  private readonly requests = new ScreenRequests();

  componentDidMount(): void {
    const { category, id } = this.props;
    const [action, params] =
      category === undefined
        ? ['index/getCastIronQuotation.do', { id }]
        : ['index/getCastIronSummary.do', { label: category }];
    this.requests.load<CastIronPriceTable>(
      action,
      params,
      (table) => this.setState({ table, menus: filterMenus(table) }),
      { accepts: (reply) => Boolean(reply?.filter) },
    );
  }

  componentWillUnmount(): void {
    this.requests.close();
  }

  private readonly choose = (column: number, [entry]: readonly number[]): void => {
    const { key, values } = this.state.menus[column];
    this.setState(({ chosen }) => ({ chosen: { ...chosen, [key]: values[entry].text } }));
  };

  private readonly toHistory = (row: CastIronRow): void => {
    const { productID: id, specification, tax, originplace, lastprice: price, uad, role } = row;
    if (!id) return;
    const item = [specification, tax, originplace].join(',');
    openHistory({ id, item, price, uad }, {}, { right: role, offer: { channel: this.props.pid ?? '' } });
  };

  private createTable(): ReactNode {
    const { table, menus, chosen } = this.state;
    if (!table) return null;
    const rows = matching(listOf(table.list), chosen);
    return (
      <AuctionDropdownMenu
        data={menus}
        bgColor="#F7F7F7"
        tintColor={BLUE}
        selectItemColor="red"
        iconSize={16}
        maxHeight={0.8 * (globals.__ScreenHeight__ - globals.__SYS_NAV_BAR_HEIGHT__)}
        handler={this.choose}
      >
        {table.nav && (
          <PriceTableView
            {...columnsOf(table.nav)}
            data={rows}
            headerBgColor="white"
            headerTextStyle={{ fontWeight: 'bold' }}
            showHeaderBottomLine
            textColor="#333333"
            showBorder={false}
            fixedHeaderAndBodyScrollable={rows.length > 0}
            tableItemClick={this.toHistory}
          />
        )}
        <NoDataOrErrorView isVisible={rows.length === 0} />
      </AuctionDropdownMenu>
    );
  }

  render(): ReactNode {
    return <RequestCover requests={this.requests}>{this.createTable()}</RequestCover>;
  }
}
