import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';

import logo from '@imgs/app/logo.png';
import sadChosen from '@imgs/bumanyi1.png';
import sad from '@imgs/bumanyi2.png';
import happy from '@imgs/manyi1.png';
import happyChosen from '@imgs/manyi2.png';
import nothingToRate from '@imgs/noAppraise.png';
import specialist from '@imgs/serveguy.png';
import { CountedTextBox } from '@/components/form/CountedTextBox';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { isIphoneX } from '@/services/device/device';
import type { ScreenProps } from '@/base/navigationTypes';

import { StarRow } from './components/StarRow';

const RATINGS = {
  contentAssess: '栏目内容价值',
  operateAssess: '软件操作体验',
  serviceAssess: '服务态度',
  majorAssess: '产品专业性',
} as const;

type Rating = keyof typeof RATINGS;

/** What is sent; nothing is required. */
export type Evaluation = Record<Rating, number | null> & { satisfied?: boolean; propose: string };

type State = Record<Rating, number | null> & {
  satisfied?: boolean;
  text: string;
  canAppraise: boolean;
};

const LONGEST_TEXT = 300;
const ALL_STARS = 5;

/** Lets members rate the app and their customer-service specialist. */
export default class AppraisePage extends BasePage<ScreenProps, State> {
  state: State = {
    contentAssess: null,
    operateAssess: null,
    serviceAssess: null,
    majorAssess: null,
    text: '',
    canAppraise: true,
  };

  protected screenDidMount(): void {
    // When this fails, the server decides on the evaluation itself.
    this.requests.send<{ isEvaluate?: boolean } | null>(
      'index/giveService.do',
      {},
      (reply) => this.setState({ canAppraise: Boolean(reply?.isEvaluate) }),
      { hidesLostConnection: true },
    );
  }

  /** The verdict on the app sets the stars of the app, which can be changed afterwards. */
  private judge(satisfied: boolean): void {
    const stars = satisfied ? ALL_STARS : null;
    this.setState({ satisfied, contentAssess: stars, operateAssess: stars });
  }

  private readonly submit = (): void => {
    const { text: propose, canAppraise: _canAppraise, ...choices } = this.state;
    const evaluation: Evaluation = { ...choices, propose };
    this.requests.submit('corp/corpAssess.do', evaluation, () =>
      AlertUtils.alertWithMsg('您的评价已提交!', '确定', () => this.goBack()),
    );
  };

  render() {
    return (
      <ScreenFrame screen={this} bar={{ title: '服务评价' }} style={styles.page}>
        {this.state.canAppraise ? this.createForm() : <NothingToRate />}
      </ScreenFrame>
    );
  }

  private createForm() {
    const { satisfied, text } = this.state;
    return (
      <>
        <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <View style={styles.card}>
            <Text style={styles.question}>这段时间您对软件的印象如何？</Text>
            <Subject picture={logo} name="泽沃资讯软件" />
            <View style={styles.verdicts}>
              <Verdict
                text="不满意"
                picture={satisfied === false ? sadChosen : sad}
                chosen={satisfied === false}
                onPress={() => this.judge(false)}
              />
              <Verdict
                text="满意"
                picture={satisfied ? happyChosen : happy}
                chosen={satisfied === true}
                onPress={() => this.judge(true)}
              />
            </View>
            {this.createStars('contentAssess')}
            {this.createStars('operateAssess')}
            <CountedTextBox
              placeholder="提出您的建议(非必填)"
              maxLength={LONGEST_TEXT}
              value={text}
              onChangeText={(next) => this.setState({ text: next })}
            />
          </View>
          <View style={styles.card}>
            <Text style={styles.question}>这段时间您对服务专员的服务满意吗？</Text>
            <Subject picture={specialist} name={this.getUser()?.name ?? ''} note="(服务专员)" />
            {this.createStars('serviceAssess')}
            {this.createStars('majorAssess')}
          </View>
          <Text style={styles.thanks}>我们很期待您的反馈！</Text>
        </ScrollView>
        <View style={[styles.bar, isIphoneX() && { paddingBottom: 30 }]}>
          <ZVTouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            style={styles.submit}
            onPress={this.submit}
          >
            <Text style={styles.submitText}>提交评价</Text>
          </ZVTouchableOpacity>
        </View>
      </>
    );
  }

  private createStars(rating: Rating) {
    return (
      <StarRow
        label={RATINGS[rating]}
        stars={this.state[rating]}
        onChange={(stars) => this.setState({ [rating]: stars } as Pick<State, Rating>)}
      />
    );
  }
}

function Subject({ picture, name, note }: { picture: ImageSourcePropType; name: string; note?: string }) {
  return (
    <View style={styles.subject}>
      <Image source={picture} style={styles.portrait} />
      <Text style={styles.name}>{name}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

type VerdictProps = { text: string; picture: ImageSourcePropType; chosen: boolean; onPress(): void };

function Verdict({ text, picture, chosen, onPress }: VerdictProps) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="radio"
      aria-checked={chosen}
      activeOpacity={0.8}
      style={[styles.verdict, chosen && styles.chosen]}
      onPress={onPress}
    >
      <Image source={picture} style={styles.face} />
      <Text style={styles.name}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

function NothingToRate() {
  return (
    <View style={styles.nothing}>
      <Image source={nothingToRate} style={styles.nothingPicture} />
      <Text style={styles.note}>暂无可评价的订单哦！</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F3F5F9' },
  card: { margin: 12, marginBottom: 0, padding: 16, borderRadius: 10, backgroundColor: 'white' },
  question: { fontSize: 16, fontWeight: '600', color: '#202020' },
  subject: { flexDirection: 'row', alignItems: 'center', marginTop: 14 },
  portrait: { width: 40, height: 40, marginRight: 10, borderRadius: 8 },
  name: { fontSize: 15, color: '#333333' },
  note: { marginLeft: 4, fontSize: 14, color: 'gray' },
  verdicts: { flexDirection: 'row', gap: 12, marginTop: 14 },
  verdict: {
    flex: 1,
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#E4E7ED',
    borderRadius: 23,
  },
  chosen: { borderColor: '#F5A623', backgroundColor: '#FFF8EA' },
  face: { width: 26, height: 26, marginRight: 8 },
  thanks: { marginVertical: 20, textAlign: 'center', fontSize: 13, color: 'gray' },
  bar: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: 'white' },
  submit: { minHeight: 46, alignItems: 'center', justifyContent: 'center', borderRadius: 23, backgroundColor: '#3675FC' },
  submitText: { fontSize: 16, fontWeight: '600', color: 'white' },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  nothingPicture: { width: 220, height: 190 },
});
