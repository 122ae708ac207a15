/*
 * Lists scrap bases, either those near the user or those the user follows, as isNearByBase
 * decides. Followed bases are fetched directly. For near ones the first fetch waits until a
 * position is found or given up, and later pages reuse the result. The requests object is shared
 * with the cover and the list and is closed on unmount.
 */
import { Component, createRef, type ReactNode } from 'react';

import type { ListHandle } from '@/components/list/ListView';
import { RequestCover } from '@/components/screen/RequestCover';
import type { FetchPage } from '@/services/http/paging';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { getCurrentPosition, hasLocationPermission } from '@/services/regions/location';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import type { ScrapBaseSummary } from './base';
import { BaseList } from './components/BaseList';

type Props = ScreenProps & {
  /** The bases near the user, in place of those that the user follows. */
  isNearByBase?: boolean;
};

type Position = { lat: number | null; lng: number | null };

/**
 * Stands for an unknown position and is compared by identity, so code that gives up must pass this
 * very object and not a copy.
 */
const NOWHERE: Position = { lat: null, lng: null };

/** The bases near the user, or those that the user follows. */
export default class SteelScrapBaseCommonList extends Component<Props, { isLocating: boolean }> {
  state = { isLocating: false };

  private readonly requests = new ScreenRequests();
  private readonly list = createRef<ListHandle<ScrapBaseSummary>>();
  private position = NOWHERE;
  /** Whether the next first page waits for the position. */
  private looksForPosition = true;

  componentWillUnmount(): void {
    this.requests.close();
  }

  reload(): void {
    // Searches again only if no position is known; one that was found is kept. It must be set
    // before the refresh, which asks for the first page.
    this.looksForPosition = this.position === NOWHERE;
    this.list.current?.refresh({ noRefreshAnim: true });
  }

  private readonly fetchFollowed = this.requests.pages('business/myFollowYard.do');
  /**
   * Passed as a function because position is still NOWHERE when this field is set up.
   */
  private readonly fetchNear = this.requests.pages('business/queryNearYard.do', () => this.position);

  private readonly fetchNearHere: FetchPage = (...request) => {
    if (!this.looksForPosition) {
      this.fetchNear(...request);
      return;
    }
    // Cleared before the search, so that it runs once and later pages go straight to fetchNear.
    this.looksForPosition = false;
    this.setState({ isLocating: true });
    this.locate((position) => {
      // The position may arrive after the list is gone; then nothing may be set or fetched.
      if (this.requests.isClosed) return;
      this.position = position;
      this.setState({ isLocating: false });
      this.fetchNear(...request);
    });
  };

  /**
   * Calls found with a position or with NOWHERE, so a refused permission still leads to a fetch.
   * On Android, coordinates already held in globals are used without asking; a 0 counts as absent.
   */
  private locate(found: (position: Position) => void): void {
    const { latitude, longitude, __IS_ANDROID__: isAndroid } = globals;
    if (isAndroid && latitude && longitude) {
      found({ lat: latitude, lng: longitude });
      return;
    }
    const giveUp = () => found(NOWHERE);
    // The longitude comes first in this callback, so the two are put in place by name.
    hasLocationPermission(
      () => getCurrentPosition(!isAndroid, (lng, lat) => found({ lat, lng }), giveUp),
      giveUp,
    );
  }

  render(): ReactNode {
    const { isNearByBase = false, navigation } = this.props;
    return (
      <RequestCover requests={this.requests} loadingText="加载中">
        <BaseList
          ref={this.list}
          requests={this.requests}
          navigation={navigation}
          onlyFollowed={!isNearByBase}
          fetchingViewText={this.state.isLocating ? '定位中' : '加载中'}
          onFetch={isNearByBase ? this.fetchNearHere : this.fetchFollowed}
        />
      </RequestCover>
    );
  }
}
