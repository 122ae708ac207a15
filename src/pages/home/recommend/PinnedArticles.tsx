/*
 * Draws the pinned articles as ordinary feed rows marked `pinned`, with a line between neighbours.
 */
import { StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';

import { HomeFeedRow } from '../feed/HomeFeedRow';

type Props = { data: readonly NewsItem[]; onPress(item: NewsItem): void };

export function PinnedArticles({ data, onPress }: Props) {
  // The line belongs to the top of each row but the first; there the style is `false`, which React
  // Native ignores. Empty data draws nothing.
  return data.map((item, index) => (
    <View key={index} style={index > 0 && styles.line}>
      <HomeFeedRow item={item} pinned onPress={onPress} />
    </View>
  ));
}

const styles = StyleSheet.create({ line: { borderTopWidth: 1, borderTopColor: '#f4f4f4' } });
