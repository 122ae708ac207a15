import { type RefObject, useEffect, useRef } from 'react';

import type { ListHandle } from '@/components/list/ListView';
import { QueryList, type QueryListProps } from '@/components/list/QueryList';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { MonitoredCompany } from '@/services/lots/monitorCompany';
import { COMPANY_MONITORED, events, MONITOR_LISTENER } from '@/base/events';

import { type CompanySummary, detailParams } from './company';
import { CompanyCard } from './CompanyCard';

type Props = Omit<QueryListProps<CompanySummary>, 'renderItem' | 'ref'> & {
  ref?: RefObject<ListHandle<CompanySummary> | null>;
  canMonitor(company: CompanySummary): boolean;
  onMonitor(company: CompanySummary): void;
};

/** A list of companies that always shows which of them are monitored, wherever that was changed. */
export function CompanyCards({ ref, canMonitor, onMonitor, ...list }: Props) {
  const own = useRef<ListHandle<CompanySummary>>(null);
  const handle = ref ?? own;

  useEffect(() => {
    const show = ({ company, isMonitored }: MonitoredCompany) => {
      const rows = handle.current?.getRows() ?? [];
      if (!rows.some(({ name }) => name === company)) return;
      handle.current!.updateDataSource(
        rows.map((row) => (row.name === company ? { ...row, isSubscribe: isMonitored } : row)),
      );
    };
    const removers = [
      events.on(COMPANY_MONITORED, show),
      events.on(MONITOR_LISTENER, () => handle.current?.refresh()),
    ];
    return () => removers.forEach((remove) => remove());
  }, [handle]);

  return (
    <QueryList<CompanySummary>
      {...list}
      ref={handle}
      separatorView={() => null}
      renderItem={(company) =>
        company.name ? (
          <CompanyCard
            company={company}
            onPress={() => HttpUtils.navigate('CompanyDetailPage', detailParams(company))}
            onMonitor={canMonitor(company) ? () => onMonitor(company) : undefined}
          />
        ) : null
      }
    />
  );
}

/** Whether that company is monitored, as the list shows it; nothing when it is no longer there. */
export const isMonitoredIn = (list: RefObject<ListHandle<CompanySummary> | null>, company: string): boolean | undefined => {
  const row = list.current?.getRows().find(({ name }) => name === company);
  return row && row.isSubscribe === true;
};
