/*
 * Shows the phone numbers of a listing in a sheet that the parent opens and closes through isOpen
 * and onClose. Each section gives a line with role and name when it has a name, then a row for
 * each contact that has a number. The dial button runs call, which closes the sheet before it
 * passes the number on. The sheet holds no state of its own, so whether it is open is up to the
 * parent.
 */
import { StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { isIphoneX } from '@/services/device/device';
import { globals } from '@/base/globals';

import type { ContactSection } from '../listing';

/**
 * An empty sections array is valid: the sheet then holds its heading and the cancel button.
 */
type Props = { isOpen: boolean; sections: readonly ContactSection[]; onClose(): void };

/** Who can be called about a listing. */
export function ContactSheet({ isOpen, sections, onClose }: Props) {
  // The rows pass their sms value here, so the text shown after the contact's name is also the
  // number that is dialled.
  const call = (phone: string) => {
    // Closing comes first, so the parent is told to put the sheet away before callWithWarning
    // takes over.
    onClose();
    AuctionUtils.callWithWarning(phone);
  };
  // Sections and contacts are keyed by their position, which suits rows without state. With
  // contactName "A" and sms "123" a row reads "联系人：A  123"; without a contactName it reads
  // "联系人：123".
  return (
    <ModalBox open={isOpen} closedBy={['backKey', 'backdrop']} style={styles.sheet} onClose={onClose}>
      <Text style={styles.head}>联系电话</Text>
      {sections.map(({ role, name, contacts }, index) => (
        <View key={index}>
          {name && (
            <View style={styles.row}>
              <Text style={styles.text}>{`${role}：${name}`}</Text>
            </View>
          )}
          {contacts.map(
            ({ contactName, sms }, at) =>
              sms && (
                <View key={at} style={styles.row}>
                  <Text style={styles.text}>{`联系人：${contactName ? `${contactName}  ` : ''}${sms}`}</Text>
                  <ZVTouchableOpacity
                    accessibilityRole="button"
                    style={[styles.call, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
                    onPress={() => call(sms)}
                  >
                    <Icon name="phone" size={15} color="white" />
                    <Text style={styles.callText}>拨打</Text>
                  </ZVTouchableOpacity>
                </View>
              ),
          )}
        </View>
      ))}
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.cancel, { marginBottom: isIphoneX() ? 20 : 0 }]}
        onPress={onClose}
      >
        <Text style={styles.cancelText}>取消</Text>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden', backgroundColor: '#F3F3F3' },
  head: { paddingVertical: 12, textAlign: 'center', fontSize: 16, color: 'black' },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  text: { flex: 1, fontSize: 14, color: 'black' },
  call: {
    minWidth: 70,
    minHeight: 30,
    flexDirection: 'row',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  callText: { fontSize: 13, color: 'white' },
  cancel: { height: 60, marginTop: 8, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  cancelText: { fontSize: 16, color: 'black' },
});
