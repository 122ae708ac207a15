/*
 * Draws the head of an article's card. The author and the follow button stand side by side as
 * separate buttons, so a tap on one doesn't set off the other, and both only call back to the
 * card.
 */
import { StyleSheet, View } from 'react-native';

import { AccountName } from '@/components/selfMedia/AccountName';
import { AccountPortrait } from '@/components/selfMedia/AccountPortrait';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { ZelvoFeedItem } from '../feedItem';

type Props = { item: ZelvoFeedItem; onOpen(): void; onFollow(): void };

/** Who has written a card's article, and whether the reader follows them. */
export function FeedAuthor({ item, onOpen, onFollow }: Props) {
  // Empty parts fall out before joining, so no separator is left dangling: 12 fans, the time
  // "08:30" and no introduction give "12粉丝 · 08:30". A missing count reads as 0, so the line is
  // never empty.
  const facts = [`${item.countFans ?? 0}粉丝`, item.updateTime, item.introduction].filter(Boolean).join(' · ');
  return (
    <View style={styles.author}>
      <ZVTouchableOpacity testID="feed-author" activeOpacity={0.7} style={styles.person} onPress={onOpen}>
        <AccountPortrait avatar={item.avatar} zelvoSignLevel={item.zelvoSignLevel} size={40} />
        <View style={styles.column}>
          <AccountName name={item.nickname} zelvoSignLevel={item.zelvoSignLevel} style={styles.name} />
          <Text numberOfLines={1} style={styles.facts}>
            {facts}
          </Text>
        </View>
      </ZVTouchableOpacity>
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onFollow}>
        <Text style={[styles.follow, item.isFollow && styles.following]}>{item.isFollow ? '已关注' : '关注'}</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * The person takes all the spare width, which keeps the follow button at the right edge and whole.
 */
const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  column: { flex: 1, gap: 2 },
  name: { fontSize: 15, color: '#242935' },
  facts: { fontSize: 12, color: '#808489' },
  follow: { fontSize: 14, fontWeight: 'bold', color: '#F43530' },
  following: { fontWeight: 'normal', color: '#9DA1A2' },
});
