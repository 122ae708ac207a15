/** The colours of new screens. Those of rises and falls stand in `services/values/priceColors.ts`. */
export const colors = {
  /** Titles, then what is said about them, then times and notes. */
  text: '#333333',
  softText: '#666666',
  faintText: '#999999',
  placeholder: '#AAAAAA',
  /** A row that was read. */
  readText: '#9DA1A2',
  onAccent: '#FFFFFF',

  /** What can be tapped, and what is chosen. */
  accent: '#3675FC',
  accentGround: '#E1EBFF',
  /** Times of today, warnings, and what deletes. */
  alert: '#FF0000',
  /** What is paid for. */
  price: '#F5403E',
  label: '#F49A22',
  done: '#2AAB5A',

  surface: '#FFFFFF',
  /** Behind cards, and between groups of rows. */
  page: '#F4F4F4',
  line: '#D8D8D8',
  /** Behind sheets and dialogs. */
  shade: 'rgba(0, 0, 0, 0.5)',
} as const;
