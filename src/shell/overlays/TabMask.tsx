import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { __TAB__MASTLAYER__, events } from '@/base/events';
import { tabBarHeight } from '../TabBar';

type TabMaskRequest = {
  show: boolean;
  style?: StyleProp<ViewStyle>;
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
      <View style={[styles.cover, request.style]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  mask: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  cover: { flex: 1 },
});
