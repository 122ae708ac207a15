import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { AuctionDetail } from '../listing';
import { Card } from './Card';

/** The two companies of an auction, by the fields that tell of them. */
const COMPANIES = [
  { role: '业主公司：', name: 'ownerCompany', isShown: 'isShowOwner', isMonitored: 'isSubOwner' },
  { role: '代理公司：', name: 'agencyCompany', isShown: 'isShowAgency', isMonitored: 'isSubAgency' },
] as const;

type Monitored = (typeof COMPANIES)[number]['isMonitored'];
type Props = { listing: AuctionDetail; onMonitor(company: string, field: Monitored): void };

/** Who sells and who holds the auction; users can have them monitored. */
export function Companies({ listing, onMonitor }: Props) {
  const named = COMPANIES.filter(({ name }) => listing[name]);
  if (!named.length) return null;
  return (
    <Card style={styles.card}>
      <Text style={styles.head}>项目内容</Text>
      {named.map(({ role, name, isShown, isMonitored }) => (
        <View key={name} style={styles.row}>
          <Text style={styles.name}>
            <Text style={styles.role}>{role}</Text>
            {listing[name]}
          </Text>
          {listing[isShown] && (
            <ZVTouchableOpacity
              accessibilityRole="button"
              style={[
                styles.pill,
                { backgroundColor: listing[isMonitored] ? '#A7A7A7' : globals.__NAV_BAR_BG_COLOR__ },
              ]}
              onPress={() => onMonitor(listing[name]!, isMonitored)}
            >
              <Text style={styles.pillText}>{listing[isMonitored] ? '已监控' : '监控'}</Text>
            </ZVTouchableOpacity>
          )}
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { fontSize: 18, fontWeight: 'bold', color: 'black' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: 'black' },
  role: { color: 'gray' },
  pill: { minHeight: 28, paddingHorizontal: 14, borderRadius: 14, justifyContent: 'center' },
  pillText: { fontSize: 13, color: 'white' },
});
