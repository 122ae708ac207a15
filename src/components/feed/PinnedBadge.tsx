import { TitleBadge } from '@/components/text/TitleBadge';

/** Stands before the title of a pinned row, within its text. */
export const PinnedBadge = () => <TitleBadge text="置顶" color="#EF5857" />;
