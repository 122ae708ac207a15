import { useEffect, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeDriver } from '@/native/drawing/nativeDriver';
import { __TAB__MASTLAYER__, events } from '@/base/events';
import { tabBarHeight } from '../TabBar';

type TabMaskRequest = {
  show: boolean;
  style?: StyleProp<ViewStyle>;
  /** How long the mask takes to come, in ms: as long as what the screen shows. */
  fade?: number;
  /** Whether a tap takes the mask away. */
  enable?: boolean;
  callback?: (() => void) | null;
};

/** Covers the tab bar, so that it takes no taps while a screen shows something of its own. */
export function TabMask() {
  const [request, setRequest] = useState<TabMaskRequest | null>(null);
  const [tapped, setTapped] = useState<TabMaskRequest | null>(null);
  useEffect(() => events.on(__TAB__MASTLAYER__, setRequest), []);
  // The one who asked for the mask is told once it is gone.
  useEffect(() => tapped?.callback?.(), [tapped]);

  if (!request?.show) return null;
  const mastLayerDidClick = () => {
    if (!request.enable) return;
    setRequest(null);
    setTapped(request);
  };
  return (
    <Pressable
      testID="tab-mask"
      style={[styles.mask, { height: tabBarHeight() }]}
      onPress={mastLayerDidClick}
    >
      <Cover style={request.style} fade={request.fade} />
    </Pressable>
  );
}

function Cover({ style, fade = 0 }: Pick<TabMaskRequest, 'style' | 'fade'>) {
  const [opacity] = useState(() => new Animated.Value(fade ? 0 : 1));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: fade, useNativeDriver: nativeDriver }).start();
  }, [opacity, fade]);
  return (
    <Animated.View style={[styles.cover, { opacity }]}>
      <View style={[styles.cover, style]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mask: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  cover: { flex: 1 },
});
