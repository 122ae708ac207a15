/*
 * Renders a one-line invitation that opens a page under settings.webHost in the QuanPage screen.
 * It takes no props and holds no state, so it can be called as a plain function as well as used as
 * a component.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';

const BLUE = '#2E6AFC';

/** Invites to the data terminal for desktop computers. */
export const topView = () => (
  <ZVTouchableOpacity
    accessibilityRole="button"
    style={styles.banner}
    onPress={() => HttpUtils.navigate('QuanPage', { url: `${settings.webHost}/dataClientSpread`, showWebViewTitleBar: true })}
  >
    <Text style={styles.text}>下载泽沃数据终端，获取更多大宗商品数据。点击查看</Text>
    <Icon name="chevron-right" size={14} color={BLUE} />
  </ZVTouchableOpacity>
);

/**
 * The text may shrink, so on a narrow screen it wraps and the arrow stays in view.
 */
const styles = StyleSheet.create({
  banner: { minHeight: 35, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, backgroundColor: 'white' },
  text: { flexShrink: 1, fontSize: 13, color: BLUE },
});
