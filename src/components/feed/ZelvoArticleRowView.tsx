import { HttpUtils } from '@/services/http/HttpUtils';
import { getImageUrl } from '@/services/images/images';
import { globals } from '@/base/globals';

import { PUBLISHED_PICTURE, PublishedRow } from './PublishedRow';

/** An article of a self-media account, as its lists give it. */
export type ZelvoArticle = {
  articleID: number | string;
  title?: string | null;
  defaultPicUrl?: string | null;
  updateTime?: string | null;
  hits?: number | null;
  /** The author's account. */
  nickname?: string | null;
  eliteLevel?: number | null;
};

type Props = {
  item: ZelvoArticle;
  index?: number;
  /** Lets the reader, who is the author then, swipe to a button that deletes the article. */
  canSwipe?: boolean;
  deleteButtonCallback?(): void;
};

const PINNED = 1;

export function ZelvoArticleRowView({ item, canSwipe = false, deleteButtonCallback }: Props) {
  const { articleID: id, title, defaultPicUrl } = item;
  const open = () =>
    HttpUtils.navigate('NewsContentPage', {
      navBarBgColor: globals.__NAV_BAR_BG_COLOR__,
      data: { title, id, isSelf: canSwipe },
      isFromBusiness: 'zelvo',
    });
  return (
    <PublishedRow
      picture={defaultPicUrl && getImageUrl(PUBLISHED_PICTURE, PUBLISHED_PICTURE, defaultPicUrl)}
      title={title}
      nickname={item.nickname}
      hits={`阅读${item.hits ?? 0}`}
      updateTime={item.updateTime}
      isPinned={item.eliteLevel === PINNED}
      onPress={open}
      onDelete={canSwipe ? () => deleteButtonCallback?.() : undefined}
    />
  );
}
