import { StyleSheet, View } from 'react-native';

import { QueryList } from '@/components/list/QueryList';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/device/phone';

import type { CompanyContact, CompanyInfo } from './company';

/** Whom to call at a company. */
export const CompanyContactsView = ({ id }: { id: string | number }) => (
  <QueryList<CompanyContact>
    action="disposalNew/getCompanyInfo.do"
    isWhole
    query={{ id, page: 1, pageSize: 1 }}
    pick={(reply?: CompanyInfo) => reply?.contacts}
    refreshable={false}
    separatorMarginLeft={0}
    renderItem={({ contactName, sms }) => (
      <View style={styles.row}>
        <View style={styles.facts}>
          <Text style={styles.text}>{`联系人：${contactName ?? ''}`}</Text>
          <Text style={styles.text}>{`电    话：${sms ?? ''}`}</Text>
        </View>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.call} onPress={() => callPhone(sms)}>
          <Text style={styles.callText}>拨打电话</Text>
        </ZVTouchableOpacity>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', gap: 10, backgroundColor: 'white' },
  facts: { flex: 1, gap: 6 },
  text: { fontSize: 16, color: 'black' },
  call: {
    minWidth: 80,
    minHeight: 30,
    paddingHorizontal: 8,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00A634',
  },
  callText: { fontSize: 14, color: 'white' },
});
