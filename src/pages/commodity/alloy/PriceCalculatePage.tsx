import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { tellConnectionLost } from '@/services/http/connectionLost';
import { listOf } from '@/services/http/paging';
import { withNote } from '@/services/values/texts';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { type AlloyElement, alloyList, type Contents, isEmpty, isKnown, isTooMuch, soundContent } from './alloyContents';
import { ContentField, EmptyFields } from './ContentField';

/** What the lot is worth in yuan per ton. */
export type AlloyEstimate = {
  /** In solid pieces. */
  material?: number | string | null;
  /** As turnings. */
  shavings?: number | string | null;
};

type State = { elements: AlloyElement[]; contents: Contents; result: AlloyEstimate | null };

const NOTE =
  '计算机说明：本测算价格仅供参考，实际成交价会因为料型的需求情况有所偏差，参考价值并不等于实际货物价格，由于碳含量不同的问题，本计算器没有测算碳的含量超标，故低碳料型实际成交价格会在我们计算器价格基础上有所加价，而生铁、高碳料型实际成交价格会在我们计算器价格基础上会有所降价。高温合金、高速钢、不锈钢或H13等料型刨花与块料价差可能大于我们测算的价格，例如H13因刨花含炭过高，刨花和块料价差会在500-1000。';

const UNKNOWN = '--';

/** Estimates what alloy scrap is worth from the elements in it. */
export default class PriceCalculatePage extends BasePage<ScreenProps, State> {
  state: State = { elements: [], contents: {}, result: null };

  protected screenDidMount(): void {
    const elementsOf = (reply: unknown) => listOf<AlloyElement>(reply).filter(isKnown);
    this.requests.load(
      'index/alloyPriceClacNav.do',
      {},
      (reply) => this.setState({ elements: elementsOf(reply) }),
      { accepts: (reply) => elementsOf(reply).length > 0 },
    );
  }

  private setContent(pid: number, text: string, then?: () => void): void {
    this.setState(({ contents }) => ({ contents: { ...contents, [pid]: soundContent(text) } }), then);
  }

  private readonly type = (pid: number, text: string): void =>
    this.setContent(pid, text, () => {
      if (isTooMuch(this.state.contents)) {
        AlertUtils.alertWithMsg('总数不能大于100%！', '确定', () => this.setContent(pid, ''));
      }
    });

  private readonly calculate = (): void => {
    const { contents, elements } = this.state;
    if (isEmpty(contents)) {
      AlertUtils.alertWithMsg('请填写含量');
      return;
    }
    this.requests.load<AlloyEstimate>(
      'index/alloyPriceClac.do',
      { alloyList: JSON.stringify(alloyList(contents, elements)) },
      (result) => this.setState({ result }),
      {
        accepts: (reply) => (reply?.material ?? reply?.shavings) != null,
        keepsContent: true,
        failed: tellConnectionLost,
      },
    );
  };

  private readonly startAnew = (): void => this.setState({ contents: {}, result: null });

  private createResult({ material, shavings }: AlloyEstimate): ReactNode {
    return (
      <View testID="estimate" style={[styles.block, styles.result]}>
        <View style={styles.head}>
          <Text style={styles.strong}>测算结果</Text>
          <Text style={styles.strong}>元/吨</Text>
        </View>
        <Text style={styles.strong}>{`块料：${material ?? UNKNOWN}`}</Text>
        <Text style={styles.strong}>{`刨花：${shavings ?? UNKNOWN}`}</Text>
      </View>
    );
  }

  render(): ReactNode {
    const { elements, contents, result } = this.state;
    return (
      <ScreenFrame screen={this} style={styles.page} bar={{ title: '价格测算', showBarBorderBottomLine: true }}>
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <View style={styles.block}>
            {elements.length === 0 && <EmptyFields />}
            {elements.map((element, index) => (
              <ContentField
                key={element.pid}
                label={withNote(element.name, element.symbol)}
                value={contents[element.pid]}
                editable={!result}
                isLast={index === elements.length - 1}
                onChange={(text) => this.type(element.pid, text)}
              />
            ))}
          </View>
          {result && this.createResult(result)}
          <ZVTouchableOpacity
            accessibilityRole="button"
            style={[styles.button, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
            onPress={result ? this.startAnew : this.calculate}
          >
            <Text style={styles.buttonText}>{result ? '重新测算' : '测算价格'}</Text>
          </ZVTouchableOpacity>
          <View style={styles.notes}>
            <Text style={styles.notesTitle}>价格测算说明</Text>
            <Text style={styles.note}>{NOTE}</Text>
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const GROUND = '#EFEFEF';

const styles = StyleSheet.create({
  page: { backgroundColor: GROUND },
  block: { marginTop: 10, paddingHorizontal: 20, paddingTop: 15, paddingBottom: 5, backgroundColor: 'white' },
  result: { marginTop: 20, paddingBottom: 15, gap: 10 },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: GROUND,
  },
  strong: { fontSize: 18, fontWeight: 'bold', color: 'black' },
  button: { height: 50, marginTop: 50, marginHorizontal: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 18, fontWeight: 'bold', color: 'white' },
  notes: { padding: 20, gap: 8 },
  notesTitle: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  note: { fontSize: 14, lineHeight: 20, color: '#969696' },
});
