import { HttpUtils } from '@/services/http/HttpUtils';

/** A company of a section, as its tables list it. */
export type SectionCompany = {
  corpID: number | string;
  corpName?: string | null;
  /** What it does: "生产", "贸易". */
  type?: string | null;
  address?: string | null;
  corpPhoto?: string | null;
};

/** Opens a company's own page. */
export function openCompany(corpID: number | string, type?: string | null): void {
  HttpUtils.navigate('QuanShopPage', { corpID, type });
}
