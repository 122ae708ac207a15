import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { ChannelItem } from '@/services/channels/ChannelOrderUtils';
import { globals } from '@/base/globals';

type Props = {
  channels: readonly ChannelItem[];
  /** The user has them already. */
  isOwn?: boolean;
  onPress(channel: ChannelItem, index: number): void;
};

const A_ROW = 4;
const GAP = 16;
const PADDING = 4;

/** Channels in rows of four. */
export function ChannelChips({ channels, isOwn = false, onPress }: Props) {
  const width = cellWidth(globals.__ScreenWidth__, A_ROW) - GAP;
  const fontSize = gridNameSize(14, width - 2 * PADDING);
  return (
    <View testID={isOwn ? 'own-channels' : 'other-channels'} style={styles.grid}>
      {channels.map((channel, index) => (
        <ZVTouchableOpacity
          key={channel.id}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.chip, { width }, isOwn ? styles.own : styles.other]}
          onPress={() => onPress(channel, index)}
        >
          <FittedText style={[styles.name, { fontSize }, isOwn ? styles.ownName : styles.otherName]}>{channel.text}</FittedText>
          {isOwn && (
            <View style={styles.badge}>
              <Icon name="check" size={9} color="white" strokeWidth={3.5} />
            </View>
          )}
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingVertical: GAP / 2, flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    minHeight: 50,
    margin: GAP / 2,
    paddingHorizontal: PADDING,
    paddingVertical: 8,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  own: { backgroundColor: '#FFEAEA' },
  other: { backgroundColor: '#BABABA' },
  name: { textAlign: 'center' },
  ownName: { color: '#FF3030' },
  otherName: { color: 'white' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 16,
    height: 14,
    borderBottomLeftRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF3030',
  },
});
