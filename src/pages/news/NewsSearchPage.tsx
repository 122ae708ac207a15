/*
 * Takes a typed or tapped text and hands over to the list of results. The bar's field and the
 * suggested words both end in `search`, which passes the text on together with the parameters the
 * page was opened with, so a channel or kind of news chosen earlier still holds for the results.
 */
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { SearchNavigatorBar } from '@/components/bars/SearchNavigatorBar';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getParams } from '@/services/links/navigation';

import type { SearchMode } from './NewsSearchListPage';

type Params = SearchMode & {
  /** Words to search for by a tap, with commas between them. */
  keywords?: string;
  /**
   * Leaves out the heading as well as the words; the bar stays.
   */
  hideKeywords?: boolean;
};

/** The start of a search in one kind of news; what else it was opened with goes on to the results. */
export default class NewsSearchPage extends BasePage {
  private readonly params: Params = getParams(this);

  /**
   * Being an arrow function, it keeps `this` when the bar calls it on its own.
   */
  private readonly search = (text: string): void => {
    Keyboard.dismiss();
    // An empty text only closes the keyboard. `text` stands after the spread, so it wins over any
    // `text` among the opening parameters.
    if (text) this.replaceWithHorizontal('NewsSearchListPage', { ...this.params, text });
  };

  private createKeywords(): ReactNode {
    // Splitting `a,,b` gives three pieces, and the filter below drops the empty one, which leaves
    // two buttons.
    const words = this.params.keywords?.split(',') ?? [];
    return (
      <>
        <View style={styles.label}>
          <Text style={styles.labelText}>热搜</Text>
        </View>
        <View style={styles.words}>
          {words.filter(Boolean).map((word, index) => (
            <ZVTouchableOpacity
              key={index}
              accessibilityRole="button"
              style={styles.word}
              onPress={() => this.search(word)}
            >
              <Text style={styles.wordText}>{word}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
      </>
    );
  }

  render(): ReactNode {
    // A tap beside the words closes the keyboard. `accessible={false}` keeps the surrounding area
    // from being one single element for screen readers, which would hide the buttons in it.
    return (
      <ScreenFrame
        screen={this}
        bar={<SearchNavigatorBar navigation={this.props.navigation} searchAction={this.search} />}
      >
        <Pressable accessible={false} style={styles.page} onPress={Keyboard.dismiss}>
          {!this.params.hideKeywords && this.createKeywords()}
        </Pressable>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  label: { height: 36, paddingLeft: 10, justifyContent: 'center', backgroundColor: '#E2F1FC' },
  labelText: { fontSize: 14, color: '#606060' },
  words: { padding: 10, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  word: { height: 30, paddingHorizontal: 12, borderRadius: 5, justifyContent: 'center', backgroundColor: '#8AB3CE' },
  wordText: { fontSize: 14, color: 'white' },
});
