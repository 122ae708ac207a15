/*
 * Flattens groups of news into one list in which titles and articles are both rows. Drawing and
 * tapping then tell the two apart by the `heading` key.
 */
import { StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';
import type { NewsListKind } from '@/components/newsList/NewsList';
import { unmarkedRows } from '@/components/newsList/newsRows';
import { openArticle } from '@/components/newsList/sectionNews';
import { Text } from '@/components/text/Text';
import { listOf } from '@/services/http/paging';

export type NewsGroup = { text?: string | null; list?: NewsItem[] | null };

/** A row of news, or the title over those of a group. */
type Row = NewsItem | { heading: NewsGroup['text'] };

/** All news at once, under the titles of their groups. */
export const groupedNews: Pick<
  NewsListKind<Row>,
  'pagination' | 'refreshable' | 'pick' | 'emptyView' | 'separatorView' | 'renderRow' | 'onPress'
> = {
  pagination: false,
  refreshable: false,
  // A group A with two articles and a group B without a list become four rows: title A, its two
  // articles, title B.
  pick: (groups) =>
    listOf<NewsGroup>(groups).flatMap(({ text, list }) => [{ heading: text }, ...listOf<NewsItem>(list)]),
  emptyView: () => null,
  separatorView: () => <View style={styles.line} />,
  // The test is for the key, not its value, so a group whose title is null still counts as a
  // heading.
  renderRow: (row, look) =>
    'heading' in row ? <Text style={styles.heading}>{row.heading}</Text> : unmarkedRows.renderRow(row, look),
  onPress: (row) => {
    if (!('heading' in row)) openArticle(row);
  },
};

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 20, paddingVertical: 10, fontSize: 16, backgroundColor: '#F6F5F5' },
  line: { height: StyleSheet.hairlineWidth, marginLeft: 15, backgroundColor: '#ECECEC' },
});
