/*
 * Draws one news item with its title, category tag and time. It keeps no state: the parent says
 * whether the item was read and supplies separate actions for the row and the tag. Being read
 * overrides the other colours.
 */
import { StyleSheet, View } from 'react-native';

import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { newTimeColor } from '@/services/values/timeColors';

import { categoryColor, type TabNews } from './newsChannels';

type Props = { news: TabNews; isRead: boolean; onPress(): void; onCategory(): void };

const READ = '#D3D3D3';

/** A row of the news tab; its category leads to more of the kind. */
export function TabNewsRow({ news: { title, time, categoryName }, isRead, onPress, onCategory }: Props) {
  // A time that `newTimeColor` accepts is red, others are gray; for a read row this result goes
  // unused.
  const timeColor = newTimeColor(time) ? 'red' : 'gray';
  const tagColor = isRead ? READ : categoryColor(categoryName ?? '');
  // Without a category an empty view takes the tag's place. With `space-between` a single child
  // would move to the start, so the time would jump from the right edge to the left.
  return (
    <ZVTouchableOpacity activeOpacity={1} style={styles.row} onPress={onPress}>
      <Text numberOfLines={2} style={[styles.title, isRead && styles.read]}>
        {title}
      </Text>
      <View style={styles.facts}>
        {categoryName ? (
          <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onCategory}>
            <TagTxtView txt={categoryName} color={tagColor} borderColor={tagColor} />
          </ZVTouchableOpacity>
        ) : (
          <View />
        )}
        <Text style={[styles.time, { color: isRead ? READ : timeColor }]}>{time}</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { padding: 12, gap: 8 },
  title: { fontSize: 15, color: '#606060' },
  read: { color: READ },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  time: { fontSize: 12 },
});
