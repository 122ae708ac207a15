/*
 * Shows stock levels three times over from one request: as cells with figures, as a bar chart with
 * names beneath, and as a list of rows. A press on a cell or a row opens the chart of that item.
 * The list is loaded when the screen opens and again when the user changes, and all three parts
 * are drawn from the same array, so they agree in order and content.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { getArrowTxt, getColor } from '@/services/futures/changes';
import { changeDecimal } from '@/services/futures/numbers';
import { getParams } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

import { AreaFigureRow } from './components/AreaFigureRow';
import { CHART_SIDE } from './components/chartSize';
import { FigureCells } from './components/FigureCells';
import { HistogramChartView } from './components/HistogramChartView';
import type { InventoryItem } from './inventory';

type State = { /** Nothing until it has arrived. */ array: InventoryItem[] | null };

/**
 * Prefers the figure with two decimals, falls back to the text as it came if that yields nothing,
 * and to dashes if there is no text either.
 */
const figureOf = ({ priceStr }: InventoryItem) => changeDecimal(priceStr, 2) || priceStr || '--';

/** "↓ 3.5", or "--" where nothing changed. */
const changeOf = ({ uad }: InventoryItem) => (Number(uad) ? `${getArrowTxt(uad)} ${Math.abs(Number(uad))}` : '--');

/** Leaves each name under its bar: the gaps at both ends are as wide as a bar, and a name reaches half a gap beyond its own. */
const besideNames = (count: number) => CHART_SIDE + (globals.__ScreenWidth__ - 2 * CHART_SIDE) / (4 * count + 2);

/** What lies in the yards and mills, as bars and as a list. */
export default class InventoryChartPage extends BasePage<ScreenProps, State> {
  state: State = { array: null };

  protected screenDidMount(): void {
    // The opening load goes through afterTransitions; a change of user loads directly and passes
    // on a callback.
    afterTransitions(() => this.load());
  }

  protected userDidChange(shown: () => void): void {
    this.load(shown);
  }

  private load(shown?: () => void): void {
    // The callback goes to setState, so it runs once the new list is in the state and not as soon
    // as the reply is there.
    this.requests.loadList<InventoryItem>('treasure/queryInventory.do', null, (array) => this.setState({ array }, shown));
  }

  /**
   * The chart screen takes its ids as text that may hold several; here it gets a single one, with
   * the name as the title.
   */
  private readonly turnToDataChart = ({ pid, webName }: InventoryItem): void =>
    this.navigateWithHorizontal('DataChartPage', { pids: pid, titleName: webName });

  render(): ReactNode {
    const { array } = this.state;
    // The cells, names and rows treat a list that has not arrived like an empty one. The bar chart
    // is given the array itself and can tell null from empty.
    const items = array ?? [];
    // The names line up by padding alone. With 330 left between the chart's sides and five items,
    // bars and gaps are 30 wide each, as 11 of them fill the width. The padding adds 330 / 22 =
    // 15, half a bar, and leaves 300 for the names, so each gets 60: its bar and half a gap on
    // both sides.
    return (
      <ScreenFrame screen={this} bar={{ title: '库存监测' }} style={getParams(this).style}>
        <ScrollView>
          {items.length > 0 && (
            <FigureCells
              cells={items.map((item) => ({
                key: item.pid,
                figure: figureOf(item),
                change: changeOf(item),
                name: item.webName,
                color: getColor(item.uad),
                // Cells and rows lead to the same chart, each through a function bound to its own
                // item.
                onPress: () => this.turnToDataChart(item),
              }))}
            />
          )}
          <HistogramChartView historyData={array} />
          <View style={[styles.names, { paddingHorizontal: besideNames(items.length) }]}>
            {items.map(({ pid, webName }) => (
              <Text key={pid} style={styles.name}>
                {webName}
              </Text>
            ))}
          </View>
          {items.map((item) => (
            <AreaFigureRow
              key={item.pid}
              name={item.webName}
              figure={figureOf(item)}
              change={item.uad}
              color={getColor(item.uad)}
              time={item.datetime}
              onPress={() => this.turnToDataChart(item)}
            />
          ))}
        </ScrollView>
      </ScreenFrame>
    );
  }
}

/**
 * Equal shares for the names are what the computed padding counts on; widths that followed the
 * text would move them away from their bars.
 */
const styles = StyleSheet.create({
  names: {
    flexDirection: 'row',
    paddingVertical: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#c9c9c9',
  },
  name: { flex: 1, fontSize: 12, textAlign: 'center', color: 'gray' },
});
