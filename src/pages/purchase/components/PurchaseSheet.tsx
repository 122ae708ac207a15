/*
 * Puts the channel chips and the price cards into one modal, above a bar that shows the total and
 * submits. The upper part scrolls while the bar stays in place. The choices live with the owner:
 * chips report to choice and cards to onChoose, and the owner feeds back index and price, from
 * which the sheet derives just the saving.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type PayPriceOption, savingOf } from '@/services/payment/prices';
import { globals } from '@/base/globals';

import type { ChannelChoice } from '../ChannelChoice';
import { ChannelChips } from './ChannelChips';
import { MemberPriceCards } from './MemberPriceCards';

type Props = {
  open: boolean;
  onClose(): void;
  choice: ChannelChoice;
  options: readonly PayPriceOption[];
  index: number;
  onChoose(index: number): void;
  /** What would be charged now; nothing while it isn't known. */
  price?: PayPriceOption;
  /**
   * The whole bar is the button, and it can be pressed while price is still undefined, so the
   * handler has to be ready for that.
   */
  onSubmit(): void;
};

/** Where the member centre's users choose their channels and pay. */
export function PurchaseSheet({ open, onClose, choice, options, index, onChoose, price, onSubmit }: Props) {
  // The scrolling part is 200 points shorter than the screen, 600 on a screen of 800, which leaves
  // room for the bar. Without a price both labels stay, with nothing after them.
  return (
    <ModalBox open={open} onClose={onClose} closedBy={['backdrop']} backdropOpacity={0.2} testID="purchase-sheet">
      <ScrollView style={{ height: globals.__ScreenHeight__ - 200 }} contentContainerStyle={styles.content}>
        <Text style={styles.title}>选择频道</Text>
        <ChannelChips choice={choice} />
        <MemberPriceCards isInSheet options={options} index={index} onChoose={onChoose} />
      </ScrollView>
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.9} style={styles.bar} onPress={onSubmit}>
        <View style={styles.sum}>
          <Text style={styles.text}>总价:</Text>
          <Text style={styles.total}>{price?.specialPrice}</Text>
          <Text style={styles.text}>{`已优惠：${price ? savingOf(price) : ''}`}</Text>
        </View>
        <View style={styles.open}>
          <Text style={styles.openText}>立即开通</Text>
        </View>
      </ZVTouchableOpacity>
    </ModalBox>
  );
}

/**
 * The bar is split 7 to 3 between sum and submit label. It has a minimum height only, so it grows
 * when the sum wraps.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  title: { margin: 15, fontSize: 18, color: '#333333' },
  bar: { flexDirection: 'row', minHeight: 56 },
  sum: {
    flex: 7,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    alignContent: 'center',
    paddingLeft: 15,
    backgroundColor: '#FDE1AF',
  },
  text: { fontSize: 14, color: '#3E2813' },
  total: { marginLeft: 4, marginRight: 12, fontSize: 20, fontWeight: 'bold', color: '#3E2813' },
  open: { flex: 3, alignItems: 'center', justifyContent: 'center', backgroundColor: '#23221C' },
  openText: { fontSize: 16, color: '#E8BE72' },
});
