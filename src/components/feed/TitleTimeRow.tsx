import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { newTimeColor } from '@/services/values/timeColors';

type Props = {
  title?: string | null;
  time?: string | null;
  isRead?: boolean;
  fontSize?: number;
  /** More than one for titles that end in a figure. */
  lines?: number;
};

const READ = '#D3D3D3';

/** A news row: the title, and the time at its right or, where the title needs the room, below it. */
export function TitleTimeRow({ title, time, isRead, fontSize = 14, lines = 1 }: Props) {
  const timeColor = newTimeColor(time) ? 'red' : 'gray';
  return (
    <View style={styles.row}>
      <Text lines={lines} style={[styles.title, { fontSize, color: isRead ? READ : '#606060' }]}>
        {title}
      </Text>
      <Text style={[styles.time, { fontSize, color: isRead ? READ : timeColor }]}>{time}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingHorizontal: 15, paddingVertical: 12, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 130 },
  time: { flexShrink: 1, marginLeft: 'auto' },
});
