import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { AlertInputView } from '@/components/dialogs/AlertInputView';
import { SettingRow } from '@/components/form/SettingRow';
import { CachedImage } from '@/components/images/CachedImage';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { firstAdOf } from '@/services/ads/firstAdOf';
import { AdUtils } from '@/services/ads/AdUtils';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { FollowPraiseUtils } from '@/services/account/FollowPraiseUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { needUserLogin } from '@/services/account/needUserLogin';
import { ModulesUtils } from '@/services/channels/ModulesUtils';
import { NotifyTools } from '@/services/device/NotifyTools';
import { signOut } from '@/services/account/signOut';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { isIphoneX } from '@/services/device/device';
import { checkUpdate, type UpdateInfo } from '@/services/update/update';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { RouteName, ScreenProps } from '@/base/navigationTypes';

type Row = { text: string; onPress(): void };

type State = {
  /** The label of the update that was installed over the air. */
  codePushVersion: string;
  showDevMode: boolean;
  notifyEnabled: boolean;
};

const TAPS_TO_UNLOCK = 20;
const TAPS_ANNOUNCED = 5;

/** The app's settings and the pages about it. */
export default class SettingPage extends BasePage<ScreenProps, State> {
  state: State = { codePushVersion: '', showDevMode: false, notifyEnabled: false };

  private curTouchCount = 0;
  private isSigningOut = false;

  protected screenDidMount(): void {
    void HttpUtils.getCodePushVersion().then((codePushVersion) => this.setState({ codePushVersion }));
    if (!globals.__IS_ANDROID__) return;
    NotifyTools.checkNotifyEnabled().then(
      (notifyEnabled) => this.setState({ notifyEnabled }),
      () => undefined,
    );
  }

  /** Someone may have logged in meanwhile. */
  protected componentDidFocus(): void {
    this.forceUpdate();
  }

  private rows(): Row[] {
    const user = this.getUser();
    const push = (route: RouteName, data?: object) => () => this.navigateWithHorizontal(route, data);
    const aboutUs = (url: string) => () =>
      needUserLogin(this.props.navigation, push('QuanPage', { url, hideWebViewNavBar: true }));
    const when = (condition: unknown, ...rows: Row[]) => (condition ? rows : []);
    return [
      { text: '关于软件', onPress: aboutUs('/common/about.do') },
      user
        ? { text: '修改密码', onPress: push('UserChangePwdPage') }
        : { text: '意见反馈', onPress: aboutUs('/common/feedback.do') },
      { text: '字体设置', onPress: push('FontSizeSettingPage') },
      { text: '清除缓存', onPress: this.clearCaches },
      ...when(
        globals.__IS_ANDROID__,
        { text: '检测更新', onPress: this.findUpdate },
        { text: `推送通知【${this.state.notifyEnabled ? '开' : '关'}】`, onPress: this.openNotifySetting },
      ),
      { text: '推送设置', onPress: push('PushSettingsPage') },
      ...when(user, { text: '账号注销', onPress: push('AccountCancelPage') }),
      { text: '用户协议', onPress: push('QuanPage', { url: '/agreement.jsp' }) },
      {
        text: '经营证照公示',
        onPress: push('QuanPage', { url: '/record.html', showWebViewTitleBar: true }),
      },
      ...when(globals.has_develop_mode_opened, { text: '开发者模式', onPress: push('DeveloperPage') }),
    ];
  }

  private readonly clearCaches = async (): Promise<void> => {
    await this.requests.during(AdUtils.clearAdCaches());
    AlertUtils.alertWithMsg('缓存清除成功');
    // The version is shown with the consent, which is gone, too.
    this.forceUpdate();
  };

  private readonly findUpdate = async (): Promise<void> => {
    if (globals.userPrivacyAgree !== true) {
      const agree = () =>
        ModulesUtils.saveUserPrivacyConfirmData(true, () => {
          this.forceUpdate();
          void this.findUpdate();
        });
      AlertUtils.alertWithMsg('请先同意用户协议和隐私政策！', '同意', agree, '取消');
      return;
    }
    const info = await this.requests.during(
      new Promise<UpdateInfo | '' | null | undefined>((answer) =>
        FollowPraiseUtils.getUpdateInfo(answer, () => answer(undefined)),
      ),
    );
    if (info) checkUpdate(info, true);
    else if (info !== undefined) ToastUtils.show('目前是最新版本!');
  };

