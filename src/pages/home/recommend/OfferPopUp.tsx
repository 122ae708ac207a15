/*
 * Covers its parent with a dark shade and puts the offer's picture and a close button on top. It
 * decides nothing itself: the caller mounts it, and both taps are passed back.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';
import { globals } from '@/base/globals';
import offer from '@imgs/bottleSale.png';

type Props = { width: number; onPress(): void; onClose(): void };

/** The offer of the fans' season, over the whole channel. */
export function OfferPopUp({ width, onPress, onClose }: Props) {
  // The picture takes 70 % of the width with 15 % on the left, so it is centred. At 400 by 800 it
  // is 280 wide and 350 high, 60 from the left and 56 from the top.
  const height = globals.__ScreenHeight__;
  return (
    <View testID="offer" style={styles.cover}>
      <View style={styles.shade} />
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel="粉丝福利季"
        style={{ marginLeft: width * 0.15, marginTop: height * 0.07 }}
        onPress={onPress}
      >
        <Image
          source={offer}
          resizeMode="stretch"
          style={{ width: width * 0.7, height: (height * 7) / 16 }}
        />
      </Pressable>
      <IconButton label="关闭" name="close" size={40} color="white" style={styles.close} onPress={onClose} />
    </View>
  );
}

/**
 * The shade is a view of its own because opacity applies to children too: on `cover` it would make
 * the picture and the button pale as well. It comes first in the cover, so the others are drawn
 * above it.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.4 },
  close: { alignSelf: 'center', marginTop: 20 },
});
