import type { ReactNode } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { DateField } from '@/components/dates/DateField';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';
import { callPhone } from '@/services/device/phone';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type CertificateRange, firstRange, lastEnd, startingOn } from './certificateRange';

type Params = {
  /** The product. */
  id?: number | string;
  /** The days chosen in the price history. */
  startDate?: string | null;
  endDate?: string | null;
  specifications?: string | null;
  priceType?: string | null;
};

type State = CertificateRange & { notes: string };

const LONGEST_NOTE = 30;
/** In letters. */
const NAME_WIDTH = 5.8;
const DISCLAIMER =
  '泽沃网所用价格由泽沃网采集与发布，该价格可在泽沃资讯APP查询，但由于价格的实时性与随机性，确认单所示价格仅供产业客户现货交易时用作定价参考，最终交易价格由买卖双方自行确定。泽沃网价格并不构成决策建议，客户所作出的任何决策与泽沃网无关，泽沃网保留对价格发布机制调整的权利，包括不限于：价格、发布时间、发布频次等。';

/** Orders a certificate of the prices of one product over a time. */
export default class OutPricePage extends BasePage<ScreenProps, State> {
  private readonly params: Params = getParams(this);

  state: State = { ...firstRange(this.params.startDate, this.params.endDate), notes: '' };

  private readonly exportPrices = (): void => {
    const { id: productID, specifications, priceType } = this.params;
    const { start: begin, end, notes } = this.state;
    this.requests.send<unknown>('quote/getPdfData.do', { productID, begin, end, notes }, (url) => {
      const title = [specifications, priceType, '价格单'].filter(Boolean).join('');
      if (url && typeof url === 'string') this.navigateWithHorizontal('PDFViewPage', { url, title });
    });
  };

  private createFields(): ReactNode {
    const { start, end, notes } = this.state;
    return (
      <>
        <Field name="品名规格：">
          <Text style={styles.value}>{this.params.specifications}</Text>
        </Field>
        <Field name="价格类型：">
          <Text style={styles.value}>{this.params.priceType}</Text>
        </Field>
        <Field name="开始日期：" isRequired>
          <DateField
            value={start}
            placeholder="开始时间"
            title="开始日期"
            style={styles.input}
            onChange={(date) => this.setState(startingOn(date, end))}
          />
        </Field>
        <Field name="截止日期：" isRequired>
          <DateField
            value={end}
            placeholder="结束时间"
            title="截止日期"
            min={start}
            max={lastEnd(start)}
            style={styles.input}
            onChange={(date) => this.setState({ end: date })}
          />
        </Field>
        <Field name="备注：">
          <TextInput
            style={[styles.input, styles.notes]}
            value={notes}
            placeholder="请输入备注"
            placeholderTextColor="#999999"
            maxLength={LONGEST_NOTE}
            clearButtonMode="while-editing"
            onChangeText={(text) => this.setState({ notes: text })}
          />
        </Field>
        <Field name="价格来源：">
          <Text style={styles.value}>泽沃资讯</Text>
        </Field>
      </>
    );
  }

  render(): ReactNode {
    return (
      <ScreenFrame screen={this} bar={{ title: '导出价格' }}>
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <Pressable accessible={false} style={styles.form} onPress={Keyboard.dismiss}>
            {this.createFields()}
            <Text style={styles.service}>用章服务,请联系客服专员或拨打热线电话</Text>
            <ZVTouchableOpacity
              accessibilityRole="button"
              style={styles.hotline}
              onPress={() => callPhone(settings.hotline)}
            >
              <Icon name="phone" size={16} color={globals.__NAV_BAR_BG_COLOR__} />
              <Text style={[styles.number, { color: globals.__NAV_BAR_BG_COLOR__ }]}>{settings.hotline}</Text>
            </ZVTouchableOpacity>
            <ZVTouchableOpacity
              accessibilityRole="button"
              style={[styles.submit, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
              onPress={this.exportPrices}
            >
              <Text style={styles.submitText}>导出价格</Text>
            </ZVTouchableOpacity>
            <Text style={styles.disclaimer}>声明：</Text>
            <Text style={styles.disclaimer}>{DISCLAIMER}</Text>
          </Pressable>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

type FieldProps = { name: string; isRequired?: boolean; children: ReactNode };

function Field({ name, isRequired, children }: FieldProps) {
  return (
    <View style={styles.field}>
      <Text style={[styles.name, { width: NAME_WIDTH * (16 + globals.font) }]}>
        {isRequired && <Text style={styles.required}>*</Text>}
        {name}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 15, paddingTop: 12, paddingBottom: 30 },
  field: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 16, textAlign: 'right', color: '#333333' },
  required: { fontSize: 16, color: 'red' },
  value: { flex: 1, fontSize: 16, color: '#666666' },
  input: { flex: 1, height: 36 },
  notes: {
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontSize: 14,
    color: '#333333',
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#c9c9c9',
  },
  service: { marginTop: 16, fontSize: 14, textAlign: 'center', color: '#666666' },
  hotline: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  number: { fontSize: 16 },
  submit: { height: 44, marginVertical: 12, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  submitText: { fontSize: 16, color: 'white' },
  disclaimer: { fontSize: 12, lineHeight: 18, color: '#666666' },
});
