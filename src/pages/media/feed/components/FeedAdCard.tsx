/*
 * Draws an ad among the articles, with its sender, a mark that says it is an ad, its text and at
 * most one picture. The card holds no link logic: the whole of it is one button, and the caller
 * decides where a tap leads.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AccountPortrait } from '@/components/selfMedia/AccountPortrait';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { FeedAd } from '../feedItem';
import { FeedImages } from './FeedImages';

/**
 * Unlike an article's card, this one has a single callback, as an ad can't be followed, praised or
 * commented on here.
 */
type Props = { item: FeedAd; onPress(): void };

/**
 * FeedImages takes a list, so the one address is wrapped in an array. A missing or empty address
 * gives an empty array, for which FeedImages draws nothing.
 */
export function FeedAdCard({ item, onPress }: Props) {
  return (
    <ZVTouchableOpacity testID="feed-ad" activeOpacity={0.7} style={styles.card} onPress={onPress}>
      <View style={styles.sender}>
        <AccountPortrait avatar={item.avatar} size={40} />
        <View style={styles.column}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {item.nickname}
            </Text>
            <Text style={styles.chip}>广告</Text>
          </View>
          <Text numberOfLines={1} style={styles.grey}>
            {item.introduction}
          </Text>
        </View>
      </View>
      <Text numberOfLines={3} style={styles.description}>
        {item.description}
      </Text>
      <FeedImages addresses={item.defaultPicUrl ? [item.defaultPicUrl] : []} />
      <View style={styles.more}>
        <Icon name="link" size={14} color="#9DA1A2" />
        <Text style={styles.grey}>点击了解更多</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

/**
 * The name may shrink but the chip doesn't, so a long nickname is cut short and the ad mark stays
 * visible beside it.
 */
const styles = StyleSheet.create({
  card: { padding: 10, backgroundColor: 'white' },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  column: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: '#242935' },
  chip: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#9DA1A2',
    borderRadius: 3,
    fontSize: 10,
    color: '#9DA1A2',
  },
  grey: { fontSize: 12, color: '#808489' },
  description: { marginTop: 10, fontSize: 16, fontWeight: 'bold', color: '#242935' },
  more: { marginTop: 8, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
