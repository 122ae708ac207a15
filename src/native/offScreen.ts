import type { ViewStyle } from 'react-native';

/** For what lies outside the visible part of a scrolled area; phones need nothing. */
export const offScreen: ViewStyle = {};
