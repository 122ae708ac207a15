/*
 * Draws the inside of the quote box: a heading on a gradient, a price input and the buttons to
 * send or cancel. The typed price lives here as a text and leaves only through submitQuotePrice.
 * An empty price is passed on as well, so refusing it is up to the parent. Closing the box is also
 * the parent's part.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { wholeAmount } from '@/services/values/wholeAmount';
import { globals } from '@/base/globals';

/**
 * Height as a share of the width. On a screen 375 wide the box is 335 wide and at least 234.5
 * high.
 */
const HEIGHT = 0.7;
/**
 * Also a share of the width, not of the height: 335 gives a heading about 99 high. With 50 for the
 * buttons, about 85 remain for the input, which needs 60.
 */
const TOP = 189 / 638;

type Props = {
  /** A price that could not be sent. */
  unsent?: string;
  submitQuotePrice(price: string): void;
  hideOverlayView(): void;
};

/** Takes a price in whole yuan. */
export function QuotePriceInputView({ unsent = '', submitQuotePrice, hideOverlayView }: Props) {
  // unsent only gives the first value; a change of it while the view is mounted doesn't reach the
  // input. Each later text passes through wholeAmount first, so the field shows its result and not
  // the raw typing.
  const [price, setPrice] = useState(unsent);
  // The same 40 as in the width that the page gives its ModalBox; change both together.
  const width = globals.__ScreenWidth__ - 40;
  return (
    <View style={[styles.box, { width, minHeight: width * HEIGHT }]}>
      <LinearGradient colors={['#5B95FF', colors.accent]} style={[styles.top, { height: width * TOP }]}>
        <Text fixedSize style={styles.heading}>
          我要报价
        </Text>
      </LinearGradient>
      <View style={styles.middle}>
        <TextInput
          fixedSize
          style={styles.input}
          value={price}
          placeholder="请输入您的报价"
          placeholderTextColor={colors.placeholder}
          keyboardType="numeric"
          onChangeText={(text) => setPrice(wholeAmount(text))}
        />
      </View>
      <View style={styles.buttons}>
        <ZVTouchableOpacity accessibilityRole="button" style={[styles.button, styles.submit]} onPress={() => submitQuotePrice(price)}>
          <Text fixedSize style={[styles.buttonText, { color: 'white' }]}>
            报价
          </Text>
        </ZVTouchableOpacity>
        <ZVTouchableOpacity accessibilityRole="button" style={styles.button} onPress={hideOverlayView}>
          <Text fixedSize style={styles.buttonText}>
            取消
          </Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: 'white' },
  top: { alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: 22, fontWeight: 'bold', color: 'white' },
  middle: { flex: 1, justifyContent: 'center' },
  input: { height: 60, paddingHorizontal: 20, textAlign: 'center', fontSize: 24, color: 'black' },
  buttons: { height: 50, flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  submit: { backgroundColor: colors.accent },
  buttonText: { fontSize: 18, color: 'black' },
});
