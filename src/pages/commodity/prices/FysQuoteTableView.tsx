import type { ReactNode } from 'react';

import { MarketTable } from '@/components/quote/MarketTable';
import { BasePage } from '@/components/screen/BasePage';
import { LoadFailedView } from '@/components/status/LoadFailedView';
import { isProductTable, type ProductTable, soundTable } from '@/services/quotes/quote';
import type { ScreenProps } from '@/base/navigationTypes';

/** What is quoted in an area; `id` is that of its market. */
export type Variety = { text: string; id: number | string };

type Props = ScreenProps & { data: Variety };

type State = {
  /** Nothing until the server has answered. */
  table: ProductTable | null;
  hasFailed: boolean;
};

/** The prices of one variety, which the screen of an area shows on a tab. */
export class FysQuoteTableView extends BasePage<Props, State> {
  state: State = { table: null, hasFailed: false };

  protected screenDidMount(): void {
    this.load();
  }

  /** The prices are open to members. */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  private load(shown?: () => void): void {
    this.setState({ hasFailed: false });
    this.requests.load<ProductTable>(
      'quote/queryProductData.do',
      { mvid: this.props.data.id },
      (reply) => this.setState({ table: soundTable(reply) }, shown),
      {
        accepts: isProductTable,
        background: true,
        failed: (_error, isOfToday) =>
          (isOfToday && this.state.table) || this.setState({ table: null, hasFailed: true }),
      },
    );
  }

  render(): ReactNode {
    const { table, hasFailed } = this.state;
    if (hasFailed) return <LoadFailedView onRetry={() => this.load()} />;
    return <MarketTable look="area" table={table} mvid={this.props.data.id} />;
  }
}
