/*
 * Draws a centred dialog that asks the user to verify their name before offering goods. It keeps
 * no state: the parent decides through isOpen whether it shows, and the buttons and the backdrop
 * only call back.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ModalBox } from '@/components/dialogs/ModalBox';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

/**
 * onAccept is called alone, without onClose, so the parent has to close the prompt itself when the
 * user accepts, as toRealName does in QuanNewPublishPage.
 */
type Props = { isOpen: boolean; onAccept(): void; onClose(): void };

/** Leads those who want to sell to the verification of their name. Only a tap closes it. */
export const RealNamePrompt = ({ isOpen, onAccept, onClose }: Props) => (
  <ModalBox
    open={isOpen}
    closedBy={['backdrop']}
    position="center"
    width={globals.__ScreenWidth__ - 50}
    backdropOpacity={0.3}
    style={styles.box}
    onClose={onClose}
  >
    <View style={styles.picture}>
      <Icon name="person" size={64} color={colors.accent} />
    </View>
    <Text style={styles.title}>实名认证</Text>
    <Text style={styles.text}>发布货源前请先完成实名认证，让买家放心与您交易</Text>
    <ZVTouchableOpacity accessibilityRole="button" style={[styles.button, styles.accept]} onPress={onAccept}>
      <Text style={styles.acceptText}>前往认证</Text>
    </ZVTouchableOpacity>
    <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={onClose}>
      <Text style={styles.declineText}>下次再说</Text>
    </ZVTouchableOpacity>
  </ModalBox>
);

/**
 * The radius of 60 is half of the picture's side of 120 and makes it a circle; 20 is half of the
 * button's least height of 40 and rounds its ends. Change each pair together.
 */
const styles = StyleSheet.create({
  box: { minHeight: 350, alignItems: 'center', justifyContent: 'center', padding: 20, borderRadius: 16 },
  picture: { width: 120, height: 120, alignItems: 'center', justifyContent: 'center', borderRadius: 60, backgroundColor: colors.accentGround },
  title: { marginTop: 16, fontSize: 18, fontWeight: 'bold', color: colors.text },
  text: { marginVertical: 12, textAlign: 'center', fontSize: 14, lineHeight: 21, color: colors.softText },
  button: { minWidth: 200, minHeight: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  accept: { backgroundColor: colors.accent },
  acceptText: { fontSize: 16, color: colors.onAccent },
  declineText: { fontSize: 15, color: colors.faintText },
});
