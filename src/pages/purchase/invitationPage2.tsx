/*
 * Shows the campaign as one scrolling page, from the banner and the reward ladder down to the
 * friends and the rules. The base class loads the reply; render reads list, subCount and tip from
 * it, while share reads corpID from the same state at the moment of the press. As a reply may be
 * absent or partial, each of these fields has its own fallback, and the page can be drawn before
 * anything has loaded. Sharing goes out to WeChat and changes no state here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import banner from '@imgs/bg_invite.png';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { UMengShare } from '@/native/otherApps/UMengShare';
import { listOf } from '@/services/http/paging';
import { settings } from '@/settings';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { FansReply, InviteRewardTip } from './invitation/friends';
import { FriendTable } from './invitation/FriendTable';
import { GOLD, GoldHeading } from './invitation/GoldHeading';
import { InvitationScreen } from './invitation/InvitationScreen';
import { RewardLadder } from './invitation/RewardLadder';
import { RewardTicker } from './invitation/RewardTicker';
import { WhiteTitleBar } from './invitation/WhiteTitleBar';

/**
 * Each text is also its own key, so no two rules may be identical.
 */
const RULES = [
  '1.在45天内没有登录泽沃资讯小程序和泽沃资讯软件才被视为回归用户.',
  '2.该用户必须通过扫描您分享的链接注册或回归才能生效.',
  '3.每通过您的分享邀请过来的用户订阅泽沃任意会员，您皆可获得30天泽沃小程序会员，上不封顶，满10人既可获得泽沃小程序一年的会员.',
];
/**
 * The tint is nearly transparent, so the dark panel behind the table shows through the tinted
 * rows.
 */
const TABLE_LOOK = { head: GOLD, text: 'white', size: 14, tint: 'rgba( 209,182,12, 0.12 )' };

/** The campaign that rewards users for the friends they bring. */
export default class InvitationPage2 extends InvitationScreen<FansReply> {
  constructor(props: ScreenProps) {
    super(props, 'applets/favoriteFans.do');
  }

  private readonly share = (): void => {
    // The reply's corpID goes before the logged-in user's. ?? passes over null and undefined
    // alone, so an id of 0 would be kept; with neither present, the path ends right after
    // "corpId=".
    const inviter = this.state.reply.corpID ?? this.getUser()?.corpID ?? '';
    // The last argument is the mini program's page path, which carries the inviter's id. A share
    // that rejects is dropped by the catch: no unhandled rejection arises, and this page shows no
    // message.
    UMengShare.shareWithTitleAndPlatformType(
      'WEIXIN',
      '好友赠送您30天泽沃资讯会员，点击卡片立即领取',
      '',
      `${settings.dataHost}/data/news/share.do`,
      settings.invitationCard,
      settings.wxMiniProgram,
      `/packageA/pages/invite/index?corpId=${inviter}`,
    ).catch(() => undefined);
  };

  render(): ReactNode {
    const { list, subCount } = this.state.reply;
    // A tip needs a non-empty sms and a time other than 0 or '': { sms: 'A', time: 30 } stays, {
    // sms: '', time: 30 } goes. If none is left, the ticker isn't drawn, so its carousel always
    // gets at least one row.
    const tips = listOf<InviteRewardTip>(this.state.reply.tip).filter(({ sms, time }) => sms && time);
    const width = globals.__ScreenWidth__;
    // The banner keeps its proportions of 750 to 294: a width of 375 gives a height of 147. The
    // fallback of 0 for subCount matters, since progressOf takes undefined for a full bar of 317
    // points, whereas 0 fills 10.
    return (
      <ScreenFrame
        screen={this}
        style={styles.page}
        bar={<WhiteTitleBar title="邀请活动" navigation={this.props.navigation} />}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <Image source={banner} style={{ width, height: (width * 294) / 750 }} />
          <View style={styles.card}>
            <GoldHeading text="邀请好友订阅，你得会员时长" color="white" />
            <RewardLadder subCount={subCount ?? 0} />
            <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.share} onPress={this.share}>
              <LinearGradient colors={['#FBE7B2', '#DDA84A']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.pill}>
                <Text style={styles.shareText}>分享邀请好友</Text>
              </LinearGradient>
            </ZVTouchableOpacity>
          </View>
          {tips.length > 0 && <RewardTicker tips={tips} />}
          <View style={styles.friends}>
            <GoldHeading text="好友列表" />
            <FriendTable
              friends={listOf(list)}
              look={TABLE_LOOK}
              hint="点击按钮开始邀请"
              hintSize={14}
              hintTop={80}
              style={styles.table}
            />
          </View>
          <View style={styles.rules}>
            <Text style={styles.rulesHead}>活动规则</Text>
            {RULES.map((rule) => (
              <Text key={rule} style={styles.rule}>
                {rule}
              </Text>
            ))}
          </View>
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * The card's negative margin pulls it 10 points up over the banner. The table needs its fixed 300
 * points because it lies inside a scrolling page, which sets no limit of its own to the table's
 * height.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: 'black' },
  content: { paddingBottom: 30 },
  card: { marginTop: -10, marginHorizontal: 10, paddingBottom: 18, borderRadius: 10, backgroundColor: '#4A517E' },
  share: { marginTop: 18, marginHorizontal: 10 },
  pill: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  shareText: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  friends: { marginTop: 15, marginHorizontal: 10, borderRadius: 10, backgroundColor: '#242848' },
  table: { height: 300 },
  rules: { margin: 20, gap: 8 },
  rulesHead: { fontSize: 16, fontWeight: 'bold', color: GOLD },
  rule: { fontSize: 12, lineHeight: 20, color: GOLD },
});
