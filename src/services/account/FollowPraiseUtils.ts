import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { navigate } from '@/services/links/navigation';
import { getUpdateInfo } from '@/services/update/getUpdateInfo';
import { countAfter } from '@/services/values/counts';
import { ARTICLE_PRAISED, AUTHOR_FOLLOWED, events } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { toggle } from './toggle';
import type { UserWatch } from './UserWatch';

type Id = number | string;

/** What the events tell, so that every open screen shows the same. */
export type AuthorFollowed = { zelvoSignID: Id; isFollow: boolean };
export type ArticlePraised = { generalID: Id; isPraise: boolean };

type Author = { isFollow?: boolean | null; countFans?: number | null };

/** An author, or an article with its author, once the user has begun or ceased to follow. */
export const followed = <Item extends Author>(item: Item, isFollow: boolean): Item =>
  Boolean(item.isFollow) === isFollow
    ? item
    : { ...item, isFollow, countFans: countAfter(item.countFans, isFollow ? 1 : -1) };

type Screen = {
  readonly props: { readonly navigation: ScreenNavigation };
  readonly requests: ScreenRequests;
  readonly userWatch: UserWatch;
};

type Change = Pick<Parameters<typeof toggle>[1], 'isOn' | 'ask' | 'question'> & {
  /** Runs before the event that tells all screens. */
  done?(isOn: boolean): void;
};

/** To follow and to praise takes a self-media account of one's own; after other failures nothing is offered. */
const offerOwnAccount = ({ props }: Screen) => (error: string): void => {
  if (error !== '您尚未开通泽沃号') return;
  const open = () => navigate(props.navigation, 'MyZelvoIndexPage');
  AlertUtils.alertWithMsg('您尚未开通泽沃号,是否需要开通?', '开通', open, '取消');
};

/** Following a self-media account, praising its articles and comments, and the release check. */
export const FollowPraiseUtils = {
  saveOrDeleteZelvoSignFollow(screen: Screen, zelvoSignID: Id, { done, ...change }: Change): void {
    toggle(screen, {
      ...change,
      action: (isFollow) => `business/${isFollow ? 'save' : 'delete'}ZelvoSignFollow.do`,
      fields: { zelvoSignID },
      done: (isFollow) => {
        done?.(isFollow);
        events.emit(AUTHOR_FOLLOWED, { zelvoSignID, isFollow } satisfies AuthorFollowed);
      },
      failed: offerOwnAccount(screen),
    });
  },

  toPraise(screen: Screen, generalID: Id, { done, ...change }: Change): void {
    toggle(screen, {
      ...change,
      action: 'business/savePraise.do',
      fields: { generalID },
      done: (isPraise) => {
        done?.(isPraise);
        events.emit(ARTICLE_PRAISED, { generalID, isPraise } satisfies ArticlePraised);
      },
      failed: offerOwnAccount(screen),
    });
  },

  toPraiseComment(screen: Screen, commentID: Id, { done = () => {}, ...change }: Change): void {
    toggle(screen, { ...change, action: 'business/praises.do', fields: { commentID }, done });
  },

  getUpdateInfo,
};
