import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ResourceItemView } from '@/components/market/ResourceItemView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ContactPhone, GoodsSourcePost } from '@/services/market/goodsSource';
import { whenAllowed } from '@/services/account/whenAllowed';
import { callPhone } from '@/services/device/phone';

import { SearchResults } from './SearchResults';

/** The goods on offer that a search finds. */
export default class ResourceSearchPage extends SearchResults<GoodsSourcePost> {
  protected readonly action = 'goodsSource/sourceData.do';
  protected readonly background = '#F7F7F7';

  protected fields() {
    return { search: this.keyword };
  }

  protected open({ id }: GoodsSourcePost): void {
    this.navigateWithHorizontal('ResourceDetailPage', { id, isFromResource: true });
  }

  private readonly callPhone = (id: GoodsSourcePost['id']): void =>
    this.requests.send<ContactPhone | null>('goodsSource/getPhone.do', { id }, (reply) => {
      const { moreData, showData, roleName } = this.params;
      const right = reply?.ok === true || reply?.ok === 1;
      whenAllowed({ right, offer: { data: { moreData, showData, roleName } } }, () => {
        const question = '是否拨打电话 (若对方要求支付定金，请谨慎支付!)';
        if (reply?.sms) AlertUtils.alertWithMsg(question, '确定', () => callPhone(reply.sms), '取消');
      });
    });

  protected renderRow(row: GoodsSourcePost): ReactNode {
    return (
      <ZVTouchableOpacity testID="goods-source" activeOpacity={0.9} style={styles.row} onPress={() => this.open(row)}>
        <ResourceItemView {...row} callPhone={this.callPhone} />
      </ZVTouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({ row: { paddingBottom: 15 } });
