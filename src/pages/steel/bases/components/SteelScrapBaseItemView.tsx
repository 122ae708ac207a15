import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { YardFollowUtils } from '@/services/market/YardFollowUtils';

import type { ScrapBaseSummary } from '../base';
import { IntegrityMark } from './IntegrityMark';

type Props = {
  base: ScrapBaseSummary;
  index: number;
  onPress(base: ScrapBaseSummary): void;
  onFollowStart(): void;
  /** Gets the base after a success only. */
  onFollowEnd(base?: ScrapBaseSummary, index?: number): void;
  onPressAddress(base: ScrapBaseSummary): void;
};

/** A scrap base that can be followed and found on a map right from the list. */
export function SteelScrapBaseItemView({ base, index, ...actions }: Props) {
  const { corpName, credit, isFollow, firstAvatar, introduction, address } = base;
  const follow = () =>
    YardFollowUtils.followAction(isFollow, base, index, actions.onFollowStart, actions.onFollowEnd);
  return (
    <ZVTouchableOpacity testID="scrap-base" activeOpacity={0.7} style={styles.row} onPress={() => actions.onPress(base)}>
      <View style={styles.line}>
        {credit ? <IntegrityMark /> : null}
        <Text numberOfLines={1} style={styles.name}>
          {corpName}
        </Text>
        <ZVTouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={[styles.chip, isFollow && styles.followedChip]}
          onPress={follow}
        >
          <Text style={[styles.chipText, isFollow && styles.followed]}>{isFollow ? '取消关注' : '关注'}</Text>
        </ZVTouchableOpacity>
      </View>
      <View style={styles.content}>
        <CachedImage
          source={{ uri: firstAvatar }}
          fallbackSource={noPicture}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.introduction}>
            {introduction}
          </Text>
          {address ? (
            <ZVTouchableOpacity
              accessibilityRole="button"
              accessibilityHint="在地图中打开"
              activeOpacity={0.7}
              style={styles.line}
              onPress={() => actions.onPressAddress(base)}
            >
              <Icon name="pin" size={16} color="#52A7ED" />
              <Text numberOfLines={1} style={styles.address}>
                {address}
              </Text>
            </ZVTouchableOpacity>
          ) : null}
        </View>
      </View>
    </ZVTouchableOpacity>
  );
}

const ORANGE = '#F5820B';

const styles = StyleSheet.create({
  row: { padding: 10, gap: 8, backgroundColor: 'white' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1, borderRadius: 4, borderColor: ORANGE },
  followedChip: { borderColor: '#C0C0C0' },
  chipText: { fontSize: 13, color: ORANGE },
  followed: { color: 'gray' },
  content: { flexDirection: 'row', gap: 10 },
  picture: { width: 95, height: 67 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  introduction: { fontSize: 14, color: '#666666' },
  address: { flex: 1, paddingVertical: 4, fontSize: 13, color: '#848484' },
});
