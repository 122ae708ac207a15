import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MembersBadge } from '@/components/lots/MembersBadge';
import { Text } from '@/components/text/Text';

import type { ListingDetail } from '../listing';
import { Card } from './Card';

export type Fact = [name: string, value: string | null | undefined];

type Props = {
  listing: ListingDetail;
  facts: readonly Fact[];
  /** Stands at the right of the title. */
  action?: ReactNode;
};

/** What a listing is about. Facts stand in pairs where there is room. */
export function FactCard({ listing, facts, action }: Props) {
  return (
    <Card>
      <View style={styles.head}>
        <Text style={styles.title}>
          <MembersBadge lot={listing} />
          {listing.title}
        </Text>
        {action}
      </View>
      <View style={styles.facts}>
        {facts.map(([name, value]) => (
          <Text key={name} style={styles.fact}>
            <Text style={styles.name}>{name}</Text>
            {value}
          </Text>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  title: { flex: 1, fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: 'black' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 6, marginTop: 10 },
  fact: { minWidth: '47%', fontSize: 15, lineHeight: 21, color: 'black' },
  name: { color: 'gray' },
});
