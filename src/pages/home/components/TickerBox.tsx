import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

const LINE = 20;

type Props = {
  texts: readonly (string | null | undefined)[];
  sign: ImageSourcePropType;
  signWidth?: number;
  signHeight?: number;
  height?: number;
  /** Of the screen. */
  width: number;
  testID?: string;
  onPress(): void;
};

/** A box with a sign, beside which short texts take turns. */
export function TickerBox({
  texts,
  sign,
  signWidth = 46.32,
  signHeight = 40,
  height: usualHeight = 60,
  width,
  ...touch
}: Props) {
  // Two lines fit in whatever size the reader chose.
  const height = Math.max(usualHeight, 2 * LINE + globals.font);
  return (
    <ZVTouchableOpacity {...touch} activeOpacity={0.9} style={[styles.box, { height }]}>
      <Image source={sign} style={[styles.sign, { width: signWidth, height: signHeight }]} />
      <Carousel
        data={texts}
        vertical
        swipeable={false}
        autoPlay
        marks="none"
        style={{ width: width - 40 - 5 - signWidth, height }}
        renderPage={(text) => (
          <View style={styles.page}>
            <Text numberOfLines={2} style={styles.text}>
              {text}
            </Text>
          </View>
        )}
      />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: 10,
    marginTop: 10,
    paddingHorizontal: 10,
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '#F4F8F9',
  },
  sign: { marginRight: 5 },
  page: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: LINE, color: '#333333' },
});
