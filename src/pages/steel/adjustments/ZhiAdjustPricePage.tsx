/*
 * Sets up a screen of notices through noticePage, with its request and look chosen by the menu
 * entry that opened it. The name of the entry picks the server action and the field that carries
 * the search text, while its pid decides the hint and the background.
 */
import { StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';
import { Text } from '@/components/text/Text';
import { newTimeColor, wasRead } from '@/services/CommonUtils';

import { openNotice } from './NoticeList';
import { isScrapSteel, noticePage, searchHint } from './noticePage';

/**
 * Compared with pName as a whole, so an entry of any other name asks for index/news.do and
 * searches by title.
 */
const FLASH = '成品快讯';

/** A section's news, or what its makers do with the prices of their products. */
export default noticePage<NewsItem>(({ id, pid, pName }) => ({
  action: pName === FLASH ? 'index/getFysNewsFlash.do' : 'index/news.do',
  fields: { pid, id },
  keywordField: pName === FLASH ? 'keyword' : 'title',
  isBare: true,
  placeholder: searchHint(pid),
  background: isScrapSteel(pid) ? undefined : '#F6F5F5',
  onPress: openNotice,
  renderRow: (row, { ids }) => {
    // Falsy for an unread row, which a style array ignores; otherwise the grey comes last and
    // overrides black.
    const read = wasRead(ids, row.id) && styles.read;
    return (
      <View style={styles.row}>
        <Text style={{ fontSize: 14, color: newTimeColor(row.time) ? 'red' : 'black' }}>{row.time}</Text>
        <Text style={[styles.title, read]}>{row.text}</Text>
        <Text numberOfLines={3} style={[styles.text, read]}>
          {row.description}
        </Text>
      </View>
    );
  },
}));

const styles = StyleSheet.create({
  row: { marginTop: 5, padding: 10, gap: 5, backgroundColor: 'white' },
  title: { fontSize: 17, fontWeight: '700', color: 'black' },
  text: { fontSize: 16, color: 'black' },
  read: { color: '#9DA1A2' },
});
