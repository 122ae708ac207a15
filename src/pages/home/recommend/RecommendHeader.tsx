/*
 * Turns the header parts into an ordered list of sections, each a condition paired with a function
 * that draws it, and leaves it to `HeaderSections` to show them. Data comes in through `parts` and
 * taps go out through `actions`, so nothing here loads or navigates. Because the component is
 * memoised, the caller has to keep both objects the same as long as nothing has changed.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { AdSwiperView } from '@/components/ads/AdSwiperView';
import type { NewsItem } from '@/components/feed/pressRow';
import { CachedImage } from '@/components/images/CachedImage';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { AdRecord } from '@/services/ads/storedAds';
import { globals } from '@/base/globals';

import { CategoryIconGridView, type IconItem } from '../components/CategoryIconGridView';
import { type HeaderSection, HeaderSections } from '../feed/HeaderSections';
import { HotList } from './HotList';
import { MustReadBox } from './MustReadBox';
import { PinnedArticles } from './PinnedArticles';
import { type SourceVideo, SourceVideos } from './SourceVideos';

/** What stands over the feed; each part shows only when the server sends it. */
export type HeaderParts = {
  adData?: AdRecord[] | null;
  cateData?: IconItem[] | null;
  topArticleData?: NewsItem[] | null;
  mustRead?: NewsItem[] | null;
  /**
   * A single ad, not a list; without an `imgUrl` it gets no section.
   */
  adCenter?: AdRecord | null;
  hotList?: NewsItem[] | null;
  /**
   * Only its truth counts: it can bring up the video section, with just the heading, when there
   * are no videos.
   */
  source?: unknown;
  sourceVideo?: SourceVideo[] | null;
};

/**
 * The underscored members are handed to the rows and the central ad as they are, so they must work
 * without their object as `this`.
 */
export type HeaderActions = {
  carouselItemClick(item: AdRecord): void;
  cateItemClick(item: IconItem): void;
  _pressRow(item: NewsItem): void;
  _adOnPress(linkUrl?: string, showTitlebar?: boolean): void;
  openMustRead(): void;
  openHotRank(): void;
  openResources(): void;
  openVideo(video: SourceVideo): void;
};

type Props = { parts: HeaderParts; actions: HeaderActions; width: number };

/**
 * The memo compares the three props by reference. A new `actions` object on each render would
 * defeat it, and so would equal parts in a new object.
 */
export const RecommendHeader = memo(function RecommendHeader({ parts, actions, width }: Props) {
  const { adData, cateData, topArticleData, mustRead, adCenter, hotList, source, sourceVideo } = parts;
  // The order here is the order on the screen. The functions put off the drawing, and the `!`
  // marks inside them rely on being called only when the condition before them holds. The last
  // section also depends on the platform: on Huawei its condition is false whatever the server
  // sends.
  const sections: HeaderSection[] = [
    [adData, () => <AdSwiperView width={width} data={adData!} autoPlay itemClick={actions.carouselItemClick} />],
    [
      cateData,
      () => <CategoryIconGridView width={width} data={cateData} column={5} cateItemClick={actions.cateItemClick} />,
    ],
    [topArticleData, () => <PinnedArticles data={topArticleData!} onPress={actions._pressRow} />],
    [mustRead, () => <MustReadBox data={mustRead!} width={width} onPress={actions.openMustRead} />],
    [adCenter?.imgUrl, () => <CenterAd ad={adCenter!} width={width} onPress={actions._adOnPress} />],
    [hotList, () => <HotList data={hotList!} onMore={actions.openHotRank} onPress={actions._pressRow} />],
    [
      !globals.__IS_HUAWEI__ && Boolean(source || sourceVideo),
      () => <SourceVideos data={sourceVideo} onMore={actions.openResources} onPress={actions.openVideo} />,
    ],
  ];
  return <HeaderSections sections={sections} />;
});

type CenterAdProps = { ad: AdRecord; width: number; onPress: HeaderActions['_adOnPress'] };

/**
 * The picture leaves 10 free on either side, while its height follows from the full width: at 375
 * it is 355 wide and 108 * 375 / 714, about 56.7, high.
 */
function CenterAd({ ad, width, onPress }: CenterAdProps) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="imagebutton"
      activeOpacity={0.9}
      style={styles.centerAd}
      onPress={() => onPress(ad.linkUrl, ad.showTitlebar)}
    >
      <CachedImage
        source={{ uri: ad.imgUrl }}
        style={[styles.picture, { width: width - 20, height: (108 * width) / 714 }]}
      />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  centerAd: { marginTop: 10, alignItems: 'center' },
  picture: { borderRadius: 5 },
});
