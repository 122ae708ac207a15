/*
 * Shows a scrolling column of categories and reports the id of the one tapped. It keeps no
 * selection itself: the parent passes `selected` back in, and the highlight moves only then.
 * Replies go through `soundCategories` first, because the ids serve as React keys and as the value
 * reported.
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
  look?: keyof typeof LOOKS;
  onSelect(id: Id): void;
};

/**
 * The keys are also the allowed values of the `look` prop, so a new entry here can be passed at
 * once. `hasMark` adds a bar at the left edge of the chosen category.
 */
const LOOKS = {
  news: { ground: '#efefef', text: '#606060', chosenGround: 'white', chosenText: 'black', hasMark: true },
  data: { ground: 'white', text: 'black', chosenGround: '#F1F1F1', chosenText: '#52A7ED', hasMark: false },
};

/** The categories of a reply that can be chosen. */
export const soundCategories = <Item extends Category>(reply: unknown): Item[] =>
  listOf<Item>(reply).filter(({ id }) => id !== undefined && id !== null);

/**
 * A function, not a constant, so that the font setting is read at each render: 110 for any
 * `globals.font` above 0, otherwise 85.
 */
export const categoryWidth = () => (globals.font > 0 ? 110 : 85);

/** The categories at the left of a list that shows one of them. */
export function CategoryColumn({ categories, selected, width = categoryWidth(), look = 'news', onSelect }: Props) {
  const { ground, text, chosenGround, chosenText, hasMark } = LOOKS[look];
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.column, { width, backgroundColor: ground }]}
      showsVerticalScrollIndicator={false}
    >
      {categories.map(({ id, title }) => {
        // Strict comparison: an id of 3 isn't selected by '3', so the parent must keep the id in
        // the type it was given.
        const isSelected = id === selected;
        return (
          <ZVTouchableOpacity
            key={id}
            accessibilityRole="button"
            aria-selected={isSelected}
            activeOpacity={1}
            style={[styles.category, isSelected && { backgroundColor: chosenGround, borderBottomColor: 'transparent' }]}
            onPress={() => onSelect(id)}
          >
            {isSelected && hasMark && <View style={[styles.mark, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]} />}
            <Text style={[styles.title, { color: isSelected ? chosenText : text }]}>{title}</Text>
          </ZVTouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default; both are turned off so that the column keeps its
 * width beside the list. The mark is positioned absolutely, so titles don't shift when it appears.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, flexShrink: 0 },
  category: {
    minHeight: 50,
    paddingHorizontal: 8,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  mark: { position: 'absolute', left: 0, width: 3.5, height: 30 },
  title: { fontSize: 14, textAlign: 'center' },
});
