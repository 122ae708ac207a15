/*
 * Titles and lays out the prices as cards. PriceChoice gets the options and the chosen index,
 * along with functions that style and fill a card according to whether it is on. The choice isn't
 * kept here: a new index goes out through onChoose, and the owner has to pass it back in for the
 * highlight to move.
 */
import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { PriceChoice } from '@/components/payment/PriceChoice';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { isDiscounted, type PayPriceOption } from '@/services/payment/prices';
import { globals } from '@/base/globals';

type Props = {
  options: readonly PayPriceOption[];
  /**
   * Points into options, so the owner has to adjust it when that list changes.
   */
  index: number;
  onChoose(index: number): void;
  /** In the purchase sheet the cards are smaller and cast a shadow. */
  isInSheet?: boolean;
};

/** The member centre's prices, one card for each number of years. */
export function MemberPriceCards({ options, index, onChoose, isInSheet = false }: Props) {
  // At a screen width of 375, cellWidth gets 315 in the sheet and 325 outside it, to be split
  // among three cards.
  const width = cellWidth(globals.__ScreenWidth__ - (isInSheet ? 60 : 50), 3);
  const minHeight = globals.__IS_ANDROID__ ? 110 : 130;
  // The order of the card styles matters: chosen comes after card, so its gold background replaces
  // the white one.
  return (
    <View>
      <Text style={styles.title}>购买优惠</Text>
      <PriceChoice
        options={options}
        index={index}
        onChoose={onChoose}
        style={styles.cards}
        cardStyle={(on) => [styles.card, { width, minHeight }, on && styles.chosen, isInSheet && styles.raised]}
      >
        {(option, on) => (
          <>
            <Text style={styles.time}>{`${option.longTime}年`}</Text>
            <PriceText style={[styles.price, on && styles.chosenPrice]}>{`￥${option.specialPrice}`}</PriceText>
            <PriceText style={[styles.note, on && styles.chosenNote, option.longTime !== 1 && styles.struck]}>
              {isDiscounted(option) ? option.costPrice : '暂无折扣'}
            </PriceText>
          </>
        )}
      </PriceChoice>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 14, marginLeft: 15, fontSize: 18, color: '#E8BE72' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: 10 },
  card: { alignItems: 'center', justifyContent: 'center', gap: 6, borderRadius: 8, backgroundColor: 'white' },
  chosen: { backgroundColor: '#EFD183' },
  raised: { boxShadow: '0 1px 6px rgba(0, 0, 0, 0.15)' },
  time: { fontSize: 15, color: '#3E2813' },
  price: { fontSize: 20, fontWeight: 'bold', color: '#FE0000' },
  chosenPrice: { color: '#3E2813' },
  note: { fontSize: 12, color: '#CCCCCC' },
  chosenNote: { color: '#B9936E' },
  struck: { textDecorationLine: 'line-through' },
});
