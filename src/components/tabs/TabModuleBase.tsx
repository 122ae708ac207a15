import { type ContextType, PureComponent, type ReactNode } from 'react';
import { View } from 'react-native';

import { UserWatchContext } from '@/components/screen/UserWatchContext';
import type { ReloadForUser } from '@/services/account/UserWatch';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { reloadInterval } from '@/services/values/listLimits';
import { __INDEX_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';
import { Releases } from '@/base/Releases';

type Id = string | number;

/** What the base keeps in the state of each module. */
export type TabModuleState = {
  /** The articles that the reader has opened. */
  ids?: ReadIds;
};

/**
 * The base of the views that fill a page of `TabPagerView`. It owns the mounting and unmounting
 * steps; modules use the hooks `moduleDidMount`, `moduleWillUnmount` and `componentDidFocus`, load
 * in `_onRefresh`, ask the data server through `requests`, and hand what else must end with
 * them to `own`, `after` and `every`.
 */
export abstract class TabModuleBase<
  Props extends ScreenProps = ScreenProps,
  State extends TabModuleState = TabModuleState,
> extends PureComponent<Props, State> {
  static contextType = UserWatchContext;

  state = {} as State;
  /** The name under which stays are logged. Written out, since builds shorten the names of classes. */
  protected abstract readonly moduleName: string;
  /** The channel or section whose stays are logged. */
  protected pid: Id = '';
  /** Set by the module after its first successful load. */
  protected isLoaded = false;
  /** Set by a module while it loads by itself, so that entering it does not load it twice. */
  protected isLoading = false;
  protected isVisible = true;
  /** The module's way to the data server. */
  readonly requests = new ScreenRequests();
  #enterTimestamp = Date.now();
  readonly #releases = new Releases();
  protected readonly own = this.#releases.own;
  protected readonly after = this.#releases.after;
  protected readonly every = this.#releases.every;

  componentDidMount(): void {
    const { navigation } = this.props;
    this.own(navigation.addListener('didFocus', () => this.componentDidFocus()));
    this.own(navigation.addListener('willBlur', () => this.componentWillBlur()));
    this.own(events.on(__INDEX_MODULES_RELOAD_NOTIFICATION__, this.#reloadWhenVisible));
    const userWatch = this.context as ContextType<typeof UserWatchContext>;
    if (userWatch) this.own(userWatch.include((shown) => this.userDidChange(shown)));
    this.updateReadIds();
    this.moduleDidMount();
  }

  componentWillUnmount(): void {
    this.moduleWillUnmount();
    this.requests.close();
    this.#releases.releaseAll();
  }

  /** Called after the first draw. */
  protected moduleDidMount(): void {}
  /** Called when the module is removed. */
  protected moduleWillUnmount(): void {}
  /** As `userDidChange` of a screen, for what the module loads beside its lists. */
  protected userDidChange(shown: Parameters<ReloadForUser>[0]): void {
    shown();
  }
  /** Called each time the holder's screen comes back to the top. */
  protected componentDidFocus(): void {
    this.updateReadIds();
  }
  /** Called each time the holder's screen is covered. */
  protected componentWillBlur(): void {}
  /** Loads the module's content from its first page. */
  protected _onRefresh(): void {}

  /** Takes the read marks of articles into the state. */
  protected updateReadIds(): void {
    if (!this.isVisible) return;
    updateReadIdsByKey('news', (ids) => {
      const known = this.state?.ids ?? [];
      if (String(ids) !== String(known)) this.setState({ ids } as State);
    });
  }

  readonly #reloadWhenVisible = (): void => {
    if (this.isVisible) this.reload();
  };

  /** The holder calls it when the reader asks for the newest. */
  reload(): void {
    this.#enterTimestamp = Date.now();
    this._onRefresh();
  }

  /** The holder calls it when the module's tab becomes the shown one. */
  onEnter(): void {
    const now = Date.now();
    const stale = now - this.#enterTimestamp > reloadInterval;
    if (stale || !(this.isLoaded || this.isLoading)) this._onRefresh();
    this.#enterTimestamp = now;
    this.isVisible = true;
    this.updateReadIds();
  }

  /** The holder calls it when another tab becomes the shown one. */
  onLeave(): void {
    const now = Date.now();
    const duration = now - this.#enterTimestamp;
    this.#enterTimestamp = now;
    this.isVisible = false;
    HttpUtils.logService(null, {
      app: globals.__SYS_APP_NAME__,
      source: 'client',
      logTarget: this.moduleName,
      logTargetId: this.pid,
      duration,
    });
  }

  render(): ReactNode {
    return <View />;
  }
}
