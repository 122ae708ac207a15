/*
 * Supplies the goods side of a search: the request, the row and the two things a row offers,
 * opening its detail screen and calling the seller. Paging and the opening of a single result come
 * from the base class.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ResourceItemView } from '@/components/market/ResourceItemView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { UNKNOWN_CHANNEL } from '@/services/account/membershipPrompt';
import { callSeller, type GoodsSourcePost } from '@/services/market/goodsSource';

import { SearchResults } from './SearchResults';

/** The goods on offer that a search finds. */
export default class ResourceSearchPage extends SearchResults<GoodsSourcePost> {
  protected readonly action = 'goodsSource/sourceData.do';
  protected readonly background = '#F7F7F7';

  protected fields() {
    return { search: this.keyword };
  }

  /**
   * Runs on a tap and also when the base class finds exactly one row, so it relies on nothing but
   * the row.
   */
  protected open({ id }: GoodsSourcePost): void {
    this.navigateWithHorizontal('ResourceDetailPage', { id, isFromResource: true });
  }

  /**
   * An arrow field, because the row view receives it detached and it still needs the params and
   * requests of this screen.
   */
  private readonly callPhone = (id: GoodsSourcePost['id']): void => {
    const { moreData, showData, roleName } = this.params;
    const data = { moreData, showData, roleName, guessVid: { id: UNKNOWN_CHANNEL } };
    callSeller(this.requests, { id, offer: () => ({ data }), accept: '确定' });
  };

  protected renderRow(row: GoodsSourcePost): ReactNode {
    return (
      <ZVTouchableOpacity testID="goods-source" activeOpacity={0.9} style={styles.row} onPress={() => this.open(row)}>
        <ResourceItemView {...row} callPhone={this.callPhone} />
      </ZVTouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({ row: { paddingBottom: 15 } });
