import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

import { FeedText } from './FeedText';
import { RowPicture } from './RowPicture';
import { TimelineRail } from './TimelineRail';

type Props = {
  title?: string | null;
  time?: string | null;
  img?: string | null;
  isFirst?: boolean;
  isLast?: boolean;
  /** 0 shows the whole title. */
  numberOfLines?: number;
  isRead?: boolean;
  selectable?: boolean;
  /** Draws the bracketed name that opens the title in blue. */
  isIron?: boolean;
};

/** A row of a timeline of news: the time, the title and an optional picture. */
export function TimelineNewsRowView({ title, img, isFirst, isLast, isIron, ...row }: Props) {
  return (
    <View style={styles.row}>
      <TimelineRail width={16} color="#E6E6E6" above={14} isFirst={isFirst} isLast={isLast} />
      <View style={styles.content}>
        <FeedText
          {...row}
          timeFirst
          titleBase="#454545"
          title={isIron ? <IronTitle title={title ?? ''} /> : title}
        />
        <RowPicture img={img} />
      </View>
    </View>
  );
}

function IronTitle({ title }: { title: string }) {
  const nameEnd = title.indexOf('】') + 1;
  return (
    <>
      {nameEnd > 0 && <Text style={styles.name}>{title.slice(0, nameEnd)}</Text>}
      {title.slice(nameEnd)}
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10, flexDirection: 'row' },
  content: { flex: 1, flexDirection: 'row', paddingTop: 9, paddingBottom: 8, paddingLeft: 6 },
  name: { color: '#0A70E2' },
});
