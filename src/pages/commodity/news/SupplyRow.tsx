/*
 * Draws one offer: title, optional description and a line of chips on the left, the picture on the
 * right. It keeps no state; the caller settles whether the offer was read and what sharing does.
 */
import { StyleSheet, View } from 'react-native';

import { readColor } from '@/components/feed/feedColors';
import type { NewsItem } from '@/components/feed/pressRow';
import { RowPicture } from '@/components/feed/RowPicture';
import { ShareRowButton } from '@/components/feed/ShareRowButton';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { timeColor } from '@/services/CommonUtils';
import { globals } from '@/base/globals';

type Props = { item: NewsItem; isRead: boolean; onShare(): void };

/** Goods on offer with a description. */
export function SupplyRow({ item, isRead, onShare }: Props) {
  const { text, description, time, hits, defaultPicUrl } = item;
  // A colour from `readColor` overrides those of title, description and time alike; without one
  // the styles below hold and the time is coloured by `timeColor`.
  const read = readColor({ isRead });
  // Grows by half of the font setting: 0 gives 22, 4 gives 24.
  const lineHeight = 22 + globals.font / 2;
  // The count of views needs the ternary: with `&&`, a count of 0 would itself be rendered, and
  // React Native refuses bare text in a `View`.
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <Text numberOfLines={3} style={[styles.title, { lineHeight }, read && { color: read }]}>
          {text}
        </Text>
        {description ? (
          <Text numberOfLines={3} style={[styles.description, read && { color: read }]}>
            {description}
          </Text>
        ) : null}
        <View style={styles.chips}>
          <TagTxtView txt={time} color={read ?? timeColor(time).color} />
          {hits ? <TagTxtView txt={`${hits}浏览`} /> : null}
          <ShareRowButton onPress={onShare} />
        </View>
      </View>
      <RowPicture img={defaultPicUrl} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 10, borderBottomWidth: 1, borderBottomColor: '#f1f1f1' },
  column: { flex: 1 },
  title: { fontSize: 17, color: '#000000' },
  description: { marginTop: 5, fontSize: 15, lineHeight: 20, color: '#666666' },
  chips: { marginTop: 5, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
