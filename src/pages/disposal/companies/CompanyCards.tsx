import { type RefObject, useEffect, useRef } from 'react';

import type { ListHandle } from '@/components/list/ListView';
import { QueryList, type QueryListProps } from '@/components/list/QueryList';
import { HttpUtils } from '@/services/http/HttpUtils';
import { isMonitoredIn, type MonitoredCompany, monitorCompany } from '@/services/lots/monitorCompany';
import { COMPANY_MONITORED, events, MONITOR_LISTENER } from '@/base/events';

import { type CompanySummary, detailParams } from './company';
import { CompanyCard } from './CompanyCard';

type Props = Omit<QueryListProps<CompanySummary>, 'renderItem' | 'ref'> & {
  ref?: RefObject<ListHandle<CompanySummary> | null>;
  screen: Parameters<typeof monitorCompany>[0];
  /** The list holds what the user monitors, whatever its rows say, and asks before it ends that. */
  onlyMonitored?: boolean;
  /** Gets what the server says to the change. */
  onMonitored(text: string): void;
};

/** A list of companies to monitor, which always shows those that are, wherever that was changed. */
export function CompanyCards({ ref, screen, onlyMonitored = false, onMonitored, ...list }: Props) {
  const own = useRef<ListHandle<CompanySummary>>(null);
  const handle = ref ?? own;

  const monitor = (company: string) =>
    monitorCompany(screen, {
      company,
      isOn: () => {
        const isMonitored = isMonitoredIn(handle.current?.getRows() ?? [], company);
        return isMonitored === undefined ? undefined : onlyMonitored || isMonitored;
      },
      question: onlyMonitored ? '确认取消监控该企业？' : undefined,
      done: onMonitored,
    });

  useEffect(() => {
    const show = ({ company, isMonitored }: MonitoredCompany) => {
      // Rows that were asked for before the change would undo it.
      if (handle.current?.isRefreshing()) handle.current.refresh();
      const rows = handle.current?.getRows() ?? [];
      if (!rows.some(({ name }) => name === company)) return;
      const changed = rows.map((row) => (row.name === company ? { ...row, isSubscribe: isMonitored } : row));
      const isGone = onlyMonitored && !isMonitored;
      handle.current!.updateDataSource(isGone ? changed.filter(({ name }) => name !== company) : changed);
    };
    const removers = [
      events.on(COMPANY_MONITORED, show),
      events.on(MONITOR_LISTENER, () => handle.current?.refresh()),
    ];
    return () => removers.forEach((remove) => remove());
  }, [handle, onlyMonitored]);

  return (
    <QueryList<CompanySummary>
      {...list}
      ref={handle}
      separatorView={() => null}
      renderItem={(company) =>
        company.name ? (
          <CompanyCard
            company={company}
            onPress={() => {
              const isSubscribe = onlyMonitored || company.isSubscribe;
              HttpUtils.navigate('CompanyDetailPage', detailParams({ ...company, isSubscribe }));
            }}
            onMonitor={onlyMonitored || company.isShow === true ? () => monitor(company.name) : undefined}
          />
        ) : null
      }
    />
  );
}
