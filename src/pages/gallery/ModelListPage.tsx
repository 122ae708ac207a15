/*
 * Shows yards in a list that a dropdown narrows to one province. The chosen province is the only
 * state: the menu's handler sets it, the next render puts it into the query, and `QueryList` takes
 * care of the rows. A press on a row opens the yard's own page by its `corpID`.
 */
import type { ReactNode } from 'react';

import { colors } from '@/components/colors';
import { ScrapBaseRowView } from '@/components/company/ScrapBaseRowView';
import { DropdownMenu } from '@/components/filters/DropdownMenu';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import type { ScrapBase } from '@/services/market/scrapBase';
import { getProvinceArr } from '@/services/regions/provinceAndCity';
import type { ScreenProps } from '@/base/navigationTypes';

/** The model for a screen with a list and a filter: yards by province. Another province starts the list anew. */
export default class ModelListPage extends BasePage<ScreenProps, { province: string }> {
  /**
   * The fallback is used only when `pName` is null or absent.
   */
  private readonly title: string = getParams(this).pName ?? '废钢基地';
  private readonly provinces = getProvinceArr();

  /**
   * Class fields are set from top to bottom, so `provinces` has to stand above this one. The
   * menu's entries are made from the same array, which is why the handler can use an entry's index
   * to look up the province.
   */
  state = { province: this.provinces[0] };

  private readonly open = ({ corpID }: ScrapBase): void =>
    this.navigateWithHorizontal('SteelScrapBaseDetailPage', { corpID });

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: this.title }}>
        <DropdownMenu
          data={[{ values: this.provinces.map((text) => ({ text })) }]}
          bgColor={colors.surface}
          tintColor={colors.text}
          handler={(_column, entry) => this.setState({ province: this.provinces[entry] })}
        >
          <QueryList<ScrapBase>
            action="gallery/yards.do"
            query={{ province: this.state.province }}
            renderItem={(yard) => (
              <ZVTouchableOpacity testID="yard" onPress={() => this.open(yard)}>
                <ScrapBaseRowView {...yard} />
              </ZVTouchableOpacity>
            )}
          />
        </DropdownMenu>
      </ScreenFrame>
    );
  }
}
