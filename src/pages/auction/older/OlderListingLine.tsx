import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';
import { type ReadIds, wasRead } from '@/services/storage/readMarks';

type Props = { row: Pick<OldDisposalRow, 'id' | 'title' | 'time'>; ids?: ReadIds };

const READ = '#D3D3D3';

/** A listing by its title and time alone. */
export function OlderListingLine({ row: { id, title, time }, ids }: Props) {
  const isRead = wasRead(ids, id);
  return (
    <ZVTouchableOpacity
      testID="older-notice"
      style={styles.row}
      onPress={() => HttpUtils.navigate('AuctionDetailPage', { title, id })}
    >
      <Text style={[styles.title, { color: isRead ? READ : '#404040' }]}>{title}</Text>
      <Text style={[styles.time, { color: isRead ? READ : AuctionUtils.getTimeColor2(time) }]}>{time}</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { marginLeft: 10, paddingRight: 10, paddingVertical: 10, gap: 4, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#D8D8D8' },
  title: { fontSize: 16, lineHeight: 22 },
  time: { textAlign: 'right', fontSize: 13 },
});
