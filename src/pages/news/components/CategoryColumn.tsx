/*
 * Draws a scrolling column of categories and reports the id of the one tapped. It keeps no
 * selection of its own: the parent passes selected, and has to change it after onSelect for the
 * highlight to move. soundCategories prepares a raw reply for the column by dropping entries
 * without an id, since ids serve both as React keys and as the value reported.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

type Id = number | string;
export type Category = { id: Id; title: string };

type Props = {
  categories: readonly Category[];
  selected?: Id | null;
  width?: number;
  onSelect(id: Id): void;
};

/** The categories of a reply that can be chosen. */
export const soundCategories = <Item extends Category>(reply: unknown): Item[] =>
  listOf<Item>(reply).filter(({ id }) => id !== undefined && id !== null);

/**
 * Any enlarged font widens the column from 85 to 110. It is a function, so the font is read at
 * each call and not once at import.
 */
export const categoryWidth = () => (globals.font > 0 ? 110 : 85);

/** The categories at the left of their news. */
export function CategoryColumn({ categories, selected, width = categoryWidth(), onSelect }: Props) {
  return (
    <ScrollView style={[styles.column, { width }]} showsVerticalScrollIndicator={false}>
      {categories.map(({ id, title }) => {
        // The comparison is strict: a selected "5" does not mark a category whose id is the number
        // 5.
        const isSelected = id === selected;
        return (
          <ZVTouchableOpacity
            key={id}
            accessibilityRole="button"
            aria-selected={isSelected}
            activeOpacity={1}
            style={[styles.category, isSelected && styles.selected]}
            onPress={() => onSelect(id)}
          >
            {isSelected && <View style={[styles.mark, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]} />}
            <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
          </ZVTouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

/**
 * The mark is centred by pulling it up half its height: top 50% with a margin of -15 for a height
 * of 30.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, flexShrink: 0, backgroundColor: '#efefef' },
  category: {
    minHeight: 50,
    paddingHorizontal: 8,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  selected: { backgroundColor: 'white', borderBottomColor: 'transparent' },
  mark: { position: 'absolute', left: 0, top: '50%', width: 3.5, height: 30, marginTop: -15 },
  title: { fontSize: 14, color: '#606060', textAlign: 'center' },
  selectedTitle: { color: 'black' },
});
