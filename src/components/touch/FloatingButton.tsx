/*
 * Fills a DraggableButton with a disc that holds an icon above a short text, and hands the other
 * props through to it.
 */
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';

import { DraggableButton } from './DraggableButton';

type Props = {
  icon: GlyphName;
  text: string;
  label: string;
  testID: string;
  isHidden?: boolean;
  onPress(): void;
};

/** A disc that floats over a list, wherever the reader drags it. */
export function FloatingButton({ icon, text, ...button }: Props) {
  // The button is 80 wide and the disc 60, centred in it, so a tap up to 10 beside the disc still
  // counts.
  return (
    <DraggableButton size={80} {...button}>
      <View style={styles.disc}>
        <Icon name={icon} size={26} color="white" />
        <Text fixedSize style={styles.text}>
          {text}
        </Text>
      </View>
    </DraggableButton>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3675FC',
    boxShadow: '0 2px 8px rgba(0,0,0,0.25)',
  },
  text: { fontSize: 11, lineHeight: 14, color: 'white' },
});
