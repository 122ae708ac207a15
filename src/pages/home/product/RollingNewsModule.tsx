import type { ReactElement, ReactNode } from 'react';

import { SlotAd } from '@/components/ads/SlotAd';
import { FeedItemRow } from '@/components/feed/FeedItemRow';
import type { NewsItem } from '@/components/feed/pressRow';
import { WebFrame } from '@/components/web/WebFrame';
import { shareArticle } from '@/services/sharing/shareArticle';
import { settings } from '@/settings';
import { events } from '@/base/events';

import { CategoryChips } from './CategoryChips';
import { NewsChannelModule, type NewsChannelState } from './NewsChannelModule';
import { CATEGORY_SELECT, categoriesOf, ROLLING_NEWS_CATEGORIES, type RollingCategory } from './rollingCategories';

type State = NewsChannelState & {
  categories: RollingCategory[];
  /** The text of a chip, or the value of what was chosen in the category picker. */
  selected: string | null;
};

const ALL = '全部';
const CALENDAR = '财经日历';
const AD_SLOT = 1336;

/** News around the clock on a timeline, by category. */
export class RollingNewsModule extends NewsChannelModule<State> {
  protected readonly moduleName = 'ProductChannelModule';
  protected readonly separator = null;
  protected readonly ground = '#F7F7F7';

  state: State = { ...NewsChannelModule.startOfNews(), categories: [], selected: null };

  protected moduleDidMount(): void {
    super.moduleDidMount();
    this.own(events.on(CATEGORY_SELECT, (value?: string | null) => value && this.select(value)));
    this.requests.load(ROLLING_NEWS_CATEGORIES, null, this.takeCategories, { background: true });
  }

  private readonly takeCategories = (reply: unknown): void => {
    const categories = categoriesOf(reply);
    if (!categories.length) return;
    this.setState(({ selected }) => ({ categories: [{ text: ALL }, ...categories], selected: selected ?? ALL }));
  };

  private readonly select = (selected: string): void => {
    this.scrollToTop();
    this.setState({ selected }, () => this.loadAnew());
  };

  /** The calendar loads by itself. */
  protected _onRefresh(): void {
    if (this.state.selected !== CALENDAR) super._onRefresh();
  }

  protected requestFields(): object {
    const { selected } = this.state;
    const channel = selected === ALL ? null : selected;
    return { ...super.requestFields(), ...(selected && { channel }) };
  }

  private readonly remove = (item: NewsItem): void => {
    const { id, type } = item;
    this.requests.send('corp/delArt.do', { id, type }, () => this.hide(item), { background: true });
  };

  protected renderHeader(): ReactElement {
    const { allWidth: width } = this.state;
    const style = { marginHorizontal: 16, width: width - 32, height: (120 * width) / 750 + 30 };
    return <SlotAd slot={AD_SLOT} screen={this} style={style} />;
  }

  protected renderRow(item: NewsItem, index: number): ReactElement {
    return (
      <FeedItemRow
        {...{ item, index }}
        ids={this.state.ids}
        context={this}
        isManage={item.isManage}
        deleteBySelf={() => this.remove(item)}
        goShare={({ id }) => shareArticle(this.requests, id)}
      />
    );
  }

  protected surround(list: ReactElement): ReactNode {
    const { categories, selected } = this.state;
    const texts = categories.map(({ text }) => text);
    return (
      <>
        <CategoryChips texts={texts} selected={selected} onSelect={this.select} />
        {selected === CALENDAR ? <WebFrame source={{ uri: settings.financialCalendar }} /> : list}
      </>
    );
  }
}
