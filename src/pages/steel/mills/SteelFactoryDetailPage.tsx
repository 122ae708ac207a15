import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { LineView } from '@/components/lines/LineView';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { ShareButton } from '@/components/share/ShareButton';
import { NoDataOrErrorView } from '@/components/status/NoDataOrErrorView';
import { PriceTableView } from '@/components/table/PriceTableView';
import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';
import { callPhone } from '@/services/device/phone';

import type { FactoryContact } from './mill';
import { MillPage, type MillState } from './MillPage';

/** The plain page of a mill: its hot lines and its prices. */
export default class SteelFactoryDetailPage extends MillPage {
  state: MillState = { mill: null };

  private createContent(): ReactNode {
    const { topText, listFactoryName, remark } = this.state.mill ?? {};
    return (
      <ScrollView>
        {this.createCard({ logoSize: 80 })}
        <LineView height={8} color="#F4F4F4" />
        {listOf<FactoryContact>(listFactoryName).map(({ name, linkName, corpSms }, index) => (
          <View key={index} style={styles.line}>
            <Text style={styles.text}>{`销售热线：${name ?? ''} ${linkName ?? ''}`}</Text>
            <CallButton number={corpSms} />
          </View>
        ))}
        {topText?.text ? (
          <View style={styles.line}>
            <Text style={styles.text}>{topText.text}</Text>
          </View>
        ) : null}
        <View style={styles.line}>
          <Text style={styles.text}>
            执行时间：<Text style={styles.red}>{topText?.dateTime}</Text>
          </Text>
          {!listFactoryName && <CallButton number={topText?.sms} />}
        </View>
        {this.createNamedTable() ?? <PriceTableView data={this.prices} tableItemClick={this.openPrice} />}
        {remark ? <Text style={styles.remark}>{remark}</Text> : null}
      </ScrollView>
    );
  }

  render(): ReactNode {
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: this.title,
          barBGColor: 'white',
          showBarBorderBottomLine: true,
          rightItemView: <ShareButton color="grey" onPress={this.share} />,
        }}
      >
        {this.params.id ? this.createContent() : <NoDataOrErrorView isVisible text="没有找到该钢厂" />}
      </ScreenFrame>
    );
  }
}

function CallButton({ number }: { number?: string | number | null }) {
  return (
    <IconButton
      label="拨打电话"
      name="phone"
      size={16}
      color="white"
      hitSlop={8}
      style={styles.call}
      onPress={() => callPhone(number)}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: 44,
    paddingHorizontal: 10,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  text: { flex: 1, fontSize: 15, color: '#454545' },
  red: { color: 'red' },
  call: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center', backgroundColor: '#3F7BE4' },
  remark: { padding: 10, fontSize: 14, lineHeight: 22, color: '#454545' },
});
