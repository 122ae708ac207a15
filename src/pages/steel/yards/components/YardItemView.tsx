/*
 * Draws a yard as a CompanyRow with a round call button at its end and, if showPrice is set, a
 * line with the first contact's number. It places no call itself: the button hands the contacts up
 * through onCall.
 */
import { StyleSheet } from 'react-native';

import { CompanyRow, READ_COLOR } from '@/components/company/CompanyRow';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';
import { regMobile } from '@/services/values/texts';

import type { Contact } from '../../bases/base';
import type { YardRow } from '../yard';

type Props = YardRow & {
  /** Shows whom to call. */
  showPrice?: boolean;
  /**
   * Gets the contacts unfiltered, even those without a tel, so the receiver has to sort them out.
   */
  onCall(contacts: Contact[]): void;
};

/** A yard whose people can be called right from the list. */
export function YardItemView({ showPrice = true, onCall, list, ...yard }: Props) {
  // The list is taken out of the props above, so that the rest can be spread into CompanyRow
  // without it. With no contacts, the line below formats an empty string instead of failing.
  const contacts = listOf<Contact>(list);
  const call = (
    <IconButton
      label={`拨打${yard.corpName ?? '电话'}`}
      name="phone"
      size={22}
      color="white"
      style={styles.call}
      onPress={() => onCall(contacts)}
    />
  );
  return (
    <CompanyRow {...yard} pictureStyle={styles.picture} end={call}>
      {showPrice && (
        <Text style={[styles.contact, yard.isRead && styles.read]}>
          {`联系人：${regMobile(String(contacts[0]?.tel ?? ''))}`}
        </Text>
      )}
    </CompanyRow>
  );
}

const styles = StyleSheet.create({
  picture: { width: 98, height: 79 },
  contact: { fontSize: 13, color: '#454545' },
  read: { color: READ_COLOR },
  call: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#34B24A',
  },
});
