import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getImageUrl } from '@/services/images/images';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

export type PromotedMerchantRow = {
  imgUrl?: string | null;
  corpname: string;
  address?: string | null;
  products?: string | null;
  linkUrl?: string | null;
  showTitleBar?: boolean;
};

/** The merchants that pay for a place on the disposal board. */
export default class AuctionADListPage extends BasePage {
  private readonly toShopDetail = ({ linkUrl, showTitleBar }: PromotedMerchantRow): void =>
    AuctionUtils.intentAction(this, linkUrl, showTitleBar);

  render() {
    return (
      <ScreenFrame screen={this} bar={{ title: '优质商户推广', barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}>
        <QueryList<PromotedMerchantRow>
          action="disposal/getMoreShop.do"
          hasOwnPageSize
          separatorMarginLeft={10}
          renderItem={(row) => (
            <ZVTouchableOpacity testID="merchant" style={styles.row} onPress={() => this.toShopDetail(row)}>
              <CachedImage
                source={{ uri: getImageUrl(160, 90, row.imgUrl ?? '') }}
                fallbackSource={noPicture}
                resizeMode="stretch"
                style={styles.picture}
              />
              <View style={styles.facts}>
                <Text lines={1} style={styles.name}>
                  {row.corpname}
                </Text>
                <Text numberOfLines={1} style={styles.quiet}>
                  {row.address}
                </Text>
                <Text numberOfLines={2} style={styles.quiet}>
                  主营：{row.products}
                </Text>
              </View>
            </ZVTouchableOpacity>
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', gap: 10, backgroundColor: 'white' },
  picture: { width: 130, height: 90 },
  facts: { flex: 1, justifyContent: 'space-evenly' },
  name: { fontSize: 16, color: '#404040' },
  quiet: { fontSize: 13, color: '#9DA1A2' },
});
