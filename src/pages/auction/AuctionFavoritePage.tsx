import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import noAppraise from '@imgs/noAppraise.png';
import { EditableListPage } from '@/components/list/editable/EditableListPage';
import { ListingCard } from '@/components/lots/ListingRow';
import { BasePage } from '@/components/screen/BasePage';
import type { DisposalLotSummary } from '@/services/lots/lotSummary';
import { openListing } from '@/services/lots/openListing';
import { ReloadFlag } from '@/services/state/ReloadFlag';

export type DisposalFavoriteRow = DisposalLotSummary & {
  /** The record of the favourite, not the listing. */
  favoriteId?: string | number | null;
};

/** The listings of the disposal board that the user has marked as favourites. */
export default class AuctionFavoritePage extends BasePage {
  private readonly list = createRef<EditableListPage<DisposalFavoriteRow>>();
  private readonly changed = new ReloadFlag('favouritesDidUpdateData');

  protected componentDidFocus(): void {
    if (this.changed.take()) this.list.current?.reload();
  }

  render() {
    return (
      <EditableListPage<DisposalFavoriteRow>
        ref={this.list}
        screen={this}
        title="我的收藏"
        action="disposalNew/getFavorites.do"
        deleteAction="disposalNew/delFavorites.do"
        idOf={({ favoriteId }) => favoriteId}
        recordName="收藏记录"
        emptyPicture={noAppraise}
        onPress={(row) => openListing(row)}
        renderRow={(row) =>
          !!row.title && (
            <View testID="listing" style={styles.listing}>
              <ListingCard row={row} />
            </View>
          )
        }
      />
    );
  }
}

const styles = StyleSheet.create({ listing: { marginHorizontal: 5 } });
