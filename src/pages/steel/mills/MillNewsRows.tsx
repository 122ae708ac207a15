import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { newTimeColor, wasRead } from '@/services/CommonUtils';
import { type ReadIds } from '@/services/storage/readMarks';

import type { MillNews } from './mill';

type Props = { news: readonly MillNews[]; ids: ReadIds; onPress(news: MillNews): void };

/** How a mill has changed its prices. */
export function MillNewsRows({ news, ids, onPress }: Props) {
  return news.map((item) => (
    <ZVTouchableOpacity key={item.id} testID="mill-news" style={styles.row} onPress={() => onPress(item)}>
      <Text style={[styles.text, wasRead(ids, item.id) && styles.read]}>{item.text}</Text>
      <Text style={[styles.time, newTimeColor(item.time) && styles.today]}>{item.time}</Text>
    </ZVTouchableOpacity>
  ));
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingHorizontal: 10,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  text: { flex: 1, fontSize: 15, color: '#333333' },
  read: { color: '#9DA1A2' },
  time: { fontSize: 13, color: '#808080' },
  today: { color: 'red' },
});
