import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { newTimeColor } from '@/services/values/timeColors';

type Props = { title?: string | null; time?: string | null; isRead?: boolean; fontSize?: number };

const READ = '#D3D3D3';

/** A news row of one line: the title, and the time at its right. */
export function TitleTimeRow({ title, time, isRead, fontSize = 14 }: Props) {
  const timeColor = newTimeColor(time) ? 'red' : 'gray';
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.title, { fontSize, color: isRead ? READ : '#606060' }]}>
        {title}
      </Text>
      <Text style={{ fontSize, color: isRead ? READ : timeColor }}>{time}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingHorizontal: 15, paddingVertical: 12, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 10 },
});
