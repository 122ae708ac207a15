import { Image, ScrollView, StyleSheet, View } from 'react-native';

import discount from '@imgs/discount.png';
import { CategoryGridView } from '@/components/grid/CategoryGridView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { openLoginPage } from '@/services/http/loginPage';
import { needUserLogin } from '@/services/account/needUserLogin';
import { storage } from '@/services/storage/storage';
import { isAppleAuditorOrNobody, isReviewerOrNobody } from '@/services/account/account';
import { callSpecialist } from '@/services/device/phone';
import { settings } from '@/settings';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals, type UserRecord } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { UserHeader } from './components/UserHeader';
import { myAssets, myServices, type PersonalEntry, received } from './personalEntries';

type State = {
  user: UserRecord | null;
  /** Visitors and app-store reviewers are offered nothing for sale. */
  isAppleAuditorOrNobody: boolean;
  userAvatar: string | null;
  allWidth: number;
};

/** The last tab: the user, and the way to everything that is theirs. */
export default class MyPage extends BasePage<ScreenProps, State> {
  state: State = {
    user: this.getUser(),
    isAppleAuditorOrNobody: isReviewerOrNobody(this.getUser()),
    userAvatar: null,
    allWidth: globals.__ScreenWidth__,
  };

  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.setState({ allWidth: globals.__ScreenWidth__ })));
  }

  protected userDidChange(shown: () => void): void {
    this.refresh();
    shown();
  }

  protected componentDidFocus(): void {
    this.refresh();
  }

  protected logsPageView(): boolean {
    return false;
  }

  private readonly refresh = (): void => {
    this.loadUser();
    void this.loadZelvoAvatar();
  };

  private loadUser(): void {
    const show = (sellsNothing: boolean) => (user?: UserRecord | null) =>
      this.setState({ user: user ?? null, isAppleAuditorOrNobody: sellsNothing });
    const user = this.getUser();
    // On a slow line a browser has its database only later.
    show(isReviewerOrNobody(user))(user);
    void isAppleAuditorOrNobody(show(true), show(false));
  }

  private async loadZelvoAvatar(): Promise<void> {
    const sign = await storage.load<{ avatar?: string }>({ key: 'zelvoSign' }).catch(() => null);
    this.setState({ userAvatar: sign?.avatar || null });
  }

  private readonly _pressRow = (entry: PersonalEntry): void =>
    needUserLogin(this.props.navigation, () => entry.open(this), !entry.isPublic);

  render() {
    const { user, isAppleAuditorOrNobody: sellsNothing, userAvatar, allWidth } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ backButtonShow: false }} style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <UserHeader
            user={user}
            avatar={userAvatar}
            onLogin={() => openLoginPage(this.props.navigation)}
            onSettings={() => this.navigateWithHorizontal('SettingPage')}
          />
          <View style={styles.cards}>
            {!sellsNothing && (
              <MembershipBanner
                width={allWidth - 50}
                onPress={() => this.navigateWithHorizontal('MemberUserPage')}
              />
            )}
            <EntryGrid entries={received} column={4} onPress={this._pressRow} />
            <ForecastBand onPress={() => this.navigateWithHorizontal('PriceForcastDetailPage')} />
            <EntryGrid
              title="我的资产"
              entries={myAssets.filter((entry) => !(sellsNothing && entry.isForCustomers))}
              column={4}
              onPress={this._pressRow}
            />
            <EntryGrid title="我的服务" entries={myServices} column={3} onPress={this._pressRow} />
            <SpecialistRow user={user} />
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

function MembershipBanner({ width, onPress }: { width: number; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.9} style={styles.banner} onPress={onPress}>
      <Image source={discount} style={{ width, height: (width * 182) / 1372 }} />
      <View style={styles.pill}>
        <Text fixedSize style={styles.pillText}>
          点击进入
        </Text>
      </View>
    </ZVTouchableOpacity>
  );
}

type GridProps = {
  title?: string;
  entries: readonly PersonalEntry[];
  column: number;
  onPress(entry: PersonalEntry): void;
};

function EntryGrid({ title, entries, column, onPress }: GridProps) {
  return (
    <View style={styles.card}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <CategoryGridView data={entries} column={column} cateItemClick={onPress} />
    </View>
  );
}

function ForecastBand({ onPress }: { onPress(): void }) {
  return (
    <View style={[styles.card, styles.row]}>
      <View style={styles.fill}>
        <Text style={styles.name}>价格预测系统</Text>
        <Text style={styles.hint}>预测未来价格走势，把握市场先机！</Text>
      </View>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.button} onPress={onPress}>
        <Text style={styles.buttonText}>查看详情</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

function SpecialistRow({ user }: { user: UserRecord | null }) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      style={[styles.card, styles.row]}
      onPress={callSpecialist}
    >
      <Text style={[styles.fill, styles.specialist]}>我的客服专员</Text>
      <Text style={styles.phone}>
        {user ? `${user.name ?? ''}  ${user.tel ?? ''}` : `  ${settings.hotline}`}
      </Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F3F5F9' },
  cards: { marginTop: -44, paddingHorizontal: 15, paddingBottom: 15, gap: 10 },
  card: { paddingHorizontal: 10, borderRadius: 10, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 14 },
  fill: { flex: 1 },
  title: { marginTop: 14, marginLeft: 8, fontSize: 16, fontWeight: '600', color: '#202020' },
  banner: { alignSelf: 'center', justifyContent: 'center' },
  pill: {
    position: 'absolute',
    right: 14,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: '#F3D08A',
  },
  pillText: { fontSize: 12, color: '#5C3D00' },
  name: { fontSize: 16, fontWeight: 'bold', color: '#202020' },
  hint: { marginTop: 4, fontSize: 12, color: '#8A8F99' },
  button: { marginLeft: 8, paddingHorizontal: 14, paddingVertical: 7, borderRadius: 16, backgroundColor: '#3675FC' },
  buttonText: { fontSize: 13, color: 'white' },
  specialist: { fontSize: 15, color: '#404040' },
  phone: { fontSize: 14, color: '#3675FC' },
});
