import type { ViewStyle } from 'react-native';

/** For views that deal with every touch themselves. */
export const ownTouches: ViewStyle = {};
