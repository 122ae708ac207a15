/*
 * Draws a centred button with one line of title and a chevron that points up while the category
 * menu is open. It keeps no state: the screen passes isOpen and flips it in onPress.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { title: string; isOpen: boolean; onPress(): void };

/** The chosen category as the title of its screen; a tap offers the others. */
export const CategoryTitle = ({ title, isOpen, onPress }: Props) => (
  <ZVTouchableOpacity accessibilityRole="button" aria-expanded={isOpen} style={styles.title} onPress={onPress}>
    <Text fixedSize numberOfLines={1} style={styles.text}>
      {title}
    </Text>
    <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color="white" />
  </ZVTouchableOpacity>
);

/**
 * Only the text may shrink, so a long title is cut and the chevron stays visible.
 */
const styles = StyleSheet.create({
  title: { minWidth: '50%', minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { flexShrink: 1, fontSize: 18, color: 'white' },
});
