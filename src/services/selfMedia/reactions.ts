import { toggle } from '@/services/account/toggle';
import type { UserWatch } from '@/services/account/UserWatch';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { navigate } from '@/services/links/navigation';
import { ARTICLE_PRAISED, AUTHOR_FOLLOWED, events } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

type Id = number | string;

/** What the events tell, so that every open screen shows the same. */
export type AuthorFollowed = { zelvoSignID: Id; isFollow: boolean };
export type ArticlePraised = { generalID: Id; isPraise: boolean };

type Screen = {
  readonly navigation: ScreenNavigation;
  readonly requests: ScreenRequests;
  readonly userWatch: UserWatch;
};

type Change = {
  /** As the screen shows it; nothing once it no longer shows the account or article. */
  isOn(): boolean | undefined;
  /** Asks the server for it then. */
  ask?(answer: (isOn: boolean) => void): void;
  /** Runs before the event that tells all screens. */
  done?(isOn: boolean): void;
  /** Asked before it is taken back. */
  question?: string;
};

/** To follow and to praise takes a self-media account of one's own; after other failures nothing is offered. */
export function offerOwnAccount(navigation: ScreenNavigation, error: string): void {
  if (error !== '您尚未开通泽沃号') return;
  const open = () => navigate(navigation, 'MyZelvoIndexPage');
  AlertUtils.alertWithMsg('您尚未开通泽沃号,是否需要开通?', '开通', open, '取消');
}

/** Follows a self-media account, or ends that. */
export function followAuthor(screen: Screen, zelvoSignID: Id, { done, ...change }: Change): void {
  toggle(screen, {
    ...change,
    action: (isFollow) => `business/${isFollow ? 'save' : 'delete'}ZelvoSignFollow.do`,
    fields: { zelvoSignID },
    done: (isFollow) => {
      done?.(isFollow);
      events.emit(AUTHOR_FOLLOWED, { zelvoSignID, isFollow } satisfies AuthorFollowed);
    },
    failed: (error) => offerOwnAccount(screen.navigation, error),
  });
}

/** Praises a self-media article, or takes that back. */
export function praiseArticle(screen: Screen, generalID: Id, { done, ...change }: Change): void {
  toggle(screen, {
    ...change,
    action: 'business/savePraise.do',
    fields: { generalID },
    done: (isPraise) => {
      done?.(isPraise);
      events.emit(ARTICLE_PRAISED, { generalID, isPraise } satisfies ArticlePraised);
    },
    failed: (error) => offerOwnAccount(screen.navigation, error),
  });
}
