import type { ViewStyle } from 'react-native';

/** For views that deal with every touch themselves. */
export const ownTouches: ViewStyle = {};

/** For views that follow fingers sideways and leave vertical moves to the scrolling views around them. */
export const sidewaysTouches: ViewStyle = {};
