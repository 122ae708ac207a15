import type { ReactNode } from 'react';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { categoriesIn } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import { CastIronPriceView } from './CastIronPriceView';

type Category = { category: string };

type State = { categories: Category[] };

/** The entry of the menu that sums up all categories of cast iron. */
const SUMMARY = { pid: 37, id: 305 };

/** What cast iron costs: one table, or for the summary one for each category. */
export default class IronProductPricePage extends BasePage<ScreenProps, State> {
  state: State = { categories: [] };

  private readonly entry: CategoryItem = getParams(this);
  private readonly isSummary = this.entry.pid === SUMMARY.pid && this.entry.id === SUMMARY.id;

  protected screenDidMount(): void {
    if (!this.isSummary) return;
    this.requests.load<Category[]>(
      'index/castIronSummaryNavigation.do',
      null,
      (reply) => this.setState({ categories: categoriesIn(reply) }),
      { accepts: (reply) => categoriesIn(reply).length > 0 },
    );
  }

  render(): ReactNode {
    const { pName } = this.entry;
    const place = { id: this.entry.id ?? undefined, pid: this.entry.pid ?? undefined };
    return (
      <ScreenFrame screen={this} bar={{ title: pName ?? '' }}>
        {this.isSummary ? (
          <TabPagerView underline={false} activeColor="#0A70E2" tabsBarBgColor="white">
            {this.state.categories.map(({ category }) => (
              <TabPage key={category} tabLabel={category}>
                <CastIronPriceView {...place} category={category} />
              </TabPage>
            ))}
          </TabPagerView>
        ) : (
          <CastIronPriceView {...place} />
        )}
      </ScreenFrame>
    );
  }
}
