import { whenAllowed } from '@/services/account/whenAllowed';
import { HttpUtils } from '@/services/http/HttpUtils';

/** A series was paid for, so that lists offer its reports for reading. */
export const REPORTS_BOUGHT = 'VipNewsListRefresh';

/** A series of reports, by how often it appears. */
export type ReportPeriodItem = { text: string; /** The id of the series. */ value: number | string };

export type ReportProductItem = { text: string; value: number | string; values: ReportPeriodItem[] };

export type ReportChannelItem = {
  id: number | string;
  text: string;
  /** The category of its reports. */
  value: number | string;
  values?: ReportProductItem[];
};

/** One issue of a series. */
export type ReportRow = {
  articleID: number | string;
  /** The series. */
  reportID: number | string;
  title: string;
  infoItemName: string;
  date: string;
  /** A clock time for today's. */
  updateTime: string;
  /** Whether the user may read it. */
  role?: boolean | number | null;
};

export type ReportInfo = {
  /** The series, with the price of a year. */
  title: string;
  coverImage: string;
  price: number;
  /** Whether it is sold in the app. */
  isPay: boolean;
  /** Only for those who may read the issue. */
  pdfUrl?: string;
  /** The past issues. */
  list: ReportRow[];
};

/** Opens an issue, or the place to buy its series. */
export function openReport({ role, articleID, title, reportID }: ReportRow): void {
  whenAllowed({ right: role, offer: () => HttpUtils.navigate('VipCenterPage', { articleID, reportID }) }, () =>
    HttpUtils.navigate('VipNewsContentPage2', { articleID, title }),
  );
}
