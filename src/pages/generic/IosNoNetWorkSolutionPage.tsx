/*
 * Shows fixed instructions, in Chinese, for allowing the app to use the network in the iOS
 * settings and for checking the local signal. The class keeps no state of its own, and the one
 * thing it works out is the size of the picture, at each render. Its props go on to the bar as a
 * whole.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import iosAlert from '@imgs/iosAlert.png';
import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

/** Tells iPhone users where to allow the app to use the network. */
export default class IosNoNetWorkSolutionPage extends BasePage {
  render() {
    // Seven ninths of the screen width, cut to a whole number: a width of 390 gives 2730 / 9 =
    // 303.3, so 303.
    const width = Math.trunc((globals.__ScreenWidth__ * 7) / 9);
    // Follows the width already cut, in the ratio 654 to 332: 303 gives 153.8, so 153. Without a
    // style size the bundled image would be laid out in its own dimensions.
    const picture = { width, height: Math.trunc((332 * width) / 654) };
    return (
      <View style={styles.page}>
        <ZVNavigatorBar title="解决方案" {...this.props} />
        <ScrollView>
          <Text style={[styles.heading, styles.first]}>1、检查网络权限是否打开</Text>
          <View style={styles.block}>
            <Text style={styles.text}>iOS10系统，需要开启APP使用网络的权限。</Text>
            <Text style={styles.text}>如果您第一次打开泽沃资讯APP弹出下面对话框,</Text>
            <Text style={[styles.text, styles.choice]}>
              请点击<Text style={styles.allow}>&quot;允许&quot;</Text>。
            </Text>
            <Image source={iosAlert} style={picture} />
            <Text style={[styles.text, styles.warning]}>如果您未遇到上述对话框，或已经选择了不允许。</Text>
            <Text style={styles.text}>
              解决方案：打开【设置】-【蜂窝移动网络】-【使用无线局域网与蜂窝移动网络】，找到【泽沃资讯】，勾选【无线局域网与蜂窝移动网络】即可。
            </Text>
            <Text style={styles.text}>
              如果在【使用无线局域网与蜂窝移动网络的应用】中，未找到【泽沃资讯】，请重启手机，打开泽沃资讯APP后，再进入【设置】中尝试。
            </Text>
            <Text style={styles.text}>
              如果您的手机不是中国版，则：打开【设置】-【蜂窝移动网络】，找到【泽沃资讯】，启用开关即可。
            </Text>
          </View>
          <Text style={styles.heading}>2、检查本地网络状况</Text>
          <View style={styles.block}>
            <Text style={styles.text}>
              请检查您本地的无线网络或手机信号情况，信号差的时候也无法正常获取数据。
            </Text>
          </View>
        </ScrollView>
      </View>
    );
  }
}

/**
 * A named side wins over the margin shorthand: heading has 10 around it but 0 below, first raises
 * its top to 20, and choice pulls its line up by 3.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  heading: { margin: 10, marginBottom: 0, fontSize: 16, color: 'black' },
  first: { marginTop: 20 },
  block: { padding: 10 },
  text: { margin: 3, fontSize: 14, color: 'gray' },
  choice: { marginTop: -3 },
  allow: { fontSize: 16, fontWeight: 'bold', color: '#1E8AEF' },
  warning: { color: 'red' },
});
