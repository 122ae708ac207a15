import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type ReadIds, wasRead } from '@/services/storage/readMarks';

import type { DisposalNoticeRow } from './notices';

type Props = { row: DisposalNoticeRow; ids?: ReadIds; onPress(row: DisposalNoticeRow): void };

const CLOCK_LENGTH = 'HH:mm'.length;

export function NoticeRow({ row, ids, onPress }: Props) {
  const isRead = wasRead(ids, row.id);
  const color = isRead ? '#D3D3D3' : '#606060';
  const isToday = row.time?.includes(':');
  return (
    <ZVTouchableOpacity testID="notice" style={styles.row} onPress={() => onPress(row)}>
      <Text lines={1} style={[styles.title, { color }]}>
        {row.title}
      </Text>
      <View style={styles.facts}>
        {row.isImg && <Icon name="image" size={15} color={color} />}
        {row.isEnclosure && <Icon name="paperclip" size={15} color={color} />}
        <Text numberOfLines={1} style={[styles.time, { color: isToday && !isRead ? 'red' : color }]}>
          {isToday ? row.time!.slice(0, CLOCK_LENGTH) : row.time}
        </Text>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 15,
    paddingVertical: 12,
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  title: { fontSize: 16 },
  facts: { minHeight: 18, flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { flex: 1, textAlign: 'right', fontSize: 13 },
});
