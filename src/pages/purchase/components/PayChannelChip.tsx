/*
 * Draws one channel as a chip that screen readers meet as a checkbox. isCheck comes from outside
 * and drives the accessibility state, the colours and the tick together. A tap merely reports the
 * channel, so the look changes once the owner passes a new isCheck.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { ChannelItem } from '../ChannelChoice';

/**
 * Serves both as the chip's side padding and in sizing its text: a width of 78 leaves 78 - 2 * 4 =
 * 70 points for the name.
 */
const PADDING = 4;

type Props = {
  data: ChannelItem;
  width: number;
  isCheck: boolean;
  itemDidSelected(channel: ChannelItem): void;
};

export function PayChannelChip({ data, width, isCheck, itemDidSelected }: Props) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isCheck}
      activeOpacity={0.7}
      style={[styles.chip, { width }, isCheck && styles.checked]}
      onPress={() => itemDidSelected(data)}
    >
      <FittedText style={[styles.text, { fontSize: gridNameSize(14, width - 2 * PADDING) }, isCheck && styles.checkedText]}>
        {data.text}
      </FittedText>
      {isCheck && (
        <View style={styles.mark}>
          <Icon name="check" size={10} color="white" strokeWidth={4} />
        </View>
      )}
    </ZVTouchableOpacity>
  );
}

/**
 * The mark hangs 5 points outside the top right corner, so the chip must not clip its overflow.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 38,
    paddingHorizontal: PADDING,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#F4F4F4',
  },
  checked: { backgroundColor: '#FFECEB' },
  text: { textAlign: 'center', color: '#777777' },
  checkedText: { color: '#F5403E' },
  mark: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#F5403E',
  },
});
