/*
 * Lists the user's subscriptions page by page, with a row for adding one after them, and switches
 * the buttons for changing and deleting on and off. `onRefresh` fetches a page and delivers its
 * rows to the list, which holds them; the state here only tells whether something has loaded and
 * whether the rows are being edited. A deletion, or a change flagged elsewhere, refreshes the list
 * through its ref.
 */
import { createRef, type ReactNode } from 'react';

import { type FetchPage, type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { ReloadFlag } from '@/services/state/ReloadFlag';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { askToDelete, type CorpDisposalSubscription } from './olderSubscription';
import { AddSubscriptionRow, OlderSubscriptionRow } from './OlderSubscriptionRow';

type State = { hasLoaded: boolean; isEditing: boolean };

/** Closes each page of the list. */
const ADD = 'add';
/**
 * The plain string lets `renderItem` tell the row for adding from a subscription by comparison.
 */
type Row = CorpDisposalSubscription | typeof ADD;

/** The user's subscriptions to the older board. */
export default class MySubscribePageNew extends BasePage<ScreenProps, State> {
  private readonly title: string = getParams(this).title ?? '我的订阅';
  private readonly list = createRef<ListHandle<Row>>();
  private readonly changed = new ReloadFlag('auctionSubscribeDidUpdateData');
  private readonly pages = this.requests.pagesOfOwnSize('disposal/queryCorpDisposal.do');

  state: State = { hasLoaded: false, isEditing: false };

  protected componentDidFocus(): void {
    if (this.changed.take()) this.refresh();
  }

  private readonly refresh = (): void => void this.list.current?.refresh();

  private readonly onRefresh: FetchPage = (page, deliver, fail) =>
    this.pages(
      page,
      (reply) => {
        const rows = listOf<Row>(reply);
        this.setState({ hasLoaded: true });
        // The length is that of the reply, without `ADD`. With a page size of 20, a reply of 19
        // rows ends the list although 20 are delivered, while a full 20 leave it open for another
        // page.
        deliver([...rows, ADD], { allLoaded: rows.length < globals.__SYS_PAGE_SIZE__ });
      },
      () => {
        fail();
        // After a failure the manage button stays only if the list still has rows from an earlier
        // load.
        this.setState({ hasLoaded: Boolean(this.list.current?.getRows().length) });
      },
    );

  private readonly toManage = (): void => this.setState(({ isEditing }) => ({ isEditing: !isEditing }));

  /**
   * Leaves editing first and returns true for it; only the next press on back leaves the screen.
   */
  protected ignoreBack(): boolean {
    const { isEditing } = this.state;
    if (isEditing) this.toManage();
    return isEditing;
  }

  render(): ReactNode {
    const { hasLoaded, isEditing } = this.state;
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: this.title,
          barBGColor: globals.__AUCTION_NAV_NAR_BG_COLOR__,
          leftItemFunc: () => this.ignoreBack() || this.goBack(),
          ...(hasLoaded && { rightItemTitle: isEditing ? '完成' : '管理', rightItemFunc: this.toManage }),
        }}
      >
        <ListView<Row>
          ref={this.list}
          hideLoadMoreView
          onFetch={this.onRefresh}
          renderItem={(row) =>
            row === ADD ? (
              <AddSubscriptionRow />
            ) : (
              <OlderSubscriptionRow row={row} isEditable={isEditing} onDelete={() => askToDelete(this, row, this.refresh)} />
            )
          }
        />
      </ScreenFrame>
    );
  }
}
