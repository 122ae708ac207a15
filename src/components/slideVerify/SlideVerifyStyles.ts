/*
 * Holds the sizes, colours and styles from which the sliding puzzle is drawn. The status picks a
 * `Look` for the slider and the fill behind it, while the style sheet holds what stays the same in
 * every status.
 */
import { StyleSheet } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';

/**
 * The track's border takes 1 above and 1 below, which is why the button is 2 lower: 43.
 */
export const TRACK_HEIGHT = 45;
/** Between the puzzle and the track. */
export const TRACK_GAP = 20;

export type SlideStatus = 'READY' | 'MOVING' | 'VERIFY_PASS' | 'VERIFY_FAIL';

type Look = { icon: GlyphName; iconColor: string; button: string; border: string; fill: string };

/**
 * Being a `Record`, this has to name each status; a new one in `SlideStatus` won't compile without
 * its look.
 */
export const looks: Record<SlideStatus, Look> = {
  READY: {
    icon: 'arrow-right',
    iconColor: '#5C6167',
    button: 'white',
    border: '#e4e7eb',
    fill: '#e4e7eb',
  },
  MOVING: {
    icon: 'arrow-right',
    iconColor: 'white',
    button: '#1991fa',
    border: '#1991fa',
    fill: '#d1e9fe',
  },
  VERIFY_PASS: {
    icon: 'check',
    iconColor: 'white',
    button: '#52ccba',
    border: '#52ccba',
    fill: '#d2f4ef',
  },
  VERIFY_FAIL: {
    icon: 'close',
    iconColor: 'white',
    button: '#f57a7a',
    border: '#f57a7a',
    fill: '#fce1e1',
  },
};

/**
 * `floating` takes the puzzle out of the layout, so its parent is just as high as the track, and
 * 45 + 20 = 65 from the bottom leaves the gap above it. `fill` has no right border because its
 * right edge meets the button there.
 */
export const SlideVerifyStyles = StyleSheet.create({
  puzzle: {
    width: '100%',
    backgroundColor: 'ghostwhite',
    shadowColor: 'grey',
    shadowOffset: { width: 5, height: 5 },
    shadowOpacity: 0.8,
    shadowRadius: 5,
    elevation: 10,
  },
  embedded: { marginBottom: TRACK_GAP },
  floating: { position: 'absolute', bottom: TRACK_HEIGHT + TRACK_GAP },
  hidden: { display: 'none' },
  piece: { position: 'absolute', left: 0 },
  refresh: { position: 'absolute', top: 1, right: 5 },
  track: {
    width: '100%',
    height: TRACK_HEIGHT,
    borderWidth: 1,
    borderColor: '#e4e7eb',
    backgroundColor: '#f7f9fa',
  },
  fill: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    borderWidth: 1,
    borderRightWidth: 0,
  },
  hint: { position: 'absolute', left: '30%', right: 0, top: 13 },
  hintText: { fontSize: 14, color: '#45494c' },
  button: {
    position: 'absolute',
    left: 0,
    top: 0,
    height: TRACK_HEIGHT - 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
