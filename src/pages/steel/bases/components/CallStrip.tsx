import { StyleSheet } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** A picture along the bottom of a company's screen that calls the company. */
export function CallStrip({ picture, onPress }: { picture: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="拨打电话" activeOpacity={0.9} onPress={onPress}>
      <CachedImage source={{ uri: picture }} resizeMode="stretch" style={styles.strip} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({ strip: { width: '100%', aspectRatio: 640 / 95 } });
