/*
 * Shows how many invited friends have each status, the friends themselves, and a button that leads
 * to the sharing screen. The base class loads the reply of the action named in the constructor,
 * and its state drives render. Until it arrives both list and data are undefined, and the same
 * layout is drawn without them. The counts come from their own field and are not derived from the
 * list.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isIphoneX } from '@/services/device/device';
import { listOf } from '@/services/http/paging';
import type { ScreenProps } from '@/base/navigationTypes';

import type { InviterReply } from './invitation/friends';
import { FriendTable } from './invitation/FriendTable';
import { InvitationScreen } from './invitation/InvitationScreen';
import { PictureTitleBar } from './invitation/WhiteTitleBar';

/**
 * These are both the keys into data and the labels shown, so they have to match the server's
 * spelling; their order is the order on screen.
 */
const STATUSES = ['正式', '试用', '停发'] as const;

/** The friends that a user has invited, and the way to the code that invites more. */
export default class InvitationPage extends InvitationScreen<InviterReply> {
  constructor(props: ScreenProps) {
    super(props, 'corp/getInviter.do');
  }

  /**
   * An arrow property stays bound to the page when it is passed on as onPress.
   */
  private readonly goShare = (): void => this.navigateWithHorizontal('shareQRcode');

  render(): ReactNode {
    // Without data no count is drawn, though the row keeps its height. With data, a missing status
    // shows as 0: { 正式: 3 } gives 正式:3, 试用:0 and 停发:0.
    const { list, data } = this.state.reply;
    return (
      <ScreenFrame screen={this} bar={<PictureTitleBar title="邀请享好礼" navigation={this.props.navigation} />}>
        <View style={styles.counts}>
          {data &&
            STATUSES.map((status) => (
              <Text key={status} style={styles.count}>{`${status}:${data[status] ?? 0}`}</Text>
            ))}
        </View>
        <LinearGradient colors={['#47B0FF', '#2278FF']} style={styles.head}>
          <Text style={styles.headText}>我的好友</Text>
        </LinearGradient>
        <FriendTable
          friends={listOf(list)}
          look={{ head: '#666666', text: '#242424', size: 16 }}
          hint="点击下方按钮开始邀请"
          hintSize={18}
          hintTop={120}
          style={styles.table}
        />
        <View style={[styles.foot, { marginBottom: isIphoneX() ? 20 : 0 }]}>
          <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.invite} onPress={this.goShare}>
            <Text style={styles.inviteText}>邀请好友</Text>
          </ZVTouchableOpacity>
        </View>
      </ScreenFrame>
    );
  }
}

/**
 * The table's flex: 1 takes the height left between head and foot, which bounds it so that its
 * rows scroll and the button stays in view.
 */
const styles = StyleSheet.create({
  counts: { minHeight: 60, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-around' },
  count: { fontSize: 16, color: 'white' },
  head: { minHeight: 50, justifyContent: 'center', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  headText: { textAlign: 'center', fontSize: 16, color: 'white' },
  table: { flex: 1, backgroundColor: 'white' },
  foot: {
    minHeight: 60,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E4E7EE',
  },
  invite: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22, backgroundColor: '#3675FC' },
  inviteText: { fontSize: 16, color: 'white' },
});
