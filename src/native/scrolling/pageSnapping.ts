import type { ViewStyle } from 'react-native';

type Snapping = {
  /** Whether the scroll view itself stops at each page. */
  pagingEnabled: boolean;
  scroller: ViewStyle;
  page: ViewStyle;
  /** For rows as high as a list that turns them one at a time. */
  row: ViewStyle;
  hiddenPage: ViewStyle;
};

/** How pages that lie side by side in a scroll view are turned one at a time. */
export const pageSnapping: Snapping = {
  pagingEnabled: true,
  scroller: {},
  page: {},
  row: {},
  hiddenPage: {},
};
