import { PublishedRow } from '@/components/feed/PublishedRow';

import type { ZelvoVideoItem } from '../account';

type Props = {
  item: ZelvoVideoItem;
  /** Lets the owner swipe to a button that deletes the video. */
  canSwipe?: boolean;
  deleteButtonCallback?(): void;
};

export const ZelvoVideoRowView = ({ item, canSwipe = false, deleteButtonCallback }: Props) => (
  <PublishedRow
    // The size stands in the address, and the row needs a small one.
    picture={item.coverUrl?.replace('w_800,h_600', 'w_120,h_120')}
    title={item.videoTitle}
    nickname={item.nickname}
    hits={`播放${item.hits ?? 0}`}
    updateTime={item.updateTime}
    onDelete={canSwipe ? () => deleteButtonCallback?.() : undefined}
  />
);
