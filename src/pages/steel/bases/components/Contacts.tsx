/*
 * Shows the contacts of a company in two layouts, a block of names with numbers and separate rows
 * with a call button. Both pass the list through reachable first, so a contact without a number
 * never appears. On the screen a number goes through regMobile, but onCall receives it as it came.
 * What a tap leads to is left to the page that supplies onCall.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { regMobile } from '@/services/values/texts';

import type { Contact } from '../base';

/**
 * Shared by both layouts; onCall gets the number as text.
 */
type Props = { contacts?: readonly Contact[] | null; onCall(tel: string): void };

/**
 * Drops contacts whose tel is null, missing or empty. Of three contacts with the numbers '123', ''
 * and null, one remains.
 */
const reachable = (contacts: Props['contacts']) => listOf<Contact>(contacts).filter(({ tel }) => tel);

/** The people of a scrap base; a tap calls one. */
export function Contacts({ contacts, onCall }: Props) {
  // Filtered before the check for emptiness, so that a list of contacts without numbers leaves no
  // lone title behind.
  const people = reachable(contacts);
  if (!people.length) return null;
  // The position serves as key because two people may share a name or a number.
  return (
    <View style={styles.block}>
      <Text style={styles.title}>联系方式：</Text>
      <View style={styles.people}>
        {people.map(({ name, tel }, index) => (
          <ZVTouchableOpacity
            key={index}
            testID="contact"
            accessibilityRole="button"
            style={styles.person}
            onPress={() => onCall(String(tel))}
          >
            <View style={styles.nameAndTel}>
              <Text style={styles.text}>{name}</Text>
              <Text style={styles.text}>{regMobile(String(tel))}</Text>
            </View>
            <Icon name="phone" size={18} color="#34B24A" />
          </ZVTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/** The phone numbers of a base, each with a button for members. */
export function PhoneRows({ contacts, onCall }: Props) {
  // An empty list gives no rows, and there is no title around them that would need hiding. Here
  // the button alone takes the tap, not the row, and the name is not shown.
  return reachable(contacts).map(({ tel }, index) => (
    <View key={index} testID="phone-row" style={styles.row}>
      <Text style={styles.rowText}>{`联系方式：${regMobile(String(tel))}`}</Text>
      <ZVTouchableOpacity accessibilityRole="button" style={styles.call} onPress={() => onCall(String(tel))}>
        <Icon name="phone" size={14} color="white" />
        <Text style={styles.callText}>电话咨询</Text>
      </ZVTouchableOpacity>
    </View>
  ));
}

/**
 * A person's row is at least 44 high, as the whole of it is the target of the tap. In the other
 * layout the text takes the free width, which keeps the buttons aligned at the right.
 */
const styles = StyleSheet.create({
  block: {
    marginLeft: 15,
    paddingRight: 15,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  title: { paddingVertical: 12, fontSize: 15, fontWeight: 'bold', color: 'gray' },
  people: { flex: 1 },
  person: { minHeight: 44, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 10 },
  // A number goes below a name that leaves it no room.
  nameAndTel: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  text: { fontSize: 15, color: '#333333' },
  row: {
    marginLeft: 15,
    paddingRight: 15,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#EFEFEF',
  },
  rowText: { flex: 1, fontSize: 16, color: '#454545' },
  call: {
    minHeight: 32,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderRadius: 16,
    backgroundColor: '#E50405',
  },
  callText: { fontSize: 14, color: 'white' },
});
