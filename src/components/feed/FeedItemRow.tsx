import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AlertUtils } from '@/services/AlertUtils';

import { NewsItemView } from './NewsItemView';
import { type NewsItem, pressRow } from './pressRow';
import { TimelineItemView, TimelineShareItemView } from './TimelineFeedRow';
import { TitleTimeItemView } from './TitleTimeItemView';

type Props = {
  item: NewsItem;
  index?: number;
  /** The items that the reader has opened. */
  ids?: readonly (string | number)[] | null;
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

/** Lists hold ids as numbers, but marks that a push message or a link left are texts. */
function wasRead({ item, ids }: Props): boolean {
  return ids ? [item.id, String(item.id), Number(item.id)].some((id) => ids.includes(id)) : false;
}

function TimelineLook(props: Props) {
  const { item, index, goShare } = props;
  const row = { title: item.text, time: item.time, index, isRead: wasRead(props) };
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

function ClassicLook(props: Props) {
  const { item, deleteAction } = props;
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
            isRead: wasRead(props),
            top: item.top,
            deleteAction: () => deleteAction?.(item),
          })}
    />
  );
}
