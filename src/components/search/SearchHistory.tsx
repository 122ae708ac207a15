/*
 * Shows past search words under a heading that is itself the button for clearing them.
 * `RecentSearches` hands its words to `KeywordChips`, while `SearchHistory` lays them out as plain
 * cells of equal width. Both take the same props and leave the list to their holder: a tap calls
 * `onSearch` with the word or `onClear`, and nothing changes here until new `words` come in.
 */
import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { KeywordChips } from './KeywordChips';

/**
 * The words serve as React keys, so each may occur just once in the list.
 */
type Props = { words: readonly string[]; onSearch(word: string): void; onClear(): void };

/** What the user has searched for, as chips. */
export function RecentSearches({ words, onSearch, onClear }: Props) {
  // Without words the heading goes too, so there is no button to clear an empty list.
  if (!words.length) return null;
  return (
    <View testID="search-history">
      <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="清空" style={styles.head} onPress={onClear}>
        <Text style={styles.heading}>历史搜索</Text>
        <Text style={styles.clear}>清空</Text>
      </ZVTouchableOpacity>
      <KeywordChips look="own" words={words} onPress={onSearch} />
    </View>
  );
}

/** The same in two columns. */
export function SearchHistory({ words, onSearch, onClear }: Props) {
  if (!words.length) return null;
  // The 20 are the margins of `columns`, 10 on each side: a screen 375 wide leaves 355 for the two
  // cells. Whoever changes that margin has to change this number with it.
  const width = cellWidth(globals.__ScreenWidth__ - 20, 2);
  return (
    <View testID="search-history">
      <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="清空" style={styles.head} onPress={onClear}>
        <Text style={styles.label}>搜索历史</Text>
        <Icon name="trash" size={18} color="#999999" />
      </ZVTouchableOpacity>
      <View style={styles.columns}>
        {words.map((word) => (
          <ZVTouchableOpacity
            key={word}
            accessibilityRole="button"
            activeOpacity={0.7}
            style={[styles.cell, { width }]}
            onPress={() => onSearch(word)}
          >
            <Text numberOfLines={1} style={styles.word}>
              {word}
            </Text>
          </ZVTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * The margin of 10 around the columns and the padding of 5 in a cell add up to the 15 of `head`,
 * so words and heading start on one line.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 44,
    marginTop: 6,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  heading: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  clear: { fontSize: 14, color: 'red' },
  label: { fontSize: 14, color: '#999999' },
  columns: { marginHorizontal: 10, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { minHeight: 40, paddingHorizontal: 5, justifyContent: 'center' },
  word: { fontSize: 15, color: '#333333' },
});
