/** A hidden page keeps its place but is neither reached with the Tab key nor read out. */
export const pageSnapping = {
  pagingEnabled: false,
  scroller: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' },
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' },
  row: { scrollSnapAlign: 'start', scrollSnapStop: 'always' },
  hiddenPage: { visibility: 'hidden' },
};
