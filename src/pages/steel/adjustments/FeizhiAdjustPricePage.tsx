/*
 * Configures the shared notice page for one kind of notice: id and pid go into the request, and a
 * tap opens the notice. Rows are plain text that greys once read, without a switch for
 * notifications.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { newTimeColor, wasRead } from '@/services/CommonUtils';

import { openNotice } from './NoticeList';
import { noticePage, searchHint } from './noticePage';
import type { NoticeRow } from './notices';

/** What is told about the prices of waste paper. */
export default noticePage<NoticeRow>(({ id, pid }) => ({
  action: 'index/priceByDuvavav.do',
  fields: { pid, id },
  placeholder: searchHint(null),
  background: '#F6F5F5',
  onPress: openNotice,
  // The time is a nested Text with its own colour, so it stays red or black when the read style
  // greys the rest.
  renderRow: (row, { ids }) => (
    <View style={styles.row}>
      <Text numberOfLines={3} style={[styles.text, wasRead(ids, row.id) && styles.read]}>
        <Text style={{ color: newTimeColor(row.time) ? 'red' : 'black' }}>{`${row.time ?? ''}  `}</Text>
        {row.text}
      </Text>
    </View>
  ),
}));

const styles = StyleSheet.create({
  row: { padding: 10, borderBottomWidth: 5, borderBottomColor: '#f4f4f4', backgroundColor: 'white' },
  text: { fontSize: 16, lineHeight: 25, color: 'black' },
  read: { color: '#9DA1A2' },
});
