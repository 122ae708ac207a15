/*
 * Shows an article as a pressable row with its title, category and time, either stacked or on one
 * line. Whether it has been read is decided by the parent; a tap only passes the article to
 * openPolicy, so the row turns grey when isRead comes in changed.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { openPolicy } from '@/services/links/openPolicy';
import { timeColor } from '@/services/values/timeColors';

import type { PolicyArticleRow } from '../policyChannels';

type Props = { article: PolicyArticleRow; isRead: boolean; /** Keeps everything on one line. */ isShort?: boolean };

/**
 * Stands last in each style list, so it wins over the base colours and over timeColor.
 */
const READ = { color: '#D3D3D3' };

/** An article of the data hub; a tap opens it. */
export function PolicyRow({ article, isRead, isShort = false }: Props) {
  const { title, categoryName, updateTime } = article;
  // False for an unread article, which React Native skips in a style list.
  const read = isRead && READ;
  return (
    <ZVTouchableOpacity
      testID="policy"
      accessibilityRole="button"
      style={[styles.row, isShort && styles.short]}
      onPress={() => openPolicy(article)}
    >
      <Text numberOfLines={isShort ? 1 : 2} style={[styles.title, isShort && styles.grows, read]}>
        {title}
      </Text>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.category, read]}>
          {categoryName}
        </Text>
        <Text style={[styles.time, timeColor(updateTime), read]}>{updateTime}</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

/**
 * In the short form the title takes the room that the facts leave, and is cut to one line.
 */
const styles = StyleSheet.create({
  row: { gap: 8, padding: 10, backgroundColor: 'white' },
  short: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 16, color: '#222222' },
  grows: { flex: 1, fontSize: 15 },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  category: { flexShrink: 1, fontSize: 13, color: 'gray' },
  time: { fontSize: 13, color: 'gray' },
});
