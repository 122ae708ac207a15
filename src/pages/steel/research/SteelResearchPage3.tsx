/*
 * Loads one reply and draws it in a plain scroll view: a heading that leads to the full data list,
 * the news, then a block of tiles for each group of prices. Only load asks the server and sets the
 * state, once at mount and again when the user has changed. Rendering needs nothing but the latest
 * reply and the params.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { NewsItem } from '@/components/feed/pressRow';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { RecordView } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { BILLETS } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import type { ScreenProps } from '@/base/navigationTypes';

import type { IndicatorRow } from './IndicatorTable';
import { IndicatorTiles } from './IndicatorTiles';
import { ResearchNewsRow } from './ResearchNewsRow';

type IndicatorGroup = { name: string; list?: IndicatorRow[] | null };
/**
 * Prices come as named groups here, each with its own rows, not as one flat list. Any of these
 * lists may be null, so render puts each through listOf before it maps over it.
 */
export type GroupedResearch = { title?: string | null; news?: NewsItem[] | null; price?: IndicatorGroup[] | null };

type State = { reply: GroupedResearch };

/** The latest news about a section's figures, and the figures in their groups. */
export default class SteelResearchPage3 extends BasePage<ScreenProps, State> {
  private readonly params: CategoryItem = getParams(this);

  /**
   * An empty object, not null, because render takes news and price out of it before the first
   * answer is there.
   */
  state: State = { reply: {} };

  protected screenDidMount(): void {
    this.load();
  }

  /** Prices that were closed open in place. */
  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  /**
   * Without shown, as at mount, the reply is just stored. With it, setState calls it back after
   * the new reply has been rendered, not already when the answer arrives. A null reply becomes an
   * empty object, which keeps render from failing on it.
   */
  private load(shown?: () => void): void {
    const { id, pid } = this.params;
    // The comparison is strict: the same digits as text and as a number don't match, and whatever
    // doesn't match takes the second action.
    const action = pid === BILLETS ? 'index/sjByGangpi.do' : 'index/sjByTiekuangshi.do';
    const take = (reply: GroupedResearch | null) => this.setState({ reply: reply ?? {} }, shown);
    this.requests.load(action, { id }, take);
  }

  private readonly toMore = (): void => {
    const { id, pid } = this.params;
    this.navigateWithHorizontal('SteelDataListPage', { id, pid });
  };

  /**
   * The index is the key, so a view belongs to a position and not to a news item. When a reload
   * brings a new first item, the existing views take over the items that moved into their places.
   */
  private readonly createNews = (row: NewsItem, index: number): ReactNode => (
    <View key={index} style={styles.news}>
      <RecordView record={row} render={() => <ResearchNewsRow row={row} />} />
    </View>
  );

  render(): ReactNode {
    const { news, price } = this.state.reply;
    return (
      <ScreenFrame screen={this} bar={{ title: this.params.pName ?? '' }}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.head} onPress={this.toMore}>
            <Icon name="flame" size={18} color="#F11200" />
            <Text style={styles.title}>数据快讯</Text>
            <Text style={styles.more}>更多</Text>
            <Icon name="chevron-right" size={14} color="gray" />
          </ZVTouchableOpacity>
          {listOf<NewsItem>(news).map(this.createNews)}
          <View style={styles.gap} />
          {listOf<IndicatorGroup>(price).map(({ name, list }, index) => (
            <IndicatorTiles key={index} name={name} data={listOf(list)} pid={this.params.pid} />
          ))}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 80 },
  head: { minHeight: 44, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  more: { fontSize: 14, color: 'gray' },
  news: { borderTopWidth: 1, borderTopColor: '#f1f1f1' },
  gap: { height: 10, backgroundColor: '#f7f7f7' },
});
