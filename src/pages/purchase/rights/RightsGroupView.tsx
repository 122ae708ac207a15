/*
 * Draws the rights as tiles, either under a group head that folds or as a bare grid. What is
 * chosen is read from the shared RightsChoice on each render, and a tap goes straight to its
 * toggle. Only the folding is local state, so the parent must render again when the choice
 * changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { groupPrice, type RightsChoice, type RightsGroup, type RightsItem } from './RightsChoice';
import { RightsTile } from './RightsTile';

type Props = {
  data: RightsGroup;
  choice: RightsChoice;
  /** The forecast's rights have one price for each group and none of their own. */
  hasPrices: boolean;
};

/** A group of rights under its name and price; it starts open when something of it is chosen. */
export function RightsGroupView({ data, choice, hasPrices }: Props) {
  const children = data.children ?? [];
  // The ids follow the order of the children, not the order of choosing; groupPrice only looks up
  // whether an id is among them.
  const selectIds = children.filter((item) => choice.isChosen(item)).map(({ id }) => id);
  const isChosen = selectIds.length > 0;
  // The initial value counts on the first render only. Later choices neither open nor close the
  // group, so taking back its last right doesn't fold it under the user's finger.
  const [isCollapsed, setIsCollapsed] = useState(!isChosen);
  // The head keeps its colour and price while folded, so a choice inside stays visible. Marks are
  // left out only for a member whose offer has no single prices.
  return (
    <View style={styles.group}>
      <ZVTouchableOpacity
        accessibilityRole="button"
        aria-expanded={!isCollapsed}
        activeOpacity={0.8}
        style={[styles.head, isChosen && styles.chosen]}
        onPress={() => setIsCollapsed(!isCollapsed)}
      >
        <Text style={styles.name}>{data.name}</Text>
        <PriceText style={styles.price}>{`¥ ${groupPrice(data, selectIds)} /年`}</PriceText>
        <Icon name={isCollapsed ? 'chevron-right' : 'chevron-down'} size={14} color="#999999" />
      </ZVTouchableOpacity>
      {!isCollapsed && (
        <RightsTiles items={children} choice={choice} showsPrice={hasPrices} showsMark={hasPrices || !choice.state.isVip} />
      )}
    </View>
  );
}

type TilesProps = { items: readonly RightsItem[]; choice: RightsChoice; showsPrice: boolean; showsMark: boolean };

/**
 * The rest object look holds showsPrice and showsMark, which go on to each tile unchanged.
 */
export function RightsTiles({ items, choice, ...look }: TilesProps) {
  return (
    <View style={styles.tiles}>
      {items.map((item) => (
        <RightsTile key={item.id} item={item} isChosen={choice.isChosen(item)} {...look} onPress={choice.toggle} />
      ))}
    </View>
  );
}

/**
 * The column gap belongs to the tile's width of 31.3%: three tiles and two gaps take 3 × 31.3 + 2
 * × 3 = 99.9% of the row. A wider gap would push the third tile to the next line.
 */
const styles = StyleSheet.create({
  group: { marginBottom: 10 },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '#F6F6F6',
  },
  chosen: { backgroundColor: '#FBEFD5' },
  name: { flex: 1, fontSize: 15, color: '#333333' },
  price: { marginHorizontal: 8, fontSize: 13, color: '#9A7433' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '3%', rowGap: 8, marginTop: 8 },
});
