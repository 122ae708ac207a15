import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getParams } from '@/services/links/navigation';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

/** Prices of one kind from many places. */
type PriceSeries = { cid: number | string; vid: number | string; name: string; logo?: string | null };
export type SummaryCategory = { name: string; list?: PriceSeries[] | null };

type State = {
  showData: SummaryCategory[];
  /** The name of the chosen category, and what belongs to it. */
  leftSelect: string | null;
  rightData: PriceSeries[];
};

const RIGHT_SHARE = 0.8;
const TILES_IN_ROW = 3;
const TILE_MARGIN = 15;

/** A catalogue of prices by category. */
export default class PriceSummaryPage extends BasePage<ScreenProps, State> {
  state: State = { showData: [], leftSelect: null, rightData: [] };

  protected screenDidMount(): void {
    this.requests.loadList<SummaryCategory>('index/priceSummary.do', null, (categories) => {
      const showData = categories.filter(({ name }) => name);
      this.setState({ showData });
      if (showData.length) this.choose(showData[0]);
    });
  }

  private choose({ name, list }: SummaryCategory): void {
    this.setState({ leftSelect: name, rightData: listOf(list) });
  }

  /** Of several categories with that name the last one counts. */
  private setSelect(name: string): void {
    this.choose(this.state.showData.findLast((category) => category.name === name)!);
  }

  private createCategory({ name }: SummaryCategory, index: number): ReactNode {
    const isChosen = name === this.state.leftSelect;
    return (
      <ZVTouchableOpacity
        key={index}
        role="tab"
        aria-selected={isChosen}
        activeOpacity={0.7}
        style={[styles.category, isChosen && styles.chosen]}
        onPress={() => this.setSelect(name)}
      >
        <Text style={styles.categoryName}>{name}</Text>
      </ZVTouchableOpacity>
    );
  }

  private createTile({ name, cid, vid, logo }: PriceSeries, index: number): ReactNode {
    const size = (RIGHT_SHARE * globals.__ScreenWidth__) / TILES_IN_ROW - TILE_MARGIN;
    return (
      <ZVTouchableOpacity
        key={index}
        testID="price-series"
        accessibilityRole="button"
        activeOpacity={0.7}
        style={[styles.tile, { width: size, minHeight: size }]}
        onPress={() => this.navigateWithHorizontal('PriceSummaryDetailPage', { name, cid, vid })}
      >
        <CachedImage source={{ uri: logo }} style={styles.logo} />
        <PriceText style={styles.name}>{name}</PriceText>
      </ZVTouchableOpacity>
    );
  }

  render(): ReactNode {
    const { showData, rightData, leftSelect } = this.state;
    return (
      <ScreenFrame screen={this} bar={{ title: getParams(this).pName }}>
        <View style={styles.columns}>
          <ScrollView role="tablist" style={styles.left}>
            {showData.map((category, index) => this.createCategory(category, index))}
          </ScrollView>
          <ScrollView key={leftSelect} style={styles.right} contentContainerStyle={styles.tiles}>
            {rightData.map((series, index) => this.createTile(series, index))}
          </ScrollView>
        </View>
      </ScreenFrame>
    );
  }
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  left: { flexGrow: 1 - RIGHT_SHARE, flexBasis: 0, backgroundColor: '#f4f4f4' },
  right: { flexGrow: RIGHT_SHARE, flexBasis: 0, backgroundColor: '#f0f0f0' },
  category: { minHeight: 60, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  chosen: { backgroundColor: 'white' },
  categoryName: { fontSize: 15, fontWeight: 'bold', textAlign: 'center', color: '#333333' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: TILE_MARGIN / 4 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    margin: TILE_MARGIN / 3,
    padding: 4,
    borderRadius: 6,
    backgroundColor: 'white',
  },
  logo: { width: 50, height: 50 },
  name: { fontSize: 13, textAlign: 'center', color: '#333333' },
});
