/*
 * Shows the articles of one channel, narrowed by a filter bar on top and, for filters that are
 * groups, by a column of categories at the side. The filters are loaded first, and the article
 * list appears only when they are there, starting with the first category of the first filter.
 * Each choice sets filter and category together and raises a counter, which serves as the key of
 * the list and so makes it start over. The channel comes from the props when embedded and from the
 * navigation parameters otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Category, CategoryColumn } from '@/components/filters/CategoryColumn';
import { NewsList, type NewsListKind } from '@/components/newsList/NewsList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { getParams } from '@/services/links/navigation';
import { wasRead } from '@/services/storage/readMarks';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { CategoryFilterBar } from './components/CategoryFilterBar';
import { PolicyRow } from './components/PolicyRow';
import { filtersOf, type PolicyArticleRow, type PolicyFilter, type PolicyNavigation } from './policyChannels';

type Channel = { /** Its place among the channels. */ tabIndex?: number; title?: string };
type Props = ScreenProps & Channel;
type State = {
  /** Nothing until they have arrived. */
  filters: PolicyFilter[] | null;
  /**
   * A position in the filters, not an id.
   */
  filter: number;
  /**
   * Stays null when the channel has no filters; the article list is then still shown and asks with
   * that null.
   */
  categoryID: Category['id'] | null;
  /** Counts the choices: each loads the articles anew, also one that changes nothing. */
  choices: number;
};

const GAP = 7;
/**
 * Called for the column and for the list width within the same drawing, so the two fit together,
 * and it follows a change of the font setting.
 */
const columnWidth = () => (globals.font > 0 ? 70 : 90);

/** The articles of a channel by category: a screen of its own, or a page of the data hub. */
export default class PolicyReportIndexPage extends BasePage<Props, State> {
  /**
   * The title decides the source: without one in the props, the whole channel, its position
   * included, is read from the parameters. It is settled once, when the screen is created.
   */
  private readonly channel: Channel = this.props.title ? this.props : getParams(this);

  state: State = { filters: null, filter: 0, categoryID: null, choices: 0 };

  protected screenDidMount(): void {
    this.queryNavData();
  }

  private queryNavData(): void {
    this.requests.load<PolicyNavigation>('treasure/newsNavigation.do', null, (navigation) => {
      const filters = filtersOf(navigation, this.channel.tabIndex ?? 0);
      // The counter needs no raise here, because no article list exists before the filters do. A
      // filter is expected to have at least one category.
      this.setState({ filters, categoryID: filters[0]?.categories[0].id ?? null });
    });
  }

  /**
   * A new filter starts with its own first category, since the one selected before belongs to
   * another filter. The filters are surely there, as the bar that calls this is not drawn without
   * them.
   */
  private readonly choose = (filter: number): void =>
    this.chooseCategory(this.state.filters![filter].categories[0].id, filter);

  /**
   * Without a second argument the filter stays and only the category changes, which is how the
   * column uses it.
   */
  private readonly chooseCategory = (categoryID: Category['id'], filter = this.state.filter): void =>
    this.setState(({ choices }) => ({ filter, categoryID, choices: choices + 1 }));

  /**
   * Describes the list for one category. A new description alone is not relied on to load again;
   * the key on the list does that.
   */
  private readonly news = (categoryID: State['categoryID'], width: number): NewsListKind<PolicyArticleRow> => ({
    action: 'treasure/getListArticle.do',
    fields: { categoryID },
    listViewWidth: width,
    readKey: 'policy',
    emptyViewText: '无此数据',
    separatorMarginLeft: 0,
    renderRow: (article, { ids }) => <PolicyRow article={article} isRead={wasRead(ids, article.articleID)} />,
  });

  render(): ReactNode {
    const { filters, filter, categoryID, choices } = this.state;
    // Filters that are no group get no column, and the articles take the full width.
    const group = filters?.[filter]?.isGroup ? filters[filter].categories : null;
    // The list has to be told its width in numbers. On a screen 390 wide, a column of 70 with a
    // gap on both sides of the list leaves 390 - 84 = 306, and a column of 90 leaves 286.
    const width = globals.__ScreenWidth__ - (group ? columnWidth() + 2 * GAP : 0);
    return (
      <ScreenFrame
        screen={this}
        bar={{
          title: this.channel.title ?? '',
          rightItemTitle: '搜索',
          rightItemFunc: () => this.navigateWithoutAnimation('NewsSearchPage', { isFromPolicy: true, hideKeywords: true }),
        }}
      >
        {filters && filters.length > 0 && (
          <CategoryFilterBar
            array={filters.map(({ label }) => label)}
            selected={filter}
            callback={this.choose}
            onFavourites={() => this.navigateWithHorizontal('QuanFavoritePage', { isFromPolicy: true })}
          />
        )}
        {filters && (
          <View style={styles.content}>
            {group && (
              <CategoryColumn
                key={filter}
                categories={group}
                selected={categoryID}
                width={columnWidth()}
                look="data"
                onSelect={(id) => this.chooseCategory(id)}
              />
            )}
            <View style={[styles.articles, group && styles.besideColumn]}>
              <NewsList key={choices} screen={this} kind={this.news(categoryID, width)} />
            </View>
          </View>
        )}
      </ScreenFrame>
    );
  }
}

/**
 * The margin beside the column applies left and right, which is why the computed width takes off
 * two gaps; the two must change together.
 */
const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row' },
  articles: { flex: 1 },
  besideColumn: { marginHorizontal: GAP },
});
