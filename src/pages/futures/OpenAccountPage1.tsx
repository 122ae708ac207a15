/*
 * Lists futures companies and takes the user on to one of them, by a booking or by the company's
 * web page. A tap on a card just marks it, the button within the card marks and consults at once,
 * and the button at the bottom consults the marked one. Both buttons end in consult, which decides
 * by the company's own fields which way to go.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { QueryList } from '@/components/list/QueryList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { TitleBadge } from '@/components/text/TitleBadge';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { needUserLogin } from '@/services/account/needUserLogin';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isIphoneX } from '@/services/device/device';
import type { ScreenProps } from '@/base/navigationTypes';

import { BOOKED_IN_APP, type FuturesCompany } from './account';

/** Brokers, each with the way to an account there. */
export default class OpenAccountPage1 extends BasePage<ScreenProps, { data: FuturesCompany | null }> {
  /**
   * Holds the company itself and not its id, since consult also needs clickEvent and webUrl. The
   * cast is there for the type: from a bare null TypeScript would infer that data can be nothing
   * else.
   */
  state = { data: null as FuturesCompany | null };

  /**
   * The order of the cases matters. Having no company comes first, as the other cases read its
   * fields; booking comes before the web page, so a company with both is booked. Number() makes a
   * clickEvent of 2 and one of '2' compare alike.
   */
  private readonly consult = (company: FuturesCompany | null): void => {
    if (!company) {
      AlertUtils.alertWithMsg('请选择期货公司');
    } else if (Number(company.clickEvent) === BOOKED_IN_APP) {
      // The broker calls back, and so must know whom.
      needUserLogin(this.props.navigation, () => this.book(company));
    } else if (company.webUrl) {
      const { webUrl: url } = company;
      this.navigateWithHorizontal('QuanPage', { url, hideWebViewNavBar: true, showWebViewTitleBar: true });
    }
  };

  /**
   * Runs from the callback of needUserLogin. The user is read here and not in consult, so that
   * somebody who has logged in on the way is found.
   */
  private book({ id }: FuturesCompany): void {
    // The field sms is filled with the username; without a user it goes out empty.
    const sms = this.getUser()?.username ?? '';
    // The message of success is fixed and takes nothing from the reply.
    this.requests.send('futures/futuresAccount2.do', { id, sms }, () => ToastUtils.show('预约成功'), {
      hidesLostConnection: true,
      // A failure shows the text it brings.
      failed: (error) => ToastUtils.show(error),
    });
  }

  render(): ReactNode {
    // Cards are matched with the chosen company by id, not by object, so the mark holds even if
    // the list is built anew from another reply. Before the first choice chosen?.id is undefined,
    // which no real id equals.
    const { data: chosen } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: '期货开户' }} loadingText="预约中" style={styles.page}>
        <QueryList<FuturesCompany>
          action="futures/getCompanies.do"
          isWhole
          pagination={false}
          refreshable={false}
          separatorView={() => null}
          renderItem={(company) => (
            <CompanyCard
              company={company}
              isChosen={company.id === chosen?.id}
              onPress={() => this.setState({ data: company })}
              onConsult={() => {
                this.setState({ data: company });
                // The company is passed directly because setState does not change this.state at
                // once. Read from state here, it would be the one chosen before, or null on the
                // first tap.
                this.consult(company);
              }}
            />
          )}
        />
        <View style={[styles.bar, isIphoneX() && styles.raised]}>
          <ZVTouchableOpacity accessibilityRole="button" onPress={() => this.consult(chosen)}>
            <LinearGradient colors={['#47B0FF', '#2278FF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.button}>
              <Text style={styles.buttonText}>立即咨询开通期货账户</Text>
            </LinearGradient>
          </ZVTouchableOpacity>
        </View>
      </ScreenFrame>
    );
  }
}

/**
 * The card keeps no state of its own: whether it is chosen comes from the page, and both taps go
 * back there.
 */
type CardProps = { company: FuturesCompany; isChosen: boolean; onPress(): void; onConsult(): void };

/**
 * Within the company object there is a field that is called company too. The pattern takes out
 * that field, so in this function the word means the printed text and not the object. The
 * consulting button lies inside the touchable card; in React Native the innermost touchable takes
 * the press, which is why onConsult has to mark the company itself.
 */
function CompanyCard({ company: { company, introduction, iconUrl }, isChosen, onPress, onConsult }: CardProps) {
  return (
    <ZVTouchableOpacity
      testID="futures-company"
      aria-selected={isChosen}
      activeOpacity={0.8}
      style={[styles.card, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <CachedImage source={{ uri: iconUrl ?? '' }} style={styles.logo} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {company}
          </Text>
          <TitleBadge text="优选" color="#FD8548" />
        </View>
        <Text lines={1} style={styles.introduction}>
          {introduction}
        </Text>
      </View>
      <ZVTouchableOpacity accessibilityRole="button" style={styles.consult} onPress={onConsult}>
        <Text style={styles.consultText}>期货咨询</Text>
      </ZVTouchableOpacity>
    </ZVTouchableOpacity>
  );
}

/**
 * An unmarked card has a border of 2 as well, in the colour of its ground. Marking changes the
 * colour alone, so the content does not shift.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  // The button has a row of its own when large text needs the width.
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    marginTop: 10,
    marginHorizontal: 10,
    padding: 10,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: colors.surface,
    backgroundColor: colors.surface,
  },
  chosen: { borderColor: colors.accent },
  logo: { width: 60, height: 60, borderRadius: 6 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 150, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
  introduction: { fontSize: 14, color: colors.softText },
  consult: { flexShrink: 1, marginLeft: 'auto', paddingHorizontal: 10, paddingVertical: 6, borderRadius: 20, backgroundColor: colors.accentGround },
  consultText: { fontSize: 13, color: colors.accent },
  bar: {
    minHeight: 60,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.surface,
  },
  raised: { paddingBottom: 20 },
  button: { minHeight: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, color: colors.onAccent },
});
