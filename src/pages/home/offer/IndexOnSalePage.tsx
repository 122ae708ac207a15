/*
 * Sells a set at a fixed price from a full-page picture, over which invisible touch areas are
 * laid. The isRole parameter chooses the picture together with its buttons: one that buys, or two
 * of which the upper leads to another page. Buying creates a WeChat Pay order through the page's
 * Payment object, whose cover is drawn as the frame's overlay. After a purchase the configured
 * leave step shows a message and then goes back.
 */
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';

import { PaymentCover } from '@/components/payment/PaymentCover';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { channelsBought } from '@/services/payment/channelsBought';
import { actionOrder } from '@/services/payment/orders';
import { Payment } from '@/services/payment/Payment';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import offerToAll from '@imgs/chongfen1.png';
import offerToMembers from '@imgs/chongfen2.png';

/**
 * This is the amount sent with the order. The button labels spell out their prices on their own,
 * so a new price has to be changed there too.
 */
const PRICE = 99;
const PAUSE_MS = 300;

/** The offer of the fans' season: a picture with the buttons on it. */
export default class IndexOnSalePage extends BasePage {
  /**
   * Only the boolean true counts; a missing parameter or the string 'true' gives the offer with
   * two buttons.
   */
  private readonly isRole = getParams(this).isRole === true;

  /**
   * The shared settings are spread first, so that confirm and leave below replace any of the same
   * name.
   */
  private readonly payment = new Payment(this, {
    ...channelsBought,
    confirm: 'none',
    // Going back is handed to the alert as a callback instead of being called at once, so the
    // message can be read before the page goes.
    leave: () =>
      AlertUtils.alertWithMsg(
        '您已购买成功，稍后会有服务专员致电联系您填写礼品收货地址信息请注意接听！',
        '好的',
        () => this.goBack(),
      ),
  });

  private readonly buy = (): void =>
    this.payment.createWxpayOrder(actionOrder('pay/appFansSetMeal.do', { money: PRICE }));

  /**
   * Nothing is ordered here: after a pause of 300 ms the other page opens and takes over.
   */
  private readonly openLargerOffer = (): void => {
    this.after(PAUSE_MS, () => this.navigateWithHorizontal('BottlePayPage'));
  };

  render(): ReactNode {
    // Where the buttons are in the picture, from its lower end.
    const room = globals.__ScreenHeight__ - 128;
    // With a screen height of 768, room is 640: the single button sits at 640 / 4 - 10 = 150 from
    // the bottom, the upper of the two at 160 + 53.3 = 213.3 and the lower at about 24.6. The
    // picture is stretched to the page, so these shares have to match its drawing.
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '泽沃宠粉季', barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}
        overlay={<PaymentCover payment={this.payment} />}
      >
        <ImageBackground
          source={this.isRole ? offerToMembers : offerToAll}
          resizeMode="stretch"
          style={styles.page}
          imageStyle={styles.picture}
        >
          {this.isRole ? (
            <Button label="99元立即抢购" bottom={room / 4 - 10} onPress={this.buy} />
          ) : (
            <>
              <Button label="199元立即抢购" bottom={room / 4 + room / 12} onPress={this.openLargerOffer} />
              <Button label="99元立即抢购" bottom={room / 26} onPress={this.buy} />
            </>
          )}
        </ImageBackground>
      </ScreenFrame>
    );
  }
}

type ButtonProps = { label: string; bottom: number; onPress(): void };

/**
 * It draws nothing itself, since the picture shows the button. The label is there for screen
 * readers alone.
 */
function Button({ label, bottom, onPress }: ButtonProps) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={[styles.button, { bottom }]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // In its own size the picture would reach beyond the screen.
  picture: { width: '100%', height: '100%' },
  button: { position: 'absolute', left: 40, right: 40, height: 60 },
});
