import type { ComponentProps } from 'react';

import { QueryList, type QueryListProps } from '@/components/list/QueryList';
import { BizItemView } from '@/components/market/BizItemView';
import { navigate } from '@/services/links/navigation';
import { postOf, type PostType, type QuanPostRow } from '@/services/market/quanPost';
import { POST_PUBLISHED } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Props = Omit<QueryListProps<QuanPostRow>, 'renderItem'> &
  Pick<ComponentProps<typeof BizItemView>, 'isUncut'> & {
    navigation: ScreenNavigation;
    /** What the rows are drawn as. */
    type: PostType;
    /** Opens each row as what its ids say, whatever it is drawn as. */
    opensAny?: boolean;
  };

const RELOADING = [POST_PUBLISHED];

/** Posts that open on a tap. */
export function PostList({ navigation, type, opensAny, isUncut, ...list }: Props) {
  const open = (row: QuanPostRow) => {
    const post = postOf(row, opensAny ? undefined : type);
    if (post) navigate(navigation, 'QuanDetailPage', post);
  };
  return (
    <QueryList<QuanPostRow>
      separatorMarginLeft={0}
      reloadsOn={RELOADING}
      {...list}
      renderItem={(row) => (
        <BizItemView row={row} isSale={type === 'sell'} isUncut={isUncut} isRead={row.isRead} onPress={open} />
      )}
    />
  );
}
