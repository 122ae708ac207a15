import type { FilterEntry, Pair } from '@/components/filters/entries';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';

/** A company of the disposal board as every list has it. */
export type CompanySummary = {
  id: number | string;
  name: string;
  province?: string | null;
  city?: string | null;
  /** How it stands in the trade register, such as "存续". */
  openStatus?: string | null;
  /** The user monitors it; nothing but true counts. */
  isSubscribe?: boolean | null;
  /** The user may monitor it; nothing but true counts. */
  isShow?: boolean | null;
};

export type CompanyRegistration = {
  formerName: string;
  unifiedCode: string;
  legalPerson: string;
  openStatus: string;
  startDate: string;
  province: string;
  city: string;
  regCapital: string;
  paidInCapital: string;
  entType: string;
  industry: string;
  regCode: string;
  orgNo: string;
  qualification: string;
  openTime: string;
  annualDate: string;
  authority: string;
  regAddr: string;
  scope: string;
};

export type CompanyContact = { contactName?: string | null; sms?: string | null };

export type CompanyInfo = {
  /** A page of its projects. */
  list: DisposalLotSummary[];
  info: Partial<CompanyRegistration> | null;
  contacts: CompanyContact[];
};

export type MonitoredCompanyList = {
  list: CompanySummary[];
  /** How many companies the user monitors, and how many more are allowed. */
  count: number;
  subCount: number;
};

/** What the company's own screen is opened with. */
export const detailParams = ({ name, id, province, city, openStatus, isSubscribe, isShow }: CompanySummary) => ({
  title: name,
  id,
  province,
  city,
  openStatus,
  isSubscribe,
  isShow,
});

const IN_ORDER = ['已歇业', '迁入', '迁出', '存续', '开业', '在营', '在册'];

export const isInOrder = (status?: string | null): boolean => IN_ORDER.includes(status ?? '');

export type RegionChoice = { area: string; region: string };

/**
 * The region after a choice in the menu, whose first city stands for its whole province. An entry without
 * a value, such as the one shown before the menu has arrived, filters nothing anew.
 */
export function regionOf(menu: readonly FilterEntry[], [first, second]: Pair, before: string): RegionChoice {
  const entry = menu[first];
  const { text, value } = (second > 0 && entry.values?.[second]) || entry;
  return { area: text, region: value === undefined || value === null ? before : String(value) };
}
