import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BarButton } from '@/components/bars/BottomBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { copyText } from '@/services/sharing/copyText';
import { openOutsideApp } from '@/services/links/openAddress';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';

import { Card } from './components/Card';

const NOTICE = `泽沃资讯提示：

1、因部分第三方平台未做手机端适配，可能无法直接报名，建议您使用电脑进行报名操作；

2、项目报名前，请先注册成为平台供应商后方可进行项目报名。平台审核供应商资料存在一定周期，请合理安排报名时间；

3、报名环节存在疑问，请优先联系第三方平台客服进行咨询；

4、泽沃提供会员用户代理注册服务；`;

/** Hands over the address under which bidders register on another platform. */
export default class ApplyPage extends BasePage {
  private readonly params: { name?: string; url?: string } = getParams(this);

  private readonly copy = (): void => {
    const { url } = this.params;
    if (url) void copyText(url, '复制成功!');
  };

  private readonly enter = (): void => {
    const { url } = this.params;
    if (url && /^https?:\/\//i.test(url)) openOutsideApp(url);
  };

  render(): ReactNode {
    const { name, url } = this.params;
    const blue = globals.__NAV_BAR_BG_COLOR__;
    return (
      <ScreenFrame
        screen={this}
        bar={{ title: '在线报名', barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__ }}
        style={styles.page}
      >
        <ScrollView>
          <Card style={styles.card}>
            <Text style={styles.label}>项目名：</Text>
            <Text style={styles.value}>{name}</Text>
            <Text style={styles.label}>报名网址：</Text>
            <Text selectable style={styles.value}>
              {url}
            </Text>
            <View style={styles.buttons}>
              <BarButton text="复制网址" color="#F49A22" onPress={this.copy} />
              <BarButton text="进入报名" color={blue} onPress={this.enter} />
            </View>
          </Card>
          <Text style={[styles.notice, { color: blue }]}>{NOTICE}</Text>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F5F5F5' },
  card: { gap: 8, padding: 15 },
  label: { fontSize: 15, color: 'gray' },
  value: { fontSize: 16, lineHeight: 23, color: 'black' },
  buttons: { flexDirection: 'row', gap: 15, marginTop: 10 },
  notice: { margin: 20, fontSize: 14, lineHeight: 21 },
});
