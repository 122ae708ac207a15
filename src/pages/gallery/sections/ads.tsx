/*
 * Holds the gallery's examples for advertising pictures and section titles. Small sample lists at
 * the top feed three components without props, which `adSections` pairs with their titles. Most of
 * the examples are edge cases: empty or null lists, a null entry, a single picture, a video among
 * photos, an overlong title. Presses are answered with a toast where a handler is passed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import logo from '@imgs/module/logo_white.png';
import { AdBannerPager } from '@/components/ads/AdBannerPager';
import { AdImagePagerView } from '@/components/ads/AdImagePagerView';
import { AdSwiperView, type SwiperItem } from '@/components/ads/AdSwiperView';
import { BannerCarouselView } from '@/components/ads/BannerCarouselView';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import { Text } from '@/components/text/Text';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { settings } from '@/settings';

/**
 * Every sample picture gets its address here, so all of them follow `settings.imageHost`.
 */
const picture = (kind: string, number: number) => `${settings.imageHost}/pictures/${kind}/${number}.jpg`;
/**
 * The entries differ in their kind of link, one a plain name and one a phone number. Their
 * pictures are numbers 5 to 7 of "bases".
 */
const ads = ['treasure', 'tel:4001234567', ''].map((linkUrl, index) => ({
  imgUrl: picture('bases', index + 5),
  linkUrl,
}));
const video = { imgUrl: `${settings.dataHost}/videos/yard.mp4`, isVideo: true };
const photos = [1, 2].map((number) => ({ imgUrl: picture('lot', number) }));
const tiles = [1, 2].map((number) => picture('board', number));
/**
 * The index counts from 0 and the toast from 1, so the first picture reports 1.
 */
const tell = (_item: SwiperItem, index: number) => ToastUtils.show(`点了第${index + 1}张`, 0, 1500);

/**
 * `AdSwiperView` is given objects in some places and bare addresses in others, as in `tiles`.
 * `tiles.slice(1)` leaves one picture, to show a swiper with nothing to swipe to, and the last
 * swiper has no data at all.
 */
function Swipers() {
  return (
    <ScrollView>
      <AdSwiperView data={ads} itemClick={tell} autoPlay />
      <View style={styles.gap} />
      <View testID="照片">
        <AdSwiperView
          data={[...photos, video]}
          itemClick={tell}
          fromAucttion
          dotRight={false}
          imageWidth={390}
        />
      </View>
      <View style={styles.tiles}>
        <AdSwiperView data={tiles} itemClick={tell} fromCenterAd />
        <AdSwiperView data={tiles.slice(1)} itemClick={tell} fromCenterAd />
      </View>
      <View style={styles.gap} />
      <BannerCarouselView data={ads} itemClick={tell} />
      <AdSwiperView data={[]} />
    </ScrollView>
  );
}

/**
 * The text under the first banner is empty until `sizeCallback` reports the measured width and
 * height, so it shows that the callback ran. The later banners cover a list with a null entry, an
 * empty list and no list.
 */
function Banners() {
  const [size, setSize] = useState('');
  return (
    <ScrollView>
      <View testID="资讯">
        <AdImagePagerView
          adData={ads}
          marginH={0}
          marginV={0}
          sizeCallback={({ adHeight, adWidth }) => setSize(`${adWidth} × ${adHeight}`)}
        />
      </View>
      <Text style={styles.middle}>{size}</Text>
      <View testID="处置">
        <AdBannerPager adData={[{ imgUrl: picture('banner', 9), linkUrl: 'zc_subscribe' }, null]} />
      </View>
      <AdImagePagerView adData={[{ imgUrl: picture('none', 1) }]} />
      <AdImagePagerView adData={[]} />
      <AdBannerPager adData={null} />
    </ScrollView>
  );
}

/**
 * The rows vary one thing at a time: an icon, a title too long for its line, a view in the middle,
 * and no link for more. The row with the middle view is the only one without a callback.
 */
function TitleRows() {
  const more = () => ToastUtils.show('更多', 0, 1500);
  return (
    <View>
      <SectionTitleRow tag="废钢行情" callback={more} />
      <SectionTitleRow tag="带图标" iconSource={logo} showBotLine callback={more} />
      <SectionTitleRow tag="标题很长的栏目放不下一行也不会把右边的文字挤到两行" callback={more} />
      <SectionTitleRow
        tag="中间"
        moreText="全部"
        middleView={<Text style={styles.middle}>今日更新</Text>}
        bgColor="#F4F8F9"
      />
      <SectionTitleRow tag="没有更多" showMore={false} textStyle={styles.blue} callback={more} />
    </View>
  );
}

/**
 * Each entry has the `title` and `View` that `GalleryPage` reads from a section. The components
 * are passed uncalled, and the page creates them when their section is opened.
 */
export const adSections = [
  { title: '图片轮播', View: Swipers },
  { title: '广告横幅', View: Banners },
  { title: '栏目标题', View: TitleRows },
];

const styles = StyleSheet.create({
  gap: { height: 12 },
  tiles: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 12 },
  middle: { paddingHorizontal: 10, color: '#808080' },
  blue: { color: '#3675FC' },
});
