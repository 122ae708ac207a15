/*
 * Shows a grid of materials, each card with its mills in the order of the reply. The category
 * comes from the navigation parameters: its pid selects the data and its pName is the title. A tap
 * on a card passes through whenAllowed before the prices of that material open. The list's ref
 * lets that check read the rows as they are at that time.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ListHandle, ListView } from '@/components/list/ListView';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import type { CategoryItem } from '@/services/links/navigateLink';
import { whenAllowed } from '@/services/account/whenAllowed';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';

import type { RankedMaterial } from './ranking';

/**
 * Sets the number of columns, the width of a card and which cards form the first line, so the
 * three stay in step.
 */
const COLUMNS = 2;
/**
 * The length also says how many places get a medal: the first three.
 */
const MEDALS = ['#F5B301', '#A9B4C2', '#C9824A'];

/** The mills that pay most, for each material. */
export default class LonghuPricePage extends BasePage {
  /**
   * The screen's parameters as a whole are the category.
   */
  private readonly item: CategoryItem = getParams(this);
  private readonly list = createRef<ListHandle<RankedMaterial>>();

  private readonly open = ({ name: modelName }: RankedMaterial): void => {
    const { pid } = this.item;
    // A function and not a value: each call looks the material up by name in the list's present
    // rows. If the rows were loaded again in the meantime, the role is the new one and not that of
    // the tapped card.
    const right = () => this.list.current?.getRows().find(({ name }) => name === modelName)?.role;
    // Without a pid the offer falls back to the scrap steel channel, while the page that opens
    // gets the pid as it is.
    whenAllowed({ needsLogin: true, right, screen: this, offer: { channel: pid ?? SCRAP_STEEL } }, () =>
      this.navigateWithHorizontal('RelationPricePage', { modelName, pid }),
    );
  };

  /**
   * The 20 is the grid's padding of 10 on both sides: at a width of 375 a card gets (375 - 20) / 2
   * = 177.5. Places count from 0, so the medal shows place + 1. From the fourth mill on the
   * medal's box stays but is empty, which keeps the names in line. A price that is missing, empty
   * or 0 shows as "***".
   */
  private readonly renderGridItem = (card: RankedMaterial, index: number): ReactNode => (
    <ZVTouchableOpacity
      testID="ranked-material"
      activeOpacity={0.8}
      style={[styles.card, { width: (globals.__ScreenWidth__ - 20) / COLUMNS }, index < COLUMNS && styles.firstLine]}
      onPress={() => this.open(card)}
    >
      <Text style={styles.name}>{card.name}</Text>
      {listOf<NonNullable<RankedMaterial['solrFactoryLastData']>[number]>(card.solrFactoryLastData).map(
        ({ factoryName, avgPrice }, place) => (
          <View key={place} style={styles.line}>
            <View style={styles.place}>
              {place < MEDALS.length && (
                <View style={[styles.medal, { backgroundColor: MEDALS[place] }]}>
                  <Text fixedSize style={styles.number}>
                    {place + 1}
                  </Text>
                </View>
              )}
            </View>
            <Text numberOfLines={2} style={styles.mill}>
              {factoryName}
            </Text>
            <PriceText style={styles.price}>{avgPrice || '***'}</PriceText>
          </View>
        ),
      )}
    </ZVTouchableOpacity>
  );

  /**
   * The whole list comes in one request, without pages. A missing pName gives an empty title.
   */
  render(): ReactNode {
    const { pid, pName } = this.item;
    return (
      <ScreenFrame screen={this} bar={{ title: pName ?? '', barBGColor: globals.__NAV_TWO_BG_COLOR__ }}>
        <ListView<RankedMaterial>
          ref={this.list}
          numColumns={COLUMNS}
          pagination={false}
          contentContainerStyle={styles.grid}
          onFetch={this.requests.whole('index/duvAvavLongHuList.do', { pid })}
          renderItem={this.renderGridItem}
        />
      </ScreenFrame>
    );
  }
}

/**
 * Has to stand above the styles, which read it as soon as the module is loaded.
 */
const LIGHT = '#E5E5E5';

/**
 * The grid's padding is counted in the width of the cards, so a change here needs the 20 in
 * renderGridItem changed too. place is as wide as the medal.
 */
const styles = StyleSheet.create({
  grid: { padding: 10 },
  card: { flexGrow: 1, padding: 10, gap: 8, borderWidth: 0.5, borderColor: LIGHT, backgroundColor: 'white' },
  firstLine: { borderTopWidth: 0 },
  name: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  place: { width: 16 },
  medal: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 10, fontWeight: 'bold', color: 'white' },
  mill: { flex: 1, fontSize: 13, color: '#454545' },
  price: { fontSize: 13, color: '#ea3f20' },
});
