import { StyleSheet, View } from 'react-native';

import { TradeDisclaimer } from '@/components/market/TradeDisclaimer';
import { Text } from '@/components/text/Text';
import { placeOfNote, type SalesNote } from '@/services/market/salesNote';

/** What an offer says, and what the service does not answer for. */
export function SalesNoteText({ note }: { note: SalesNote }) {
  const facts = [
    ['数量：', `${note.quantity ?? ''}吨`],
    ['所在地：', placeOfNote(note)],
    ['发布时间：', note.datetime],
  ];
  return (
    <View style={styles.content}>
      <Text style={styles.note}>{note.note}</Text>
      {facts.map(([label, value]) => (
        <Text key={label} style={styles.label}>
          {label}
          <Text style={styles.value}>{value}</Text>
        </Text>
      ))}
      <TradeDisclaimer />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 10, paddingVertical: 15 },
  note: { fontSize: 22, lineHeight: 26, fontWeight: 'bold', color: 'black' },
  label: { marginTop: 18, fontSize: 16, color: '#AAAAAA' },
  value: { fontSize: 16, color: '#333333' },
});
