/*
 * Shows either a dashed place that asks for a cover or the chosen picture with a button to change
 * it. Both call the same `onPick`, and the caller keeps the path.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { ChangeButton } from '../../components/ChangeButton';
import { Entrance } from './Entrance';

const FLIP_MS = 1000;

/**
 * A 16:9 box as wide as the screen, with the height cut to a whole number: 375 gives 210. It is
 * worked out at each call, so it follows the current screen width.
 */
export const coverSize = () => {
  const width = globals.__ScreenWidth__;
  return { width, height: Math.trunc((width * 9) / 16) };
};

/** The cover of an article: the picture at `path`, or the place for one. */
export function CoverField({ path, onPick }: { path?: string; onPick(): void }) {
  // An empty path counts as no cover too.
  if (!path) {
    return (
      <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.place} onPress={onPick}>
        <Icon name="plus" size={22} color="#A3A8B3" />
        <Text style={styles.add}>添加封面</Text>
      </ZVTouchableOpacity>
    );
  }
  // Keying the entrance by path mounts it anew for another picture, so the flip plays again on
  // each change.
  return (
    <View testID="article-cover" style={coverSize()}>
      <Entrance key={path} way="flip" duration={FLIP_MS}>
        <Image source={{ uri: path }} resizeMode="cover" style={coverSize()} />
      </Entrance>
      <ChangeButton text="更换封面" onPress={onPick} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    height: 100,
    margin: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#A3A8B3',
    borderRadius: 4,
  },
  add: { fontSize: 16, color: '#808080' },
});
