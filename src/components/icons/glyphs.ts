/**
 * The app's icon set: outlines in a field of 24 × 24, drawn with a round pen 2 wide.
 * `npm run pictures` makes the tab pictures and the app icon from the same outlines.
 */
export const glyphs = {
  'chevron-left': ['M15 4 7 12l8 8'],
  'chevron-right': ['M9 4l8 8-8 8'],
  'chevron-down': ['M4 9l8 8 8-8'],
  'chevron-up': ['M4 15l8-8 8 8'],
  search: ['M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13z', 'M15.5 15.5 20.5 20.5'],
  close: ['M6 6l12 12', 'M18 6 6 18'],
  check: ['M4.5 12.5l5 5 10-11'],
  plus: ['M12 5v14', 'M5 12h14'],
  minus: ['M5 12h14'],
  alert: ['M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z', 'M12 7.5v5.5', 'M12 16.5v.01'],
  refresh: ['M19.5 12a7.5 7.5 0 1 1-2.2-5.3L20 9.4', 'M20 4.500v4.900h-4.9'],
  share: ['M12 15V3.5', 'M8 7l4-3.5L16 7', 'M6 11H5v9.500h14V11h-1'],
  locate: ['M12 5.500a6.500 6.500 0 1 0 0 13 6.500 6.500 0 0 0 0-13z', 'M12 2.500v3', 'M12 18.500v3', 'M2.500 12h3', 'M18.500 12h3', 'M12 12v.01'],
  home: ['M3.5 11 12 3.5 20.5 11', 'M5.5 9.500V20h13V9.5', 'M9.5 20v-6h5v6'],
  quotes: ['M4 4v16h16.5', 'M7.5 15l3.5-4.5 3 2.5 5-6.5', 'M15.5 6.500H19V10'],
  report: ['M6 3.500h8.500L19 8v12.500H6z', 'M14 3.500V8.500h5', 'M9.5 12.500h6', 'M9.5 16.500h6'],
  gavel: ['M8.5 9.500l5-5 5 5-5 5z', 'M11 12l-7 7', 'M13 20.500h8'],
  person: ['M12 3.500a4 4 0 1 0 0 8 4 4 0 0 0 0-8z', 'M4.5 20.500c0-4 3.2-6.5 7.5-6.500s7.5 2.5 7.5 6.500z'],
} as const satisfies Record<string, readonly string[]>;

export type GlyphName = keyof typeof glyphs;
