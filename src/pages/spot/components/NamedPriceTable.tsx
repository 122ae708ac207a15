import { QueryList } from '@/components/list/QueryList';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { cokeColor, priceTableLayout } from '@/services/CommonUtils';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow } from '@/services/quotes/quote';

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
export function NamedPriceTable({ id, pid, pName, isCoke = false }: Props) {
  const layout = priceTableLayout(isCoke ? 'OtherTable' : pName);
  const open = (row: Row) => openHistory(historyOf(row), {}, { right: row.role, offer: { channel: pid ?? '' } });
  return (
    <QueryList<Row>
      isWhole
      action={isCoke ? 'index/queryCokePrice.do' : 'index/priceBygangpi.do'}
      query={isCoke ? undefined : { id }}
      separatorMarginLeft={0}
      renderHeader={() => <ListTableHead layout={layout} />}
      renderItem={(row) => (
        <ListTableRow
          layout={layout}
          row={row}
          color={pName === COKE_TABLE ? cokeColor(row[layout.itemKeys[0]]) : undefined}
          onPress={isCoke ? undefined : () => open(row)}
        />
      )}
    />
  );
}
