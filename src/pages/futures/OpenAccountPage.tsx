/*
 * Loads a questionnaire that carries the user's name and phone, lets the user pick one answer and
 * one product, and sends both. Nothing but the frame is shown until the questionnaire has come.
 * The two choices stand beside it in state until submit reads them. Submitting goes through a
 * check, a question and the request, and the page closes once the server's message has been
 * confirmed.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { RadioMark } from '@/components/icons/RadioMark';
import { LineView } from '@/components/lines/LineView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { setFutureStatusBarShow } from '@/services/device/device';
import { listOf } from '@/services/http/paging';
import type { ScreenProps } from '@/base/navigationTypes';

import type { Questionnaire } from './account';

/**
 * An answer is kept by its id, not by its place in the list, and a product by its text, since
 * these are what submit sends.
 */
type State = { data: Questionnaire | null; /** The chosen answer and product. */ attrID: number; record: string };

/**
 * Means that no answer is chosen. It is compared as a value, so an answer with the id 0 still
 * counts as one.
 */
const NONE = -1;

/** What a broker wants to know of those who ask for an account. */
export default class OpenAccountPage extends BasePage<ScreenProps, State> {
  state: State = { data: null, attrID: NONE, record: '' };

  protected screenDidMount(): void {
    this.load();
  }

  /** The questions name the user. */
  protected userDidChange(shown: () => void): void {
    // The callback travels on to setState, which runs it after the new questionnaire has been
    // drawn. Called right here, it would come while the old one is still on the screen.
    this.load(shown);
  }

  private load(shown?: () => void): void {
    // The test for truth has to be there because typeof null is 'object' as well. A bare text
    // fails the second test; let through, it would be drawn as a questionnaire without name or
    // choices.
    this.requests.load<Questionnaire>('futures/getCorpFuture.do', null, (data) => this.setState({ data }, shown), {
      accepts: (data) => Boolean(data) && typeof data === 'object',
    });
  }

  /**
   * The other futures pages do this in showStatusBar. This one has a white bar of its own and sets
   * the futures style on leaving, for the pages it goes back to.
   */
  protected screenWillUnmount(): void {
    setFutureStatusBarShow();
  }

  private readonly submit = (): void => {
    const { attrID, record } = this.state;
    // Both choices are needed; with one missing the user is told so and no request goes out.
    if (attrID === NONE || !record) {
      AlertUtils.alertWithMsg('请将信息填写完整后提交！');
      return;
    }
    // Closes over the two values checked above, so what is sent is what has passed the check.
    // Leaving waits for the tap on the server's message, as the user could not read it otherwise.
    const send = () =>
      this.requests.send<string>('futures/saveFutureAttr.do', { attrID, record }, (text) =>
        AlertUtils.alertWithMsg(text, '确定', () => this.goBack()),
      );
    // The second button does more than close the question: it leaves the page without sending
    // anything.
    AlertUtils.alertWithMsg('请确认是否提交期货信息？', '确定', send, '我再想想', () => this.goBack());
  };

  render(): ReactNode {
    const { data } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '期货开户', barBGColor: 'white', showBarBorderBottomLine: true }}>
        {data && <ScrollView contentContainerStyle={styles.content}>{this.renderQuestions(data)}</ScrollView>}
      </ScreenFrame>
    );
  }

  /**
   * Gets the questionnaire from render, which has ruled out null. A tap sets one of the two
   * choices, and setState keeps the other. Product texts serve as React keys and mark the chosen
   * one, so they have to differ from one another. The colours of the answers alternate by place: 0
   * has the accent, 1 the alert colour, 2 the accent again.
   */
  private renderQuestions({ name, sms, listAttr, list }: Questionnaire): ReactNode {
    const { attrID, record } = this.state;
    return (
      <>
        <View style={styles.band}>
          <Fact icon="report" text="开户信息详情：" />
        </View>
        <Fact icon="person" text={`姓名：${name ?? ''}`} />
        <Fact icon="phone" text={`电话：${sms ?? ''}`} />
        <LineView />
        <Text style={styles.question}>是否有期货经验：</Text>
        <View style={styles.choices}>
          {listOf<{ id: number; attributeName: string }>(listAttr).map(({ id, attributeName }, index) => (
            <ZVTouchableOpacity
              key={id}
              role="radio"
              aria-checked={id === attrID}
              style={styles.answer}
              onPress={() => this.setState({ attrID: id })}
            >
              <RadioMark on={id === attrID} color="#F11200" />
              <Text style={{ color: index % 2 ? colors.alert : colors.accent }}>{attributeName}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
        <LineView />
        <Text style={styles.question}>您关注的期货品种：</Text>
        <View style={styles.choices}>
          {listOf<string>(list).map((product) => (
            <ZVTouchableOpacity
              key={product}
              role="radio"
              aria-checked={product === record}
              style={[styles.product, product === record && styles.chosen]}
              onPress={() => this.setState({ record: product })}
            >
              <Text style={{ color: product === record ? colors.onAccent : colors.accent }}>{product}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.submit} onPress={this.submit}>
          <Text style={styles.submitText}>提交</Text>
        </ZVTouchableOpacity>
      </>
    );
  }
}

/**
 * Serves the heading in the band as well as the name and the phone, so a change of its spacing
 * moves all three lines.
 */
const Fact = ({ icon, text }: { icon: GlyphName; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={18} color={colors.accent} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  band: { backgroundColor: colors.page },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, paddingVertical: 12 },
  text: { flex: 1, fontSize: 16, color: colors.text },
  question: { paddingHorizontal: 15, paddingTop: 15, fontSize: 16, color: colors.text },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 15 },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  product: { paddingHorizontal: 14, paddingVertical: 7, borderRadius: 16, borderWidth: 1, borderColor: colors.accent },
  chosen: { backgroundColor: colors.accent },
  submit: {
    minHeight: 44,
    marginTop: 15,
    marginHorizontal: 30,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accent,
  },
  submitText: { fontSize: 16, color: colors.onAccent },
});
