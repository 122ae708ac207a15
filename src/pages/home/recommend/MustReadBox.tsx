import { Image, StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import type { NewsItem } from '@/components/feed/pressRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import sign from '@imgs/dataSpeci.png';

const HEIGHT = 60;
const SIGN_WIDTH = 46.32;

type Props = { data: readonly NewsItem[]; width: number; onPress(): void };

/** The titles that everyone should read, one after the other from the last to the first. */
export function MustReadBox({ data, width, onPress }: Props) {
  return (
    <ZVTouchableOpacity testID="must-read" activeOpacity={0.9} style={styles.box} onPress={onPress}>
      <Image source={sign} style={styles.sign} />
      <Carousel
        data={[...data].reverse()}
        vertical
        swipeable={false}
        autoPlay
        marks="none"
        style={{ width: width - 40 - 5 - SIGN_WIDTH, height: HEIGHT }}
        renderPage={({ text }) => (
          <View style={styles.page}>
            <Text numberOfLines={2} style={styles.title}>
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
    height: HEIGHT,
    marginHorizontal: 10,
    marginTop: 10,
    paddingHorizontal: 10,
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '#F4F8F9',
  },
  sign: { width: SIGN_WIDTH, height: 40, marginRight: 5 },
  page: { flex: 1, justifyContent: 'center' },
  title: { fontSize: 14, lineHeight: 20, color: '#333333' },
});
