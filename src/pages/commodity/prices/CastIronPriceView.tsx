/*
 * Loads one table of cast-iron prices and derives both the filter menus and the visible rows from
 * it. A choice in a menu changes only local state, so filtering sends no request. The request is
 * repeated through `useUserWatch`, and a tap on a row leads to its price history.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { AuctionDropdownMenu } from '@/components/filters/AuctionDropdownMenu';
import { panelHeight } from '@/components/filters/panelHeight';
import { RequestCover } from '@/components/screen/RequestCover';
import { useUserWatch } from '@/components/screen/useUserWatch';
import { NoDataOrErrorView } from '@/components/status/NoDataOrErrorView';
import { PriceTableView } from '@/components/table/PriceTableView';
import { listOf } from '@/services/http/paging';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { openHistory } from '@/services/quotes/openHistory';

import {
  type CastIronPriceTable,
  type CastIronRow,
  columnsOf,
  filterMenus,
  matching,
} from './castIron';

type Props = {
  /**
   * Goes into the request only when no `category` is given.
   */
  id?: number | string;
  /** The channel, whose membership opens the histories. */
  pid?: number | string;
  /** Asks for the summary of one category. */
  category?: string;
};

const BLUE = '#3A82FD';

/** Cast-iron prices under filters that choose among the rows in sight. */
export function CastIronPriceView({ id, pid, category }: Props) {
  const [requests] = useState(() => new ScreenRequests());
  const [table, setTable] = useState<CastIronPriceTable>();
  const [chosen, setChosen] = useState<Record<string, string>>({});
  // Rebuilt for a new table, not for a new choice, so the menus keep their identity while the
  // reader filters.
  const menus = useMemo(() => (table ? filterMenus(table) : []), [table]);

  // Only an undefined category asks for the quotation; an empty string still asks for a summary.
  // `shown` runs after the table has been set, and the first load passes none.
  const load = (shown?: () => void): void => {
    const [action, params] =
      category === undefined
        ? ['index/getCastIronQuotation.do', { id }]
        : ['index/getCastIronSummary.do', { label: category }];
    const show = (reply: CastIronPriceTable) => {
      setTable(reply);
      shown?.();
    };
    // A reply without `filter` is refused and does not replace the table. The load is quiet once a
    // table is there to look at.
    requests.load(action, params, show, { accepts: (reply) => Boolean(reply?.filter), isQuiet: Boolean(table) });
  };
  // Lets the effect call the latest `load` without depending on it; otherwise the new function of
  // each render would load again.
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
    return () => requests.close();
  }, [requests]);
  useUserWatch(load);

  // The column indexes `menus` and the entry its values, so both must come from the menus being
  // shown. A new choice replaces the one under the same key and leaves the other filters as they
  // were.
  const choose = (column: number, [entry]: readonly number[]): void => {
    const { key, values } = menus[column];
    setChosen({ ...chosen, [key]: values[entry].text });
  };

  const toHistory = (row: CastIronRow): void => {
    const { productID, specification, tax, originplace, lastprice: price, uad, role } = row;
    if (!productID) return;
    // A missing part keeps its place: 'Z18', nothing and '河北' give 'Z18,,河北'.
    const item = [specification, tax, originplace].join(',');
    openHistory({ id: productID, item, price, uad }, {}, { right: role, offer: { channel: pid ?? '' } });
  };

  const rows = table ? matching(listOf(table.list), chosen) : [];
  // The notice for no rows sits inside the menu, so the filters stay within reach when a choice
  // matches nothing.
  return (
    <RequestCover requests={requests}>
      {table && (
        <AuctionDropdownMenu
          data={menus}
          bgColor="#F7F7F7"
          tintColor={BLUE}
          selectItemColor="red"
          iconSize={16}
          maxHeight={panelHeight(0)}
          handler={choose}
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
              tableItemClick={toHistory}
            />
          )}
          <NoDataOrErrorView isVisible={rows.length === 0} />
        </AuctionDropdownMenu>
      )}
    </RequestCover>
  );
}
