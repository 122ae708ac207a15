import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import names from '@imgs/purchase/right_names.png';
import levels from '@imgs/purchase/right_levels.png';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { whiteBar } from '@/services/Utils';

/** Which rights each level of the disposal membership brings. The names stay while the levels move sideways. */
export default class VipRightPage extends BasePage {
  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '权益成长', ...whiteBar }}>
        <View style={styles.head}>
          <Text fixedSize style={styles.title}>
            VIP权益
          </Text>
        </View>
        <ScrollView bounces={false} overScrollMode="never">
          <View style={styles.chart}>
            <Image source={names} style={styles.names} />
            <ScrollView horizontal nestedScrollEnabled bounces={false} overScrollMode="never" showsHorizontalScrollIndicator={false}>
              <Image source={levels} accessibilityLabel="各级会员的权益" style={styles.levels} />
            </ScrollView>
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  head: { height: 50, justifyContent: 'center', backgroundColor: 'white' },
  title: { width: '25%', textAlign: 'center', fontSize: 16, fontWeight: 'bold', color: '#333333' },
  chart: { flexDirection: 'row' },
  names: { width: 78, height: 1000 },
  levels: { width: 391, height: 996 },
});
