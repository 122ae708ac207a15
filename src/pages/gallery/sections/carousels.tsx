/*
 * Shows carousels that loop, advance by themselves, count pages, run vertically or change length,
 * and a notice card. Their data are short strings made on the spot, which the two draw functions
 * turn into elements; the notice card gets the same strings wrapped in objects. The only state is
 * the page count of one carousel, but a change to it redraws the whole component, so the others
 * get new arrays with equal content too.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/carousel/Carousel';
import { NoticeCarouselCardView } from '@/components/carousel/NoticeCarouselCardView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ToastUtils } from '@/services/alerts/ToastUtils';

import { Case } from './Case';

const COLORS = ['#3F7BE4', '#2AAB5A', '#E8590C', '#8557D3'];
const pages = (count: number) => Array.from({ length: count }, (_, index) => `第${index + 1}页`);

/**
 * The remainder keeps the colour lookup inside the list: index 4 would give 4 % 4 = 0, the first
 * colour again, where a plain lookup would give undefined.
 */
const drawPage = (text: string, index: number): ReactNode => (
  <ZVTouchableOpacity
    activeOpacity={0.9}
    style={[styles.page, { backgroundColor: COLORS[index % COLORS.length] }]}
    onPress={() => ToastUtils.show(`点了${text}`, 0, 1500)}
  >
    <Text style={styles.text}>{text}</Text>
  </ZVTouchableOpacity>
);

const drawNotice = (text: string): ReactNode => (
  <View style={styles.notice}>
    <Text>{text}：江岭废钢采购价上调30元/吨</Text>
  </View>
);

function Carousels() {
  // Each tap steps the count from 2 through 3, 4, 0 and 1 back to 2, since (4 + 1) % 5 is 0. The
  // carousel thus meets an empty list and a single page while it stays mounted.
  const [count, setCount] = useState(2);
  return (
    <ScrollView>
      <Case name="循环">
        <Carousel data={pages(3)} renderPage={drawPage} style={styles.carousel} />
      </Case>
      <Case name="自动">
        <Carousel data={pages(3)} renderPage={drawPage} style={styles.carousel} autoPlay interval={1} />
      </Case>
      <Case name="不循环，计数">
        <Carousel data={pages(3)} renderPage={drawPage} style={styles.carousel} loop={false} marks="counter" />
      </Case>
      <Case name="向上">
        <Carousel data={pages(3)} renderPage={drawNotice} style={styles.ticker} vertical autoPlay interval={2} marks="none" />
      </Case>
      <Case name="页数会变">
        <ZVTouchableOpacity onPress={() => setCount((count + 1) % 5)}>
          <Text style={styles.link}>{`共${count}页`}</Text>
        </ZVTouchableOpacity>
        <Carousel data={pages(count)} renderPage={drawPage} style={styles.carousel} />
      </Case>
      <Case name="公告卡片">
        <NoticeCarouselCardView
          data={pages(5).map((text) => ({ text }))}
          rowNum={2}
          rowItemClickAction={({ text }) => ToastUtils.show(`点了${text}`, 0, 1500)}
        />
      </Case>
    </ScrollView>
  );
}

export const carouselSections = [{ title: '轮播', View: Carousels }];

const styles = StyleSheet.create({
  carousel: { height: 110, borderRadius: 10 },
  ticker: { height: 40, backgroundColor: '#F4F8F9' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notice: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  text: { fontSize: 20, color: 'white' },
  link: { marginBottom: 8, fontSize: 16, color: '#3675FC' },
});
