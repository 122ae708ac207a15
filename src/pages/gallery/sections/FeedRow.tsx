import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { timeColor } from '@/services/CommonUtils';

export type SampleRow = { id: number; text: string; time: string; hits: number; defaultPicUrl: string };

/** A plain feed row, as lists of news have them. */
export function FeedRow({ row }: { row: SampleRow }) {
  return (
    <View style={styles.row} testID="feed-row">
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.title}>
          {row.text}
        </Text>
        <View style={styles.facts}>
          <Text style={[styles.fact, timeColor(row.time)]}>{row.time}</Text>
          <Text style={styles.fact}>{row.hits}浏览</Text>
        </View>
      </View>
      <CachedImage source={{ uri: row.defaultPicUrl }} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 12, backgroundColor: 'white' },
  words: { flex: 1, justifyContent: 'space-between', marginRight: 10 },
  title: { fontSize: 16, lineHeight: 22, color: '#202020' },
  facts: { flexDirection: 'row', gap: 12 },
  fact: { fontSize: 12, color: '#9DA1A2' },
  picture: { width: 105, height: 72, borderRadius: 4 },
});
