import { type PullProps, PullScrollView } from '@/native/scrolling/PullScrollView';
import { globals } from '@/base/globals';

type Props = Omit<PullProps, 'refreshable' | 'header' | 'colors' | 'progressBackgroundColor' | 'tintColor'>;

/** Content of a screen that is pulled down to load it again. */
export const RefreshScrollView = (props: Props) => (
  <PullScrollView
    {...props}
    refreshable
    colors={globals.__REFRESHABLE_COLORS__}
    progressBackgroundColor="white"
    tintColor="lightgray"
  />
);
