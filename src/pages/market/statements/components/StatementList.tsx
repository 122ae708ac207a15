import dayjs from 'dayjs';
import { useMemo, useState } from 'react';

import { DateRangeBar } from '@/components/dates/DateRangeBar';
import { ListView } from '@/components/list/ListView';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import type { PriceTableLayout } from '@/services/CommonUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { getCurrentDate } from '@/services/values/dates';

import type { SettlementStatement } from '../statement';

type Props = { requests: ScreenRequests; onOpen(statement: SettlementStatement): void };

const DAYS_SHOWN = 30;

const TABLE: PriceTableLayout = {
  headers: ['发车', '车牌', '品名', '总价'],
  itemKeys: ['day', 'drivercarcode', 'item', 'total'],
  flexArr: [50, 70, 1, 1],
  colorRule: {},
};

const daysBack = (days: number) => dayjs(getCurrentDate()).subtract(days, 'day').format('YYYY-MM-DD');

/** The statements of a range of days, at first the last thirty. */
export function StatementList({ requests, onOpen }: Props) {
  const [range, setRange] = useState({ start: daysBack(DAYS_SHOWN), end: daysBack(0) });
  /** A new object for each search, so that the same days are asked for again. */
  const [asked, ask] = useState({ begin: range.start, end: range.end });
  const fetch = useMemo(
    () => requests.pagesOfOwnSize('corp/queryOrder.do', asked),
    [requests, asked],
  );
  return (
    <>
      <DateRangeBar
        {...range}
        placeholders={['开始日期', '结束日期']}
        buttonText="查询"
        onChange={({ start, end }) => setRange({ start: start ?? '', end: end ?? '' })}
        onSearch={(begin, end) => ask({ begin, end })}
      />
      <ListTableHead layout={TABLE} />
      <ListView<SettlementStatement>
        question={asked}
        onFetch={fetch}
        separatorMarginLeft={0}
        renderItem={(statement) => (
          <ListTableRow
            layout={TABLE}
            row={{ ...statement, day: statement.deliverdate?.slice(5), total: statement.json?.paymentAmount }}
            onPress={() => onOpen(statement)}
          />
        )}
      />
    </>
  );
}
