import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { CachedImage } from '@/components/images/CachedImage';
import { RecordView } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getImageUrl } from '@/services/images/images';
import { globals } from '@/base/globals';

import type { DisposalPromotionItem } from './olderIndex';

type Props = { data: readonly DisposalPromotionItem[][]; callback(item: DisposalPromotionItem): void };

const GAP = 18;
const COLUMNS = 2;
const NAME_HEIGHT = 24;

/** Merchants, two at a time, that move up by themselves. */
export function PromoCarouselView({ data, callback }: Props) {
  const width = (globals.__ScreenWidth__ - GAP) / COLUMNS;
  const height = (180 * width) / 320;
  const renderMerchant = (item: DisposalPromotionItem) => (
    <ZVTouchableOpacity accessibilityRole="button" style={{ width }} onPress={() => callback(item)}>
      <CachedImage source={{ uri: getImageUrl(width, height, item.imgUrl) }} resizeMode="stretch" style={{ width, height }} />
      {!!item.text && (
        <Text numberOfLines={1} style={styles.name}>
          {item.text}
        </Text>
      )}
    </ZVTouchableOpacity>
  );
  return (
    <Carousel
      vertical
      autoPlay
      swipeable={false}
      marks="none"
      data={data}
      style={[styles.carousel, { height: height + NAME_HEIGHT + globals.font }]}
      renderPage={(page) => (
        <View style={styles.page}>
          {page.slice(0, COLUMNS).map((item, index) => (
            <RecordView key={index} record={item} render={() => renderMerchant(item)} />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden', backgroundColor: 'white' },
  page: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  name: { lineHeight: NAME_HEIGHT, textAlign: 'center', fontSize: 14, color: '#454545' },
});
