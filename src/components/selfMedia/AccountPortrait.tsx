/*
 * Draws an account's picture as a circle and lays a check mark over its lower right corner for one
 * sign level. The local picture `noPortrait` serves both as default and as fallback source.
 */
import { StyleSheet, View } from 'react-native';

import noPortrait from '@imgs/other/no_portrait.png';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { getImageUrl } from '@/services/images/images';

type Props = {
  /**
   * When this is empty, `getImageUrl` is not called and the empty value itself becomes the `uri`.
   */
  avatar?: string | null;
  /** 2 adds the badge of those whose identity was checked. */
  zelvoSignLevel?: unknown;
  /**
   * Side of the square, also asked of `getImageUrl`; half of it is the corner radius, so 40 gives
   * 20 and a circle.
   */
  size: number;
};

/**
 * Compared strictly, so the string `'2'` gets no badge.
 */
const VERIFIED = 2;

/** The round picture of a self-media account. */
export function AccountPortrait({ avatar, zelvoSignLevel, size }: Props) {
  return (
    <View style={{ width: size, height: size }}>
      <CachedImage
        source={{ uri: avatar && getImageUrl(size, size, avatar) }}
        defaultSource={noPortrait}
        fallbackSource={noPortrait}
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
      {zelvoSignLevel === VERIFIED && (
        <View style={styles.verified} testID="verified">
          <Icon name="check" size={10} strokeWidth={4} color="white" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  verified: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5A623',
  },
});
