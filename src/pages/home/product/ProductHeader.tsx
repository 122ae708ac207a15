import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdImagePagerView } from '@/components/ads/AdImagePagerView';
import { AdSwiperView } from '@/components/ads/AdSwiperView';
import { PriceCardSwiper, type QuoteItem } from '@/components/quote/PriceCardSwiper';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import type { AdRecord } from '@/services/ads/storedAds';
import { arrGroupsByRow } from '@/services/CommonUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { SCRAP_STEEL } from '@/services/quotes/sections';

import { ChannelCategoryGridView } from '../components/ChannelCategoryGridView';
import type { IconItem } from '../components/CategoryIconGridView';
import { type HeaderSection, HeaderSections } from '../feed/HeaderSections';
import { AdjustTableCardView } from './AdjustTableCardView';
import { openPriceCard } from './channelLinks';
import type { ChannelParts, IndustryGroup } from './channelParts';
import { NewsNavTabsView } from './ChannelTabs';
import { FlashMarqueeView } from './FlashMarqueeView';
import { FuturesStripView } from './FuturesStripView';
import { IndustryData } from './IndustryData';
import { MarketSentimentView } from './MarketSentimentView';
import { PriceStripView } from './PriceStripView';
import { renderElementPrice, renderZelvoPrice } from './ReferencePrices';
import { RegionalPrices } from './RegionalPrices';

export type ProductHeaderActions = {
  openAd(ad: AdRecord): void;
  openIcon(item: IconItem): void;
  openQuote(card: QuoteItem): void;
  openIndustryGroup(group: IndustryGroup): void;
  openSeries(series: DataSeries): void;
  selectRegions(index: number): void;
  selectNews(index: number): void;
};

type Props = {
  pid: number;
  parts: ChannelParts;
  width: number;
  regionsIndex: number;
  newsNavIndex: number;
  boxTag?: string;
  actions: ProductHeaderActions;
};

/** Channels of industries, which begin with the industry's figures. */
const INDUSTRIES = [2706, 2713, 2716, 2728, 2737, 2744, 2745, 2812];
const BASE_METALS = 7;

const Band = () => <View style={styles.band} />;

/** What stands over the news of a section of the trade; each part shows only when the server sends it. */
export const ProductHeader = memo(function ProductHeader(props: Props) {
  const { pid, parts, width, regionsIndex, newsNavIndex, boxTag, actions } = props;
  const { products, topData2, newsFlash, marketSentiment } = parts;
  const flashList = pid === SCRAP_STEEL ? 'FlashNewsListPage' : 'FlashNewsListPage2';
  const sections: HeaderSection[] = [
    [
      INDUSTRIES.includes(pid) && parts,
      () => (
        <IndustryData
          data={parts.fgcyData}
          width={width}
          onMore={actions.openIndustryGroup}
          onPress={actions.openSeries}
        />
      ),
    ],
    [parts.ad, () => <AdSwiperView width={width} data={parts.ad} autoPlay itemClick={actions.openAd} />],
    [
      products,
      () => (
        <>
          <PriceCardSwiper
            data={arrGroupsByRow(products, 3)}
            loop={false}
            showBottomLine
            tail={pid !== BASE_METALS}
            itemClick={actions.openQuote}
          />
          <Band />
        </>
      ),
    ],
    [
      parts.subscription,
      () => <ChannelCategoryGridView data={parts.subscription} column={5} cateItemClick={actions.openIcon} />,
    ],
    [
      topData2,
      () => (
        <RegionalPrices
          data={topData2}
          selectedIndex={regionsIndex}
          onSelect={actions.selectRegions}
          onPress={() => HttpUtils.navigate('PriceTableSteelPage', { data: topData2, index: regionsIndex })}
        />
      ),
    ],
    [parts.zelvoPrice, () => <><Band />{renderZelvoPrice(parts.zelvoPrice)}</>],
    [parts.elementPrice, () => <><Band />{renderElementPrice(parts.elementPrice)}</>],
    [
      newsFlash,
      () => (
        <>
          <FlashMarqueeView data={newsFlash} onClick={() => HttpUtils.navigate(flashList, { pid })} />
          <Band />
        </>
      ),
    ],
    [
      parts.futures,
      () => (
        <FuturesStripView
          data={parts.futures}
          itemViewStyle={newsFlash.length > 0 && styles.noMargin}
          onClick={() => HttpUtils.navigate('FuturePage1')}
        />
      ),
    ],
    [
      marketSentiment,
      () => (
        <>
          <MarketSentimentView
            data={marketSentiment!}
            moreClick={() => HttpUtils.navigate('SteelAdjustPriceSummary', { pid })}
          />
          <Band />
        </>
      ),
    ],
    [
      parts.topData,
      () => (
        <PriceStripView
          data={parts.topData}
          itemClickAction={(card, index) => openPriceCard(card, index, pid)}
        />
      ),
    ],
    [
      parts.centerText,
      () => (
        <AdjustTableCardView
          data={parts.centerText}
          rowNum={3}
          clickAction={() => HttpUtils.navigate('OtherTablePage', { pName: '焦炭调价' })}
        />
      ),
    ],
    [parts.adCenter, () => <AdImagePagerView adData={parts.adCenter} />],
    [
      parts.newsNav,
      () => <NewsNavTabsView data={parts.newsNav} selectedIndex={newsNavIndex} onClick={actions.selectNews} />,
    ],
    [boxTag, () => <SectionTitleRow tag={boxTag} showMore={false} textStyle={styles.boxTag} />],
  ];
  return <HeaderSections sections={sections} />;
});

const styles = StyleSheet.create({
  band: { height: 10, marginVertical: 5, backgroundColor: '#F4F4F4' },
  noMargin: { marginTop: 0 },
  boxTag: { fontSize: 18, fontWeight: 'bold' },
});
