/*
 * Lists titles as numbered rows and passes the tapped title to onPress. One colour table, read by
 * index, decides both the colour of the number and whether a flame follows the title.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** The colours of the first places; the others are plain. */
const PLACES = ['#EF5D3D', '#EF5D3D', '#F6610B'];

type Props = { titles: readonly string[]; onPress(title: string): void };

/** The articles that are searched for most; a tap searches for the title. */
export function HotArticles({ titles, onPress }: Props) {
  // Without titles the heading goes too, which covers the time before the request has answered.
  if (!titles.length) return null;
  // Index 0 shows 1 in #EF5D3D with a filled flame, and index 2 shows 3 in #F6610B with an
  // unfilled one. Index 3 finds no colour, so its number falls back to #333333 and there is no
  // flame.
  return (
    <View testID="hot-articles" style={styles.section}>
      <Text style={styles.heading}>最热文章</Text>
      {titles.map((title, index) => (
        <ZVTouchableOpacity
          key={index}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={styles.row}
          onPress={() => onPress(title)}
        >
          <Text lines={1} style={styles.title}>
            <Text style={[styles.place, { color: PLACES[index] ?? '#333333' }]}>{`${index + 1} `}</Text>
            {title}
          </Text>
          {PLACES[index] && <Icon name="flame" size={16} color={PLACES[index]} filled={index < 2} />}
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 18, marginHorizontal: 15 },
  heading: { marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  row: { minHeight: 42, paddingVertical: 5, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontSize: 15, color: '#333333' },
  place: { fontSize: 16, fontWeight: 'bold' },
});
