/*
 * Shows a full-page picture of the offer with a purchase button laid over its bottom edge. A tap
 * leads to the purchase page directly, or through the login page when there is no user with a
 * corpID.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import offer from '@imgs/vip/forecast_offer.png';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

/** Presents the price forecasts to those who could buy them. */
export default class PriceForcastDetailPage extends BasePage {
  /**
   * An arrow field keeps its this when handed over as onPress. The same step is used in both
   * cases: run at once for a known user, or given to the login page as callback.
   */
  private readonly buy = (): void => {
    const toPurchase = () => this.navigateWithHorizontal('PriceForcastPurchasePage');
    if (this.getUser()?.corpID) toPurchase();
    else this.navigateWithHorizontal('UserLoginPage', { callback: toPurchase });
  };

  /**
   * The button leaves 40 on each side, so a screen 360 wide gets a button of 280. The foot is
   * positioned absolutely and takes no height from the picture.
   */
  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '价格预测' }}>
        <Image source={offer} resizeMode="stretch" style={styles.picture} />
        <View style={styles.foot}>
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={[styles.button, { width: globals.__ScreenWidth__ - 80 }]}
            onPress={this.buy}
          >
            <Text style={styles.text}>立即购买</Text>
          </ZVTouchableOpacity>
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  picture: { flex: 1, width: '100%' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, alignItems: 'center' },
  button: { height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center', backgroundColor: '#392902' },
  text: { fontSize: 18, fontWeight: 'bold', color: 'white' },
});
