import { toggle } from '@/services/account/toggle';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { COMPANY_MONITORED, events } from '@/base/events';
import { globals } from '@/base/globals';

/** The payload of `COMPANY_MONITORED`. */
export type MonitoredCompany = { company: string; isMonitored: boolean };

type Company = { name?: string | null; isSubscribe?: boolean | null };

/** Whether the user monitors a company, as a list tells it; nothing where the list doesn't hold it. */
export function isMonitoredIn(companies: readonly Company[], company: string): boolean | undefined {
  const found = companies.find(({ name }) => name === company);
  return found && found.isSubscribe === true;
}

type Monitoring = {
  /** Its name, by which the server knows it here. */
  company: string;
  /** Whether the user monitors it, as the screen shows it; nothing where a list has begun anew without it. */
  isOn(): boolean | undefined;
  /** Asked before it is turned off. */
  question?: string;
  done?(text: string): void;
};

/** Begins or ends the monitoring of a company. Every screen that shows it learns of that. */
export function monitorCompany(
  screen: Parameters<typeof toggle>[0],
  { company, isOn, question, done }: Monitoring,
): void {
  toggle(screen, {
    isOn,
    ask: (answer) =>
      screen.requests.loadList<Company>(
        'disposalNew/getCompanies.do',
        { keyWord: company, region: '', page: 1, pageSize: globals.__SYS_PAGE_SIZE__ },
        (companies) => answer(isMonitoredIn(companies, company)),
        { keepsContent: true, failed: tellConnectionLost },
      ),
    action: 'disposalNew/setSubByCompany.do',
    fields: { company },
    question,
    done: (isMonitored, text) => {
      const payload: MonitoredCompany = { company, isMonitored };
      events.emit(COMPANY_MONITORED, payload);
      done?.(text);
    },
  });
}
