/*
 * Draws the two signs that PlayerView lays over a video: a turning spinner while it loads and a
 * notice when it can't be played. Neither takes touches, so they don't block the tap area or the
 * controls.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { nativeDriver } from '@/native/drawing/nativeDriver';

export function Loader() {
  // Created once by the initializer, so that all renders turn the same value.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Linear easing keeps the speed even where one turn meets the next. As the loop never ends,
    // isInteraction is off; otherwise work waiting in InteractionManager would be held up.
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: nativeDriver,
      }),
    );
    spin.start();
    // The loop would go on after unmounting if it weren't stopped.
    return () => spin.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.cover, styles.untouchable]} testID="video-loading">
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon name="spinner" size={32} color="white" />
      </Animated.View>
    </View>
  );
}

/**
 * Darkens the whole area behind the notice; without a hint the second line is left out.
 */
export function PlaybackError({ hint }: { hint?: string }) {
  return (
    <View style={[styles.cover, styles.dark, styles.untouchable]}>
      <View style={styles.errorIcon}>
        <Icon name="alert" size={36} color="#f27474" />
      </View>
      <Text style={styles.errorText}>此视频无法播放</Text>
      {hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  dark: { backgroundColor: 'rgba( 0, 0, 0, 0.5 )' },
  errorIcon: { marginBottom: 16 },
  errorText: { color: '#f27474' },
  hint: { marginTop: 10, color: 'white' },
});
