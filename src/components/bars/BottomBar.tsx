import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import type { GlyphName } from '@/components/icons/glyphs';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** The row at the lower edge of a listing. */
export const BottomBar = ({ children }: { children: ReactNode }) => <View style={styles.bar}>{children}</View>;

type ItemProps = { icon: GlyphName; text: string; color?: string; filled?: boolean; onPress(): void };

export function BarItem({ icon, text, color = '#333333', filled, onPress }: ItemProps) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={styles.item} onPress={onPress}>
      <Icon name={icon} size={21} color={color} filled={filled} />
      <FittedText fixedSize style={styles.itemText}>
        {text}
      </FittedText>
    </ZVTouchableOpacity>
  );
}

type FavouriteProps = { isFavorite?: boolean | null; onPress(): void };

export const FavouriteItem = ({ isFavorite, onPress }: FavouriteProps) => (
  <BarItem
    icon="star"
    text="收藏"
    color={isFavorite ? 'red' : undefined}
    filled={Boolean(isFavorite)}
    onPress={onPress}
  />
);

type ButtonProps = { text: string; color: string; disabled?: boolean; share?: number; onPress(): void };

/** A large button; several share the room that the small ones leave. */
export function BarButton({ text, color, disabled, share = 3, onPress }: ButtonProps) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      style={[styles.button, { flex: share, backgroundColor: color }]}
      onPress={onPress}
    >
      <FittedText fixedSize style={styles.buttonText}>
        {text}
      </FittedText>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EFEFEF',
    backgroundColor: 'white',
  },
  item: { minWidth: 54, alignItems: 'center', gap: 2 },
  itemText: { fontSize: 13, color: '#333333' },
  button: { minHeight: 40, paddingHorizontal: 10, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, color: 'white' },
});
