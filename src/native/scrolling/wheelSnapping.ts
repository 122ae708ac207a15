import type { ViewStyle } from 'react-native';

/** What makes a browser stop a wheel at one of its items; phones do it by `snapToInterval`. */
export const wheelSnapping: { wheel: ViewStyle; item: ViewStyle } = { wheel: {}, item: {} };
