import type { ViewStyle } from 'react-native';

/** Keeps its place but is neither reached with the Tab key nor read out. */
export const offScreen = { visibility: 'hidden' } as ViewStyle;
