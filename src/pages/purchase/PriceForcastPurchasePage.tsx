import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callSpecialist } from '@/services/device/phone';
import type { ScreenProps } from '@/base/navigationTypes';

import { type RightsOffer, RightsPurchasePage } from './rights/RightsPurchasePage';

const styles = StyleSheet.create({
  service: { alignItems: 'center' },
  serviceText: { fontSize: 10, color: '#454545' },
});

const service = (
  <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.service} onPress={callSpecialist}>
    <Icon name="headset" size={20} color="#454545" />
    <Text fixedSize style={styles.serviceText}>
      联系客服
    </Text>
  </ZVTouchableOpacity>
);

const FORECASTS: RightsOffer = {
  actions: {
    rights: 'mobile/zelvoPayPPRNav.do',
    prices: 'corp/queryPPRPayMoney.do',
    order: 'pay/pprOrder.do',
  },
  title: () => '价格预测',
  rightsHead: '选择权限',
  timeHead: '选择时长',
  hasPrices: false,
  bar: { rightItemView: service },
};

/** Sells the forecasts of prices. */
export default class PriceForcastPurchasePage extends RightsPurchasePage {
  constructor(props: ScreenProps) {
    super(props, FORECASTS);
  }
}
