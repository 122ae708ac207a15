/*
 * Puts a listing's title, an optional action and its facts on a card. The caller supplies the
 * facts in display order, and pairsOf cuts them into twos that become wrapping rows. The names of
 * the facts double as React keys, so they must differ within one list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MembersBadge } from '@/components/lots/MembersBadge';
import { Text } from '@/components/text/Text';

import type { ListingDetail } from '../listing';
import { Card } from './Card';

/**
 * A null or undefined value doesn't drop the fact: its name still shows, with nothing after it. A
 * caller that wants it gone leaves it out of the list.
 */
export type Fact = [name: string, value: string | null | undefined];

type Props = {
  listing: ListingDetail;
  facts: readonly Fact[];
  /** Stands at the right of the title. */
  action?: ReactNode;
};

/**
 * Even positions yield a slice of two and odd ones an empty array, which flatMap removes. Five
 * facts give the pairs 0–1 and 2–3, then fact 4 alone. No pair is ever empty, so reading
 * pair[0][0] as a key holds.
 */
const pairsOf = (facts: readonly Fact[]) => facts.flatMap((_, index) => (index % 2 ? [] : [facts.slice(index, index + 2)]));

/** What a listing is about. Facts stand in pairs; a pair that is too wide takes two lines. */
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
        {pairsOf(facts).map((pair) => (
          <View key={pair[0][0]} style={styles.pair}>
            {pair.map(([name, value]) => (
              <Text key={name} style={styles.fact}>
                <Text style={styles.name}>{name}</Text>
                {value}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  title: { flex: 1, fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: 'black' },
  facts: { gap: 6, marginTop: 10 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 6 },
  fact: { minWidth: '40%', fontSize: 15, lineHeight: 21, color: 'black' },
  name: { color: 'gray' },
});
