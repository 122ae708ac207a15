import type { ComponentType, ReactNode } from 'react';

import { AuctionDropdownMenu, type FilterColumn } from '@/components/filters/AuctionDropdownMenu';
import { ProvinceSearchBarView } from '@/components/filters/ProvinceSearchBarView';
import { NewsList, type NewsListKind, type SearchNews } from '@/components/newsList/NewsList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { loadArea } from '@/services/regions/area';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type SectionCompany, openCompany } from './company';
import { CompanyItemView } from './CompanyItemView';
import { type CompanyFilter, type CompanyFilters, companyFilters } from './companyFilters';

type Table = {
  /** Lists the companies. */
  companies: string;
  /** Tells what they can be filtered by. */
  attributes: string;
  filters: readonly CompanyFilter['field'][];
};

type State = { filters: CompanyFilter[]; isReady: boolean };

/** Makes the screen of a section's companies, found by filters and by name. */
export function companyTablePage({ companies, attributes, filters: fields }: Table): ComponentType<ScreenProps> {
  return class CompanyTablePage extends BasePage<ScreenProps, State> {
    state: State = { filters: companyFilters(fields), isReady: false };

    private readonly params = getParams(this);

    protected screenDidMount(): void {
      this.queryAttribute();
    }

    private queryAttribute(): void {
      const show = (reply: CompanyFilters | null) =>
        this.setState({ filters: companyFilters(fields, reply), isReady: true });
      this.requests.load<CompanyFilters | null>(attributes, null, (reply) => void loadArea().then(() => show(reply)), {
        keepsContent: true,
      });
    }

    /** After a failure, a tap on a filter asks for the choices again. */
    private readonly mayOpen = (): boolean => {
      if (!this.state.isReady) this.queryAttribute();
      return this.state.isReady;
    };

    private readonly renderSearch = (search: SearchNews, list: ReactNode): ReactNode => {
      const { filters } = this.state;
      return (
        <ProvinceSearchBarView
          showLeftPanel={false}
          searchInputBgColor="#F4F4F4"
          reloadAction={({ keyword }) => search({ keyword: keyword || undefined })}
        >
          <AuctionDropdownMenu
            data={filters satisfies FilterColumn[]}
            bgColor="#F5F3F3"
            tintColor="#5C80B9"
            mayOpen={this.mayOpen}
            handler={(column, [entry]) => {
              const { field, values } = filters[column];
              search({ [field]: values[entry].value });
            }}
          >
            {list}
          </AuctionDropdownMenu>
        </ProvinceSearchBarView>
      );
    };

    private readonly kind: NewsListKind<SectionCompany> = {
      action: companies,
      separatorMarginLeft: 10,
      separatorMarginRight: 10,
      renderSearch: this.renderSearch,
      renderRow: (row) => <CompanyItemView {...row} />,
      onPress: ({ corpID, type }) => openCompany(corpID, type),
    };

    render(): ReactNode {
      return (
        <ScreenFrame
          screen={this}
          bar={{ title: this.params.pName, barBGColor: globals.__NAV_TWO_BG_COLOR__ }}
        >
          <NewsList screen={this} kind={this.kind} />
        </ScreenFrame>
      );
    }
  };
}
