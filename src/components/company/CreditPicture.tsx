import { LinearGradient } from 'expo-linear-gradient';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';

type Props = {
  address?: string | null;
  /** How many diamonds the company has earned; at most five are drawn. */
  period?: number | null;
  style: StyleProp<ImageStyle>;
};

const MOST_DIAMONDS = 5;
const GOLD = ['#8A5A12', '#D9A441'] as const;

/** A company's picture with its credit along the lower edge. */
export function CreditPicture({ address, period, style }: Props) {
  const diamonds = Math.min(Math.floor(Number(period) || 0), MOST_DIAMONDS);
  return (
    <CachedImage
      source={{ uri: address }}
      fallbackSource={noPicture}
      loadingIndicatorStyle="none"
      style={[styles.picture, style]}
    >
      {diamonds > 0 && (
        <LinearGradient
          accessible
          accessibilityLabel={`信用${diamonds}钻`}
          colors={GOLD}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.bar}
        >
          <Text fixedSize numberOfLines={1} style={styles.label}>
            信用
          </Text>
          {Array.from({ length: diamonds }, (_, index) => (
            <Icon key={index} name="diamond" size={11} color="white" filled />
          ))}
        </LinearGradient>
      )}
    </CachedImage>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 10 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 22,
    paddingLeft: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 1,
  },
  label: { flexShrink: 0, marginRight: 2, fontSize: 11, fontWeight: 'bold', color: 'white' },
});
