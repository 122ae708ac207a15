/*
 * Draws one saved entry as plain rows without any press handling, with the note at the right of
 * the time if there is one.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

type Props = { title: string; label: string; time?: string | null; note?: string };

/**
 * Length of "YYYY-MM-DD HH:mm", so a time in that form loses its seconds. Null turns into an empty
 * text, and a shorter one stays whole.
 */
const MINUTES = 16;

/** Something saved: its title, what it is, and when it was saved or seen. */
export function SavedRow({ title, label, time, note }: Props) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.small}>{label}</Text>
      <View style={styles.line}>
        <Text style={styles.small}>{(time ?? '').slice(0, MINUTES)}</Text>
        {!!note && <Text style={styles.small}>{note}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 15, gap: 6 },
  title: { fontSize: 16, color: '#606060' },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  small: { fontSize: 14, color: 'gray' },
});
