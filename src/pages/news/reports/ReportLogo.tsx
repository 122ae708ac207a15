import { Image, StyleSheet } from 'react-native';

import logo from '@imgs/vip/report_logo.png';

/** Stands in the bar of screens that show what was paid for. */
export const ReportLogo = () => <Image accessibilityLabel="泽沃研究报告" source={logo} style={styles.logo} />;

const styles = StyleSheet.create({ logo: { width: 127, height: 18 } });
