/*
 * Draws a sample row as a news item, passing its fields on under the names that `NewsItemView`
 * expects.
 */
import { View } from 'react-native';

import { NewsItemView } from '@/components/feed/NewsItemView';

export type SampleRow = { id: number; text: string; time: string; hits: number; defaultPicUrl: string };

export function FeedRow({ row }: { row: SampleRow }) {
  return (
    <View testID="gallery-row">
      <NewsItemView title={row.text} time={row.time} hits={row.hits} img={row.defaultPicUrl} />
    </View>
  );
}
