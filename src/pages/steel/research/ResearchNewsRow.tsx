import { NewsItemView } from '@/components/feed/NewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { openSectionNews } from '@/components/newsList/sectionNews';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** A piece of news beside a section's figures; a tap opens it. */
export function ResearchNewsRow({ row }: { row: NewsItem }) {
  return (
    <ZVTouchableOpacity testID="section-row" activeOpacity={0.7} onPress={() => openSectionNews(row)}>
      <NewsItemView title={row.text} tag={row.channelName} hits={row.hits} time={row.time} img={row.defaultPicUrl} />
    </ZVTouchableOpacity>
  );
}
