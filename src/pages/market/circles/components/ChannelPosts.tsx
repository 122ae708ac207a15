import type { ScreenNavigation } from '@/base/navigationTypes';

import { tradeListOf, type TradeListType } from '../tradeList';
import { PostList } from './PostList';

type Props = {
  /** The menu entry that the channel was opened by. */
  entry: { id?: number | string; pid?: number | string };
  type?: TradeListType;
  keyword: string;
  navigation: ScreenNavigation;
};

/** What is offered or looked for in a channel. */
export function ChannelPosts({ entry, type, keyword, navigation }: Props) {
  const list = tradeListOf(entry, type);
  if (!list) return null;
  return (
    <PostList
      navigation={navigation}
      action={list.action}
      query={{ id: entry.id, type, keyword }}
      type={list.isSale ? 'sell' : 'buy'}
      opensAny
    />
  );
}
