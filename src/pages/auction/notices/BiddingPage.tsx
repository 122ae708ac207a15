/*
 * Shows a paged list of disposal notices below a title bar that opens a category menu and a
 * filter. Loading the categories picks one as data and clears the filter; the list then asks for
 * the notices of filter ?? data, so a filter outranks the category until a category is chosen or
 * the categories are loaded anew. The single field open decides whether the menu, the filter or
 * the name box is up. A filter can be saved under a name, which reloads the categories and selects
 * the new one.
 */
import type { ReactNode } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { NavigatorBarProps } from '@/components/bars/ZVNavigatorBar';
import { ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { FloatingButton } from '@/components/touch/FloatingButton';
import { type ReadIds, updateReadIdsByKey } from '@/services/storage/readMarks';
import { type FetchPage, listOf, numberedOf } from '@/services/http/paging';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { settings } from '@/settings';
import { __SYS_NOTIFICATION_BIDDING_TAG_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { CategoryTitle } from './CategoryTitle';
import { DisposalCategoryMenu } from './DisposalCategoryMenu';
import { DisposalFilterView } from './DisposalFilterView';
import { FilterSummary } from './FilterSummary';
import { NameBox } from './NameBox';
import { type NoticeFilterData, type NoticeFilterOption, suggestedName, summaryOf } from './noticeFilter';
import { NoticeRow } from './NoticeRow';
import { type DisposalNoticeRow, type ListedNotice, markRepeated, type SavedDisposalCategory } from './notices';

/**
 * Only id and title are kept, as a category just saved or the built-in fallback has nothing more
 * to offer.
 */
type Category = Pick<SavedDisposalCategory, 'id' | 'title'>;

type State = {
  /**
   * Null until the first reply; till then neither the list nor the menu is drawn.
   */
  categories: readonly SavedDisposalCategory[] | null;
  /** The category chosen last; a filter takes its place in the list, but not in the title. */
  data: Category;
  filter: NoticeFilterOption | null;
  /**
   * Fetched when the filter is first opened and kept for later openings.
   */
  filterData: NoticeFilterData | null;
  open: 'categories' | 'filter' | 'name' | null;
  isScrollingDown: boolean;
  ids?: ReadIds;
};

/** Where the list goes on: after these titles, and with what its first page was asked with. */
type Place = { titles: ReadonlySet<string>; asked: unknown };

/** Notices of asset disposals, by the categories that the user has saved or by a filter. */
export default class BiddingPage extends BasePage<ScreenProps, State> {
  state: State = {
    categories: null,
    data: { id: 0, title: '' },
    filter: null,
    filterData: null,
    open: null,
    isScrollingDown: false,
  };

  /**
   * The last scroll position, held outside the state because nothing is drawn from it.
   */
  private offset = 0;

  protected screenDidMount(): void {
    // The category menu emits this after a new default or a deletion. Called without a saved
    // category, the reload goes back to the default one.
    this.own(events.on(__SYS_NOTIFICATION_BIDDING_TAG_UPDATE__, () => this.loadCategories()));
    this.loadCategories();
  }

  protected componentDidFocus(): void {
    updateReadIdsByKey('news', (ids) => this.setState({ ids }));
  }

  /**
   * For the same user with categories at hand, only the categories are replaced; otherwise the
   * screen starts over from the default. Either way shown runs as the callback of setState, after
   * the new state is in place.
   */
  protected userDidChange(shown: () => void): void {
    if (this.userWatch.isForSameUser() && this.state.categories?.length) this.renewCategories(shown);
    else this.loadCategories(undefined, shown);
  }

  /** Whoever has chosen a category or a filter keeps it. */
  private renewCategories(shown: () => void): void {
    // data and filter are left alone, so the list's question stays the same object.
    const take = (reply: unknown) => this.setState({ categories: numberedOf<SavedDisposalCategory>(reply) }, shown);
    this.requests.load('business/queryCorpDisposa.do', null, take, { background: true });
  }

  /** Shows the default category, or the one just saved. */
  private loadCategories(saved?: Category, shown?: () => void): void {
    this.requests.load('business/queryCorpDisposa.do', null, (reply) => {
      const categories = numberedOf<SavedDisposalCategory>(reply);
      // A category just saved wins over the first of the reply, which is the default; with
      // neither, id 0 and a fixed title fill in.
      const { id, title } = saved ?? categories[0] ?? { id: 0, title: '资产处置' };
      this.setState({ categories, data: { id, title }, filter: null, open: null }, shown);
    });
  }

  /**
   * A filter goes out with corpDisposalID 0, a category with its own id. The filter is spread
   * last, so a field of the same name in it would win.
   */
  private readonly requestPage = this.requests.pagesOfOwnSize('business/queryNewDisposal.do', () => {
    const { data, filter } = this.state;
    return filter ? { corpDisposalID: 0, ...filter } : { corpDisposalID: data.id };
  });

  /**
   * Wraps requestPage to mark titles that earlier pages already had. The place given to deliver is
   * what the following page is fetched with: its asked part goes on to requestPage, its titles to
   * the marking. Without a place both are undefined, and the set of titles starts empty.
   */
  private readonly fetchPage: FetchPage = (page, deliver, fail, options, place) => {
    const { titles, asked } = (place ?? {}) as Partial<Place>;
    const take: typeof deliver = (rows, end) => {
      // A copy, so that marking this page leaves the set in the earlier place as it was.
      const listed = new Set(titles);
      const marked = markRepeated(listOf<DisposalNoticeRow>(rows), listed);
      const next: Place = { titles: listed, asked: end?.place };
      deliver(marked, { place: next });
    };
    this.requestPage(page, take, fail, options, asked);
  };

  private readonly close = (): void => this.setState({ open: null });

  private readonly toggleCategories = (): void =>
    this.setState(({ open }) => ({ open: open === 'categories' ? null : 'categories' }));

  /**
   * Closes an open filter, shows one whose data is at hand, or loads the data and opens on the
   * reply, so the filter never opens without filterData.
   */
  private readonly toggleFilter = (): void => {
    if (this.state.open === 'filter') this.close();
    else if (this.state.filterData) this.setState({ open: 'filter' });
    else {
      this.requests.load<NoticeFilterData>(
        'business/queryDisposalFilter.do',
        null,
        (filterData) => this.setState({ filterData, open: 'filter' }),
        { accepts: Boolean, keepsContent: true },
      );
    }
  };

  private readonly categorySelected = ({ id, title }: Category): void =>
    this.setState({ data: { id, title }, filter: null, open: null });

  /**
   * data stays as it was, which is why the title goes on naming the category while the filter is
   * in force.
   */
  private readonly searchSelected = (filter: NoticeFilterOption): void => this.setState({ filter, open: null });

  /**
   * The box closes at once, but the filter stays until the categories are reloaded. The reply is
   * the new id, which together with the title makes the category to select. Should numberedOf keep
   * nothing of it, [0] is undefined and the default is shown.
   */
  private readonly saveCorpDisposal = (title: string): void => {
    this.close();
    this.requests.send('business/saveCorpDisposa.do', { title, ...this.state.filter }, (id) =>
      this.loadCategories(numberedOf<Category>([{ id, title }])[0]),
    );
  };

  private readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    // iOS reports negative offsets while a list bounces at its top. Clamped, a return from -40 to
    // -10 is 0 to 0 and does not count as scrolling down, so the phone button stays.
    const offset = Math.max(0, nativeEvent.contentOffset.y);
    const isScrollingDown = offset > this.offset;
    this.offset = offset;
    // Scroll events come in quick succession, and only a change of direction is worth a render.
    if (isScrollingDown !== this.state.isScrollingDown) this.setState({ isScrollingDown });
  };

  private readonly openNotice = ({ id, title }: DisposalNoticeRow): void =>
    this.navigateWithHorizontal('NewsContentPage2', { data: { title, id }, isFromBusiness: 'news' });

  private barProps(): NavigatorBarProps {
    const { categories, data, open } = this.state;
    if (!categories) return { title: '资产处置' };
    // While the menu or the filter covers the list, the left item closes that cover instead of
    // being left to the bar.
    const isCovered = open === 'categories' || open === 'filter';
    return {
      titleView: <CategoryTitle title={data.title} isOpen={open === 'categories'} onPress={this.toggleCategories} />,
      leftItemFunc: isCovered ? this.close : undefined,
      rightItemTitle: open === 'categories' ? undefined : open === 'filter' ? '关闭' : '筛选',
      rightItemFunc: this.toggleFilter,
    };
  }

  private renderList(): ReactNode {
    const { data, filter, ids, isScrollingDown } = this.state;
    // An empty summary leaves the strip out. Further down, repeated rows render nothing, and as
    // separatorView is empty too, they leave no stray lines.
    const summary = summaryOf(filter ?? {});
    return (
      <>
        {!!summary && <FilterSummary text={summary} onSave={() => this.setState({ open: 'name' })} />}
        <ListView<ListedNotice>
          onFetch={this.fetchPage}
          question={filter ?? data}
          refreshableColors={globals.__REFRESHABLE_COLORS__}
          onScroll={this.onScroll}
          separatorView={() => null}
          allLoadedView={this._renderPaginationAllLoadedView}
          renderItem={(row) => !row.isRepeated && <NoticeRow row={row} ids={ids} onPress={this.openNotice} />}
        />
        <FloatingButton
          icon="phone"
          text="发布"
          label="电话发布"
          testID="call-to-publish"
          isHidden={isScrollingDown}
          onPress={() => AuctionUtils.callPhone(undefined, settings.publishingContact)}
        />
      </>
    );
  }

  private renderOpen(categories: readonly SavedDisposalCategory[]): ReactNode {
    const { open, data, filterData } = this.state;
    if (open === 'categories') {
      return (
        <DisposalCategoryMenu
          categories={categories}
          selectedId={data.id}
          requests={this.requests}
          onChange={(changed) => this.setState({ categories: changed })}
          onSelect={this.categorySelected}
          onClose={this.close}
        />
      );
    }
    return open === 'filter' && filterData && (
      <DisposalFilterView data={filterData} onSelect={this.searchSelected} onClose={this.close} />
    );
  }

  render(): ReactNode {
    const { categories, open, filter } = this.state;
    // The name box goes to the frame as its overlay, while the menu and the filter are children
    // that come after the list and so lie on top of it.
    const nameBox = open === 'name' && (
      <NameBox suggestion={suggestedName(filter ?? {})} onSubmit={this.saveCorpDisposal} onClose={this.close} />
    );
    return (
      <ScreenFrame screen={this} bar={this.barProps()} overlay={nameBox}>
        {categories && this.renderList()}
        {categories && this.renderOpen(categories)}
      </ScreenFrame>
    );
  }
}
