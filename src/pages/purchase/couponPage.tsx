/*
 * Shows a fixed picture under a titled bar. Rendering reads neither props nor state of its own,
 * and the picture's label is what tells a screen reader that there are no coupons.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import noCoupon from '@imgs/default/noCoupon.png';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';

/** The user's coupons; the service gives out none so far. */
export default class CouponPage extends BasePage {
  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '优惠券' }}>
        <Image source={noCoupon} accessibilityLabel="暂无优惠券" style={styles.empty} />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({ empty: { width: 220, height: 190, marginTop: 40, alignSelf: 'center' } });
