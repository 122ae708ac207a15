/*
 * A dark pill with an icon and a caption that only reports its press; `CoverField` uses it to
 * replace a cover.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Lies in the corner of a chosen picture or video, to choose another. */
export const ChangeButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} hitSlop={8} style={styles.button} onPress={onPress}>
    <Icon name="refresh" size={14} color="white" />
    <Text fixedSize style={styles.text}>
      {text}
    </Text>
  </ZVTouchableOpacity>
);

/**
 * Positioned absolutely, 10 from the right and bottom of its parent, so it takes no room in the
 * layout. It has to come after the picture among its siblings to be drawn on top.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  text: { fontSize: 13, color: 'white' },
});
