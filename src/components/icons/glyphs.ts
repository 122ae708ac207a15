/**
 * The app's icon set: outlines in a field of 24 × 24, drawn with a round pen 2 wide.
 * `npm run pictures` makes the tab pictures and the app icon from the same outlines.
 */
export const glyphs = {
  'chevron-left': ['M15 4 7 12l8 8'],
  'chevron-right': ['M9 4l8 8-8 8'],
  'chevron-down': ['M4 9l8 8 8-8'],
  'chevron-up': ['M4 15l8-8 8 8'],
  'arrow-right': ['M4.5 12h15', 'M13 5.5l6.5 6.5-6.5 6.5'],
  'arrow-down': ['M12 4v15.5', 'M6 13.5l6 6 6-6'],
  search: ['M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13z', 'M15.5 15.5 20.5 20.5'],
  close: ['M6 6l12 12', 'M18 6 6 18'],
  check: ['M4.5 12.5l5 5 10-11'],
  plus: ['M12 5v14', 'M5 12h14'],
  minus: ['M5 12h14'],
  alert: ['M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z', 'M12 7.5v5.5', 'M12 16.5v.01'],
  refresh: ['M19.5 12a7.5 7.5 0 1 1-2.2-5.3L20 9.4', 'M20 4.5v4.9h-4.9'],
  share: ['M12 15V3.5', 'M8 7l4-3.5L16 7', 'M6 11H5v9.5h14V11h-1'],
  home: ['M3.5 11 12 3.5 20.5 11', 'M5.5 9.5V20h13V9.5', 'M9.5 20v-6h5v6'],
  quotes: ['M4 4v16h16.5', 'M7.5 15l3.5-4.5 3 2.5 5-6.5', 'M15.5 6.5H19V10'],
  report: ['M6 3.5h8.5L19 8v12.5H6z', 'M14 3.5V8.5h5', 'M9.5 12.5h6', 'M9.5 16.5h6'],
  gavel: ['M8.5 9.5l5-5 5 5-5 5z', 'M11 12l-7 7', 'M13 20.5h8'],
  person: ['M12 3.5a4 4 0 1 0 0 8 4 4 0 0 0 0-8z', 'M4.5 20.5c0-4 3.2-6.5 7.5-6.5s7.5 2.5 7.5 6.5z'],
  'hand-left': ['M12.5 9.5H4.2a1.7 1.7 0 0 0 0 3.4H10', 'M10 12.9a1.550 1.550 0 0 0 0 3.1h.6', 'M10.6 16a1.5 1.5 0 0 0 0 3H15a5 5 0 0 0 5-5v-2.5a4 4 0 0 0-2.2-3.6L13.5 5.3c-1.3-.6-2.2.8-1.6 1.8l1.3 2.4'],
  pin: ['M12 21c-4-4.5-7-7.6-7-11a7 7 0 0 1 14 0c0 3.4-3 6.5-7 11z', 'M12 7.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5z'],
  locate: ['M12 6a6 6 0 1 0 0 12 6 6 0 0 0 0-12z', 'M12 10.5a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3z', 'M12 2.5V6', 'M12 18v3.5', 'M2.5 12H6', 'M18 12h3.5'],
  circle: ['M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16z'],
  warning: ['M12 4 2.8 20h18.4z', 'M12 10v4.5', 'M12 17.2v.01'],
  chat: ['M9.5 4C5.4 4 2.5 6.5 2.5 9.7c0 1.9 1 3.5 2.7 4.5L4.5 16.5l2.8-1.3c.7.1 1.4.2 2.2.2', 'M15.5 9.5c-3.4 0-6 2.2-6 4.9s2.6 4.9 6 4.9c.7 0 1.4-.1 2-.3l2.3 1.2-.6-2c1.4-.9 2.3-2.2 2.3-3.8 0-2.7-2.6-4.9-6-4.9z'],
} as const satisfies Record<string, readonly string[]>;

/**
 * The names of the set, taken from the object itself: a new entry is a valid name at once, and a
 * removed or misspelt one no longer compiles where it is used. This needs `satisfies`, which
 * checks that each value is a list of strings but keeps the exact keys; a Record<string, ...>
 * annotation would widen them to string. Icon uses such a name as its key into `glyphs`, so the
 * lookup finds a list for each name the type allows. A value is a list even for a single outline:
 * 'minus' has one, 'plus' two.
 */
export type GlyphName = keyof typeof glyphs;
