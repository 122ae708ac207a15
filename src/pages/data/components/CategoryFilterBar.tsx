/*
 * Puts a strip of text tabs beside a star button that leads to the favourites. The choice is held
 * by the caller: `selected` comes in and `callback` reports the index of a press.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { TextTabs } from '@/components/tabs/TextTabs';

type Props = { array: readonly string[]; selected: number; callback(index: number): void; onFavourites(): void };

/** Categories to choose from, and the way to the favourites. */
export function CategoryFilterBar({ array, selected, callback, onFavourites }: Props) {
  return (
    <View style={styles.bar}>
      <TextTabs labels={array} selectedIndex={selected} onClick={callback} look={styles} />
      <IconButton label="收藏" name="star" size={20} color="#F49A22" style={styles.tab} onPress={onFavourites} />
    </View>
  );
}

/**
 * The whole sheet goes to `TextTabs` as its `look`, so `strip`, `tabs`, `text` and `selected` are
 * in use although nothing here names them. `tab` also shapes the star button, so a change to it
 * affects both.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
    backgroundColor: 'white',
  },
  strip: { flex: 1 },
  tabs: { alignItems: 'center' },
  tab: { minHeight: 40, paddingHorizontal: 12, justifyContent: 'center' },
  text: { fontSize: 15, color: '#454545' },
  selected: { color: 'red' },
});
