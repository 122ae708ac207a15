import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { isFollowed, type QuoteFlags } from '@/services/quotes/quote';

type Props = Pick<QuoteFlags, 'isConfig'> & {
  /** Writes under the star what a tap on it does. */
  hasCaption?: boolean;
  onPress(): void;
};

/** The star of a price: red for one that the user follows. */
export function QuoteStar({ isConfig, hasCaption, onPress }: Props) {
  const follows = isFollowed({ isConfig });
  return (
    <ZVTouchableOpacity
      testID="quote-star"
      accessibilityRole="button"
      accessibilityLabel={follows ? '取消订阅' : '订阅'}
      aria-pressed={follows}
      style={styles.star}
      onPress={onPress}
    >
      <Icon name="star" size={24} filled={follows} color={follows ? '#F0443C' : '#B5B5B5'} />
      {hasCaption && (
        <Text fixedSize style={styles.caption}>
          {follows ? '取消' : '订阅'}
        </Text>
      )}
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // Wider than the picture, so that a thumb finds it.
  star: { width: 48, alignSelf: 'stretch', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  caption: { marginTop: 2, fontSize: 12, color: '#999999' },
});
