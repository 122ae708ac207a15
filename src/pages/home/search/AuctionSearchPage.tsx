/*
 * Takes a search text from a field or a suggestion and sends it on. Typing only changes the
 * keyword in the state, while submitting the field or tapping a suggestion goes through one search
 * method, which records the text and then hands it to the opener's callback or replaces this
 * screen with the results. The type in the params decides which suggestions stand under the field.
 * The history comes from storage at once; hot words and articles start empty and arrive from two
 * background requests.
 */
import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';

import { SearchRow } from '@/components/bars/SearchRow';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { KeywordChips } from '@/components/search/KeywordChips';
import { RecentSearches, SearchHistory } from '@/components/search/SearchHistory';
import { Text } from '@/components/text/Text';
import { searchHistory } from '@/services/storage/searchHistory';
import { getParams } from '@/services/links/navigation';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { HotArticles } from './HotArticles';
import { ARTICLES, PRICES, resultsFor, searchOf, type SearchParams } from './search';

type State = {
  keyword: string;
  /** In the order of first use. */
  history: readonly string[];
  hotWords: string[];
  hotArticles: string[];
};

const DEFAULT_TYPE_NAME = '资产';

/**
 * Drops whatever in a reply is not a string, so ['a', null, 5] becomes ['a'].
 */
const textsIn = (values: unknown[]) => values.filter((value): value is string => typeof value === 'string');

/** The way into every search: a field, and under it what the user and others have searched for. */
export default class AuctionSearchPage extends BasePage<ScreenProps, State> {
  /**
   * Must stand above the state, whose initialiser reads the keyword from it. Params that lead
   * nowhere are completed by searchOf: {} becomes { type: 1, from: 0 }.
   */
  private readonly params: SearchParams = searchOf(getParams(this));

  state: State = {
    keyword: String(this.params.keyword ?? ''),
    history: searchHistory.get(),
    hotWords: [],
    hotArticles: [],
  };

  protected screenDidMount(): void {
    const background = { background: true };
    this.requests.loadList('quote/hotSearch.do', null, (words) => this.setState({ hotWords: textsIn(words) }), background);
    this.requests.loadList(
      'applets/getIndexWantQuery.do',
      null,
      (articles) => this.setState({ hotArticles: textsIn(articles.map(({ text }) => text)) }),
      background,
    );
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
  }

  /**
   * An arrow field, because it is handed to the field and the suggestions detached and still needs
   * this.
   */
  private readonly search = (text: string): void => {
    Keyboard.dismiss();
    searchHistory.add(text);
    this.setState({ keyword: text, history: searchHistory.get() });
    const { typeName, callback } = this.params;
    // Both are needed to hand the text back. A typeName without a callback goes on to the results,
    // where it only serves as the title.
    if (typeName && callback) {
      callback(text);
      this.goBack();
      return;
    }
    const results = resultsFor(this.params);
    // The title and keyword come after the spread, so the text just searched for wins over the
    // keyword this screen was opened with.
    if (results) this.replaceWithHorizontal(results, { ...this.params, title: typeName ?? DEFAULT_TYPE_NAME, keyword: text });
  };

  private readonly clearHistory = (): void => {
    searchHistory.clear();
    this.setState({ history: [] });
  };

  /**
   * Article searches show the history reversed, latest first, and reverse a copy because reverse
   * would change the array held in the state. Other kinds pass it on in its stored order, and only
   * prices put hot words above it.
   */
  private renderSuggestions(): ReactNode {
    const { history, hotWords, hotArticles } = this.state;
    const { type } = this.params;
    const { search, clearHistory } = this;
    if (type === ARTICLES) {
      return (
        <>
          <RecentSearches words={[...history].reverse()} onSearch={search} onClear={clearHistory} />
          {hotWords.length > 0 && <Text style={styles.heading}>大家都在搜</Text>}
          <KeywordChips look="hot" words={hotWords} onPress={search} />
          <HotArticles titles={hotArticles} onPress={search} />
        </>
      );
    }
    return (
      <>
        {type === PRICES && (
          <>
            <Text style={styles.band}>热搜</Text>
            <KeywordChips look="bordered" words={hotWords} onPress={search} />
          </>
        )}
        <SearchHistory words={history} onSearch={search} onClear={clearHistory} />
      </>
    );
  }

  render(): ReactNode {
    const searchRow = (
      <SearchRow
        value={this.state.keyword}
        placeholder="请输入想搜索的内容"
        onChangeText={(text) => this.setState({ keyword: text })}
        onSearch={this.search}
        onCancel={() => this.goBack()}
      />
    );
    // With the keyboard up, a tap in a ScrollView by default only closes it; 'handled' lets the
    // suggestion receive that same tap.
    return (
      <ScreenFrame
        screen={this}
        bar={{ barBGColor: globals.__NAV_BAR_BG_COLOR__, wideTitle: true, titleView: searchRow }}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {this.renderSuggestions()}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  heading: { marginTop: 18, marginHorizontal: 15, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  band: { paddingHorizontal: 15, paddingVertical: 8, fontSize: 14, color: '#999999', backgroundColor: '#F4F4F4' },
});
