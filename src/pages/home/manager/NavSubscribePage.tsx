/*
 * Shows the channels it was given as a list that can be dragged into order, and reports the result
 * when the screen loses focus. A drag only stores the new places in a plain field; nothing is sent
 * or redrawn by this page at that point. On blur ChannelOrderUtils combines the places with the
 * channels, and a resulting order goes to the opener's callback. Saving it is left to that
 * callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { SortableList } from '@/components/list/SortableList';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { type ChannelItem, type ChannelOrder, ChannelOrderUtils } from '@/services/channels/ChannelOrderUtils';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { whiteBar } from '@/services/Utils';
import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

/**
 * Both are optional: without a callback the new order is dropped when the page is left.
 */
type Params = { array?: ChannelItem[]; callback?(order: ChannelOrder): void };

const CARD_HEIGHT = 50;
/**
 * The card's 50 and its top margin of 62 - 50 = 12 fill this height exactly. The list is told the
 * same number, so the two must change together.
 */
const ROW_HEIGHT = 62;

/** The user's channels, dragged into order. Whoever opened the list gets the order when it is left. */
export default class NavSubscribePage extends BasePage {
  private readonly params: Params = getParams(this);
  private readonly channels = listOf<ChannelItem>(this.params.array);
  /** The former places in their new order, once something was moved. */
  private places: string[] | null = null;

  /**
   * The width is read from globals while rendering and is no state, so a change of it needs this
   * forced render to reach the cards.
   */
  protected screenDidMount(): void {
    this.own(events.on(__SYS_WIDTH_UPDATE__, () => this.forceUpdate()));
  }

  /**
   * The places are cleared before the callback runs, so a later blur without a new drag does not
   * hand over the same move again.
   */
  protected componentWillBlur(): void {
    const order = ChannelOrderUtils.toArray(this.places, this.channels);
    this.places = null;
    if (order) this.params.callback?.(order);
  }

  /**
   * An arrow field keeps `this` when the list calls it. The places become strings, the form that
   * the field and toArray work with.
   */
  private readonly keep = (places: number[]): void => {
    this.places = places.map(String);
  };

  render(): ReactNode {
    // On a screen 360 wide the card is 300 wide and, being centred, leaves 30 on either side.
    const width = globals.__ScreenWidth__ - 60;
    return (
      <ScreenFrame screen={this} bar={{ ...whiteBar, title: '长按可以排序' }} style={styles.page}>
        <SortableList
          items={this.channels}
          rowHeight={ROW_HEIGHT}
          onOrder={this.keep}
          renderItem={({ text }, isPicked) => (
            <View testID="sorted-channel" style={[styles.card, { width }, isPicked && styles.picked]}>
              <Text numberOfLines={1} style={styles.name}>
                {text}
              </Text>
              <Icon name="menu" size={20} color="#AAAAAA" />
            </View>
          )}
        />
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#F4F4F4' },
  card: {
    height: CARD_HEIGHT,
    marginTop: ROW_HEIGHT - CARD_HEIGHT,
    paddingHorizontal: 15,
    borderRadius: 4,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 2px rgba(0,0,0,0.2)',
  },
  picked: { boxShadow: '0 3px 10px rgba(0,0,0,0.25)' },
  name: { flex: 1, fontSize: 18, color: '#666666' },
});
