import { toggle } from '@/services/account/toggle';
import { COMPANY_MONITORED, events } from '@/base/events';

/** The payload of `COMPANY_MONITORED`. */
export type MonitoredCompany = { company: string; isMonitored: boolean };

type Monitoring = {
  /** Its name, by which the server knows it here. */
  company: string;
  /** Whether the user monitors it, as the screen shows it. */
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
