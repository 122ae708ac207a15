/*
 * Loads categories, lists their texts in a left column and shows the choices of the selected one
 * on the right. A press on the left changes only what is listed; a press on the right sends the
 * choice's value out as a CATEGORY_SELECT event and goes back. The result travels by event and not
 * by a callback, so a receiver has to be listening before the press. Categories are matched by
 * their text, choices by their value.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { events } from '@/base/events';
import type { ScreenProps } from '@/base/navigationTypes';

import {
  CATEGORY_SELECT,
  categoriesOf,
  ROLLING_NEWS_CATEGORIES,
  type RollingCategory,
} from './product/rollingCategories';

/**
 * The shape in which a category's values are read. Naming it at listOf informs the compiler only
 * and does not check the fields at run time.
 */
type Choice = { text: string; value: string };

type State = {
  /**
   * Empty until a reply has been accepted; both columns are without entries till then.
   */
  categories: RollingCategory[];
  /** The text of the category whose parts are listed. */
  selected?: string;
  /**
   * The value of the pressed choice. It starts undefined on each new page, so an earlier choice is
   * not marked again.
   */
  value?: string;
};

/** Picks a category of the news around the clock. */
export default class SelectDataPage extends BasePage<ScreenProps, State> {
  state: State = { categories: [] };

  protected screenDidMount(): void {
    const show = (reply: unknown) => {
      const categories = categoriesOf(reply);
      // Reading the first entry relies on the accepts check below, which asks for at least one
      // category; with an empty list this line would throw.
      this.setState({ categories, selected: categories[0].text });
    };
    this.requests.load(ROLLING_NEWS_CATEGORIES, null, show, { accepts: (reply) => categoriesOf(reply).length > 0 });
  }

  /**
   * Marks the choice, then emits it, then leaves. Listeners get the bare value, without its text
   * or its category.
   */
  private choose(value: string): void {
    this.setState({ value });
    events.emit(CATEGORY_SELECT, value);
    this.goBack();
  }

  render(): ReactNode {
    const { categories, selected, value } = this.state;
    // If texts repeat, the last match counts: with A, B, A and A selected, the third entry's
    // values are listed. Before a reply nothing matches, so the heading is empty and listOf is
    // given undefined.
    const shown = categories.findLast(({ text }) => text === selected);
    return (
      <ScreenFrame screen={this} bar={{ title: '选择分类' }}>
        <View style={styles.columns}>
          <ScrollView style={styles.left}>
            {categories.map(({ text }, index) => (
              <ZVTouchableOpacity
                key={index}
                role="tab"
                aria-selected={text === selected}
                style={[styles.line, text === selected && styles.selectedLine]}
                onPress={() => this.setState({ selected: text })}
              >
                {text === selected && <View style={styles.marker} />}
                <Text style={styles.category}>{text}</Text>
              </ZVTouchableOpacity>
            ))}
          </ScrollView>
          <ScrollView style={styles.right}>
            <Text style={styles.heading}>{shown?.text}</Text>
            <View style={styles.blocks}>
              {listOf<Choice>(shown?.values).map((choice) => (
                <Block
                  key={choice.value}
                  text={choice.text}
                  isChosen={choice.value === value}
                  onPress={() => this.choose(choice.value)}
                />
              ))}
            </View>
          </ScrollView>
        </View>
      </ScreenFrame>
    );
  }
}

/**
 * Keeps no state; the page decides which block is chosen. Being declared outside render, it stays
 * the same component type, so React updates the blocks instead of mounting them anew.
 */
function Block({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress(): void }) {
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      style={[styles.block, isChosen && styles.chosenBlock]}
      onPress={onPress}
    >
      <Text style={[styles.blockText, isChosen && styles.chosenText]}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * A ScrollView grows by default, so flexGrow 0 is what holds the left column to its 30%; the right
 * one takes the rest. The gap of 10 applies between blocks in a line and also between wrapped
 * lines.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  left: { width: '30%', flexGrow: 0, backgroundColor: '#f4f4f4' },
  line: { paddingVertical: 10, paddingHorizontal: 10, backgroundColor: '#f4f4f4' },
  selectedLine: { backgroundColor: 'white' },
  marker: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 6,
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: '#3675fc',
  },
  category: { fontSize: 21, textAlign: 'center', color: '#333' },
  right: { flex: 1, padding: 10, backgroundColor: 'white' },
  heading: { fontSize: 21, fontWeight: 'bold', color: '#333' },
  blocks: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  block: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 6, backgroundColor: '#F4F4F4' },
  chosenBlock: { backgroundColor: 'rgba(33,118,255,0.2)' },
  blockText: { fontSize: 21, color: '#666666' },
  chosenText: { color: '#2176FF' },
});