  private readonly openNotifySetting = (): void => {
    NotifyTools.openNotifySetting();
    this.goBack();
  };

  private readonly logout = (): void => {
    AlertUtils.alertWithMsg('确定需要退出登录吗?', '退出', this.signOut, '取消');
  };

  private readonly signOut = async (): Promise<void> => {
    if (this.isSigningOut) return;
    this.isSigningOut = true;
    await this.requests.during(signOut());
    this.goBack();
  };

  /** Twenty taps on the title ask for the code that opens developer mode. */
  private readonly countTap = (): void => {
    const counts = settings.developerCode && !globals.has_develop_mode_opened;
    if (!counts || this.state.showDevMode || this.curTouchCount >= TAPS_TO_UNLOCK) return;
    this.curTouchCount++;
    const left = TAPS_TO_UNLOCK - this.curTouchCount;
    if (left === 0) this.setState({ showDevMode: true });
    if (left < TAPS_ANNOUNCED) ToastUtils.show(`还有${left}步开启开发者模式`);
  };

  private readonly unlock = (code?: string): void => {
    if (code === settings.developerCode) globals.has_develop_mode_opened = true;
    else this.curTouchCount = 0;
    this.setState({ showDevMode: false });
  };

  render() {
    return (
      <ScreenFrame
        screen={this}
        bar={{ titleView: this.titleView() }}
        style={styles.page}
        overlay={
          <AlertInputView
            show={this.state.showDevMode}
            title="请输入密码"
            inputStyle={styles.code}
            onCancel={this.unlock}
            onSubmit={this.unlock}
          />
        }
      >
        <ScrollView>
          {this.createAdView()}
          <View style={styles.rows}>
            {this.rows().map(({ text, onPress }) => (
              <SettingRow key={text} text={text} onPress={onPress} />
            ))}
          </View>
          {this.bottomView()}
        </ScrollView>
      </ScreenFrame>
    );
  }

  private titleView() {
    return (
      <Pressable accessible={false} onPress={this.countTap}>
        <Text style={styles.title}>设置</Text>
      </Pressable>
    );
  }

  private createAdView() {
    const ad = firstAdOf('ISetAD');
    if (!ad) return null;
    const { imgUrl, linkUrl: url, showTitlebar: showWebViewTitleBar = false } = ad;
    const width = globals.__ScreenWidth__;
    const open = () => this.navigateWithHorizontal('QuanPage', { url, showWebViewTitleBar });
    return (
      <ZVTouchableOpacity accessibilityRole="imagebutton" activeOpacity={0.9} onPress={url ? open : undefined}>
        <CachedImage
          source={{ uri: imgUrl }}
          resizeMode="stretch"
          style={{ width, height: (width * 95) / 640 }}
        />
      </ZVTouchableOpacity>
    );
  }

  private bottomView() {
    return (
      <>
        {this.getUser() && (
          <ZVTouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            style={styles.logout}
            onPress={this.logout}
          >
            <Text style={styles.logoutText}>退出登录</Text>
          </ZVTouchableOpacity>
        )}
        {globals.userPrivacyAgree && this.versionView()}
        {isIphoneX() && <View style={{ height: 20 }} />}
      </>
    );
  }

  private versionView() {
    const { version = '', buildNumber = '' } = globals.__SYSTEM_INFO__ ?? {};
    const { codePushVersion } = this.state;
    const update = codePushVersion && ` code ${codePushVersion}`;
    return <Text style={styles.version}>{`v${version}(build ${buildNumber}${update})`}</Text>;
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F3F5F9' },
  title: { paddingHorizontal: 20, paddingVertical: 8, fontSize: 18, color: 'white' },
  rows: { backgroundColor: 'white' },
  logout: { margin: 20, paddingVertical: 13, alignItems: 'center', borderRadius: 8, backgroundColor: '#F43530' },
  logoutText: { fontSize: 16, color: 'white' },
  version: { marginVertical: 16, textAlign: 'center', fontSize: 13, color: '#B0B5BF' },
  code: { marginHorizontal: 10, paddingHorizontal: 8 },
});
