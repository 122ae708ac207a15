/*
 * Builds the upper part of the data hub from one reply: prices, votes, arrivals and stocks, in
 * that order. Each block depends on its own part of the reply and disappears with its heading when
 * that part is empty. Arrivals and stocks are brought to one cell shape by cellOf, and taps go out
 * through toVotes and toChart.
 */
import { View } from 'react-native';

import { listOf } from '@/services/http/paging';
import { navigate } from '@/services/links/navigation';
import { changeInWords } from '@/services/values/changeTexts';
import { getPriceColor } from '@/services/values/priceColors';
import type { ScreenProps } from '@/base/navigationTypes';

import type { Arrival, PriceCell, TreasureHomeReply } from '../dataHub';
import type { InventoryItem } from '../inventory';
import { FigureCells } from './FigureCells';
import { PriceCells } from './PriceCells';
import { SectionHeaderBar } from './SectionHeaderBar';
import { VotePies } from './VotePies';

type Props = ScreenProps & { data: TreasureHomeReply };

/** The figures of the data hub; each leads to its own screen. */
export function TreasureHeaderView({ data, navigation }: Props) {
  // Votes need at least two topics; with one, the heading goes too.
  const { vote } = data;
  const prices = listOf<PriceCell>(data.data);
  // The index is a topic's position among the votes; "更多" passes 0.
  const toVotes = (index: number) => navigate(navigation, 'FeelingMartPage', { index });
  // An item without an id has no chart, so its tap is ignored.
  const toChart = (pids: Arrival['pid'], titleName: string) => {
    if (pids) navigate(navigation, 'DataChartPage', { pids, titleName });
  };

  // The name stands in as key when pid is missing, so such rows need different names. A null price
  // shows '--', but a price of 0 stays 0.
  const cellOf = (name: string, { pid, priceStr, uad }: Pick<Arrival, 'pid' | 'priceStr' | 'uad'>) => ({
    key: pid ?? name,
    figure: priceStr ?? '--',
    change: changeInWords(uad || 0),
    name,
    color: getPriceColor(uad),
    onPress: () => toChart(pid, name),
  });
  // The two lists differ only in the field that names a row: diffName here, webName below.
  const arrivals = listOf<Arrival>(data.arrival).map((row) => cellOf(row.diffName, row));
  const stocks = listOf<InventoryItem>(data.inventory).map((row) => cellOf(row.webName, row));

  return (
    <View>
      {prices.length > 0 && <PriceCells cells={prices} onPress={({ productID, city }) => toChart(productID, city)} />}
      {vote && Object.keys(vote).length > 1 && (
        <>
          <SectionHeaderBar title="情绪市场" onMore={() => toVotes(0)} />
          <VotePies vote={vote} onPress={toVotes} />
        </>
      )}
      {arrivals.length > 0 && (
        <>
          <SectionHeaderBar title="废钢到货" onMore={() => navigate(navigation, 'SteelScrapMapPage')} />
          <FigureCells cells={arrivals} />
        </>
      )}
      {stocks.length > 0 && (
        <>
          <SectionHeaderBar title="库存监测" onMore={() => navigate(navigation, 'InventoryChartPage')} />
          <FigureCells cells={stocks} />
        </>
      )}
    </View>
  );
}
