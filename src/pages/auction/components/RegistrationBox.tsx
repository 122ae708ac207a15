/*
 * Tells the user that registration needs a membership and offers two ways on: a call or the
 * membership page. Both buttons close the box first and then act, through the shared leave helper.
 * The number shown is the same one that the call button dials.
 */
import { StyleSheet, View } from 'react-native';

import { BarButton } from '@/components/bars/BottomBar';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { settings } from '@/settings';
import { globals, type UserRecord } from '@/base/globals';

type Props = {
  /**
   * The parent owns this flag; the box asks to be closed through onClose and doesn't hide itself.
   */
  isOpen: boolean;
  /** Knows the customer-service specialist; without a user it is the hotline that helps. */
  user: UserRecord | null;
  onClose(): void;
};

/** Tells that registrations are for members, and who can help. */
export function RegistrationBox({ isOpen, user, onClose }: Props) {
  // An empty tel counts as missing too, because of the || operator. The user's name is shown just
  // with the user's own number, so the hotline never appears under a person's name.
  const phone = user?.tel || settings.hotline;
  // Returns a handler and runs nothing while rendering. On a tap onClose goes first, so the box is
  // told to close before the dialler or the next page comes up.
  const leave = (then: () => void) => () => {
    onClose();
    then();
  };
  // Back key and backdrop both end in the same onClose as the buttons.
  return (
    <ModalBox
      open={isOpen}
      closedBy={['backKey', 'backdrop']}
      position="center"
      width={300}
      backdropOpacity={0.6}
      duration={0}
      style={styles.box}
      onClose={onClose}
    >
      <Text style={styles.title}>拍卖招标报名</Text>
      <Text style={styles.text}>本功能仅供正式会员使用，请前往开通</Text>
      <Text style={styles.text}>更多会员服务请联系</Text>
      <Text style={styles.text}>{user?.tel ? `${phone}   ${user.name ?? ''}` : phone}</Text>
      <View style={styles.buttons}>
        <BarButton text="联系我们" color={globals.__NAV_BAR_BG_COLOR__} onPress={leave(() => AuctionUtils.toCall(phone))} />
        <BarButton text="立即开通" color="#F49A22" onPress={leave(() => HttpUtils.navigate('AuctionVipPage'))} />
      </View>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 200, padding: 16, gap: 8, borderRadius: 10, alignItems: 'center' },
  title: { marginBottom: 4, fontSize: 18, fontWeight: 'bold', color: 'black' },
  text: { textAlign: 'center', fontSize: 14, color: '#333333' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 8 },
});
