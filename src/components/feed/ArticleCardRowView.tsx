import { StyleSheet, View } from 'react-native';

import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { readColor } from './feedColors';
import { RowPicture } from './RowPicture';

type Props = {
  title?: string | null;
  description?: string | null;
  time?: string | null;
  hits?: number | null;
  img?: string | null;
  isRead?: boolean;
  onPress?(): void;
};

/** An article with the beginning of its text. */
export function ArticleCardRowView({ title, description, time, hits, img, isRead, onPress }: Props) {
  const read = readColor({ isRead });
  return (
    <ZVTouchableOpacity disabled={!onPress} style={styles.row} onPress={onPress}>
      <View style={styles.column}>
        <Text numberOfLines={1} style={[styles.title, read && { color: read }]}>
          {title}
        </Text>
        <Text numberOfLines={2} style={[styles.description, read && { color: read }]}>
          {description}
        </Text>
        <View style={styles.tags}>
          <TagTxtView txt={time} />
          <TagTxtView txt={`浏览${hits ?? 0}`} />
        </View>
      </View>
      <RowPicture img={img} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { padding: 12, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  column: { flex: 1 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#222222' },
  description: { marginVertical: 6, fontSize: 13, lineHeight: 18, color: '#CFA979' },
  tags: { flexDirection: 'row', gap: 10 },
});
