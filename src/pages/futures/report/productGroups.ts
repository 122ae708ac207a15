import { listOf } from '@/services/http/paging';

export type Contract = { text: string; value: string };
export type GroupedProduct = { text?: string | null; value?: string | null; values?: Contract[] | null };
/** The products of an exchange on which there is a report. */
export type ProductGroup = { text?: string | null; value?: string | null; values?: GroupedProduct[] | null };

/** A product as a tab. */
export type ProductTab = { exchange: string; name: string; contracts: Contract[] };

/** All products, exchange by exchange; the two reports name them by different fields. */
export const productTabs = (groups: readonly ProductGroup[], field: 'text' | 'value'): ProductTab[] =>
  groups.flatMap((group) =>
    listOf<GroupedProduct>(group.values).map((product) => ({
      exchange: group[field] ?? '',
      name: product[field] ?? '',
      contracts: listOf<Contract>(product.values),
    })),
  );
