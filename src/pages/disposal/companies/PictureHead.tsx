import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { globals } from '@/base/globals';

type Props = { icon: GlyphName; height: number; children?: ReactNode };

/** A height that goes with the screen's width, as that of a picture 1125 wide. */
export const pictureHeight = (height: number): number => (globals.__ScreenWidth__ * height) / 1125;

/** The blue picture at the top of the companies' screens. */
export const PictureHead = ({ icon, height, children }: Props) => (
  <LinearGradient colors={['#1C5BE8', '#4FA3FF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={[styles.head, { height }]}>
    <View pointerEvents="none" style={styles.icon}>
      <Icon name={icon} size={height * 0.8} color="rgba(255, 255, 255, 0.16)" />
    </View>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  head: { overflow: 'hidden', justifyContent: 'center' },
  icon: { position: 'absolute', top: 4, right: 16 },
});
