import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { wasRead } from '@/services/CommonUtils';
import { type ReadIds } from '@/services/storage/readMarks';

import { NewsItemView } from './NewsItemView';
import { type NewsItem, pressRow } from './pressRow';
import { TimelineItemView, TimelineShareItemView } from './TimelineFeedRow';
import { TitleTimeItemView } from './TitleTimeItemView';

type Props = {
  item: NewsItem;
  index?: number;
  /** The items that the reader has opened. */
  ids?: ReadIds | null;
  /** The timeline look; false gives the classic one. */
  useNewStyle?: boolean;
  /** The screen that the row stands on. */
  context?: Parameters<typeof pressRow>[2];
  /** The close icon of the classic look. */
  deleteAction?(item: NewsItem): void;
  /** The share button of the timeline look. */
  goShare?(item: NewsItem): void;
  /** Lets a long press in the timeline look offer to delete the item. */
  isManage?: boolean;
  deleteBySelf?(): void;
};

/** The types whose rows open a screen of the app; the rest are ads and mere notices. */
const ITEMS = ['news', 'zvhNew', 'zichan', 'fyszy'];

/** One row of a mixed feed. */
export function FeedItemRow(props: Props) {
  const { item, useNewStyle = true, context, isManage, deleteBySelf } = props;
  if (item.deleted) return null;
  const offerDeletion = () => {
    if (useNewStyle && isManage) {
      AlertUtils.alertWithTitle('是否删除该文章?', '删除后将不再展示给用户且无法恢复！', [
        { text: '是的', onPress: deleteBySelf },
        { text: '取消' },
      ]);
    }
  };
  return (
    <ZVTouchableOpacity
      activeOpacity={0.9}
      onPress={() => pressRow(item, 0, context)}
      onLongPress={offerDeletion}
    >
      {useNewStyle ? <TimelineLook {...props} /> : <ClassicLook {...props} />}
    </ZVTouchableOpacity>
  );
}

function TimelineLook({ item, index, ids, goShare }: Props) {
  const row = { title: item.text, time: item.time, index, isRead: wasRead(ids, item.id) };
  const isAd = item.type === 'ad';
  if (!isAd && !ITEMS.includes(item.type)) return <TimelineItemView {...row} />;
  return (
    <TimelineShareItemView
      {...row}
      hits={item.hits}
      {...(isAd
        ? { isAd, color: item.color }
        : { tag: item.channelName, top: item.top })}
      goShare={() => goShare?.(item)}
    />
  );
}

function ClassicLook({ item, ids, deleteAction }: Props) {
  const row = { title: item.text, time: item.time };
  const isAd = item.type === 'ad';
  if (!isAd && !ITEMS.includes(item.type)) return <TitleTimeItemView {...row} />;
  return (
    <NewsItemView
      {...row}
      hits={item.hits}
      img={item.defaultPicUrl}
      {...(isAd
        ? { isAd, color: item.color }
        : {
            tag: item.channelName,
            isRead: wasRead(ids, item.id),
            top: item.top,
            deleteAction: () => deleteAction?.(item),
          })}
    />
  );
}
