import type { ViewStyle } from 'react-native';

/** Keeps the browser from scrolling or enlarging the page under the fingers. */
export const ownTouches = { touchAction: 'none' } as ViewStyle;

export const sidewaysTouches = { touchAction: 'pan-y' } as ViewStyle;
