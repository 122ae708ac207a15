/*
 * Shows the price tables and quote rows in their different looks, fed with generated sample data.
 * Row builders derive each field from the row's index, so the data is the same on every load. The
 * tables only take data, while the star rows run through the star hook and the market rows report
 * presses into local state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { MarketTable } from '@/components/quote/MarketTable';
import { QuoteStarRow, QuoteSubscribeRowView } from '@/components/quote/QuoteStarRow';
import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import { useQuoteStars } from '@/components/quote/useQuoteStars';
import { Text } from '@/components/text/Text';
import { DraggableButton } from '@/components/touch/DraggableButton';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { QuoteMarketRow } from '@/services/quotes/markets';
import { historyOf, openHistory } from '@/services/quotes/openHistory';
import type { PriceRow, ProductTable, QuoteRow } from '@/services/quotes/quote';
import { settings } from '@/settings';

import { Case } from './Case';

const CITIES = ['江阴', '张家港', '常州', '马鞍山', '唐山', '邯郸', '济南', '青岛', '广州', '佛山'];
/**
 * One name holds a line break, so the table also has a cell with two lines of text.
 */
const GRADES = ['重废', '中废', '小废', '剪切料', '打包\n压块', '钢筋头'];
const CHANGES = ['涨30', '跌20', '平', '涨10', '跌50'];

/**
 * Fields repeat at different intervals, so neighbouring rows differ. Index 12 gives 常州, 重废, a
 * price of 2444 (12 × 37 = 444, less 400, plus 2400), 平, 10:30 and the remark 现款. Prices stay
 * between 2400 and 2799. The divisors 10, 6 and 5 are the lengths of the arrays above: a longer
 * array needs a new divisor, or its added entries are not used.
 */
const marketRow = (index: number): QuoteRow => ({
  id: 880_001 + index,
  item: [CITIES[index % 10], GRADES[index % 6], index % 7 ? '≥6mm' : '', '不含税'],
  price: String(2400 + ((index * 37) % 400)),
  uad: CHANGES[index % 5],
  time: index % 3 ? '05-27' : '10:30',
  remarks: index % 4 ? '' : '现款',
  isConfig: index === 1,
});

/**
 * The four heads stand in the order of the entries in `item`, so a column added to one belongs in
 * the other too.
 */
const market = (count: number): ProductTable => ({
  hasRight: true,
  data: { head: ['城市', '料型', '规格', '价格说明'], body: Array.from({ length: count }, (_, index) => marketRow(index)) },
  tips: '以上为今日到厂参考价，单位：元/吨。',
});

/**
 * Both tables are built once at module load, so renders pass the same objects and do not generate
 * 500 rows again.
 */
const LARGE = market(500);
const SMALL = market(12);

const Market = () => <MarketTable look="detail" table={LARGE} mvid={1} pid={21} />;

/**
 * Covers the other looks, and two thin inputs as well: a table that is left out, and one that has
 * `hasRight` false and no data.
 */
function OtherMarkets() {
  return (
    <View style={styles.fill}>
      <MarketTable look="older" mvid={1} />
      <MarketTable look="older" table={SMALL} mvid={1} />
      <MarketTable look="subscribed" table={SMALL} mvid={1} />
      <MarketTable look="area" table={SMALL} mvid={1} />
      <MarketTable look="detail" table={{ hasRight: false }} mvid={1} />
    </View>
  );
}

/**
 * The first row has a price range and a clock time, the others a single price, 2540 and 2580, and
 * a date. `role` is true for the first two and false for the third, which reaches `openHistory` as
 * `right`.
 */
const PRICES: PriceRow[] = CITIES.slice(0, 3).map((originPlace, index) => ({
  pid: 890_001 + index,
  originPlace,
  name: GRADES[index],
  specification: '厚度≥6mm',
  priceStr: index ? `${2500 + index * 40}` : '2510-2550',
  uad: CHANGES[index],
  dateTime: index ? '2025-05-27' : '10:30',
  role: index < 2,
  isConfig: false,
}));

function StarRows() {
  // The hook gets `pid` as the identity of a row, so the ids in `PRICES` have to be unique. Both
  // cases below draw from this one hook.
  const { starred, tapStar } = useQuoteStars<PriceRow>(({ pid }) => pid);
  // `map` keeps the order, so an index in `rows` points to the same quote in `PRICES`. The star
  // handlers rely on that: they pass the original row to `tapStar`, not the mapped one.
  const rows = PRICES.map(starred);
  return (
    <ScrollView>
      <Case name="星标行情">
        {rows.map((row, index) => (
          <ZVTouchableOpacity
            key={row.pid}
            onPress={() =>
              openHistory(historyOf(row, ['specification', 'name', 'originPlace']), {}, { right: row.role, offer: { channel: 21 } })
            }
          >
            <QuoteStarRow
              title={`${row.originPlace} ${row.name}`}
              subTitle={row.specification}
              price={row.priceStr}
              uad={row.uad}
              time={row.dateTime}
              isConfig={row.isConfig}
              onStar={() => tapStar(PRICES[index])}
            />
          </ZVTouchableOpacity>
        ))}
      </Case>
      <Case name="订阅行情">
        {rows.map((row, index) => (
          <QuoteSubscribeRowView
            key={row.pid}
            title={row.originPlace}
            title1={row.name}
            subTitle={index ? row.specification : undefined}
            price={row.priceStr}
            uad={row.uad}
            isConfig={row.isConfig}
            callback={() => tapStar(PRICES[index])}
          />
        ))}
      </Case>
    </ScrollView>
  );
}

/**
 * The base row for the samples below. Only its first item has a colour; the other two carry null.
 */
const MARKET_ROW: QuoteMarketRow = {
  id: 1,
  title: '江苏废钢价格',
  lastTime: '刚更新',
  time: '10:30',
  hasRight: true,
  items: CITIES.slice(0, 3).map((text, index) => ({ text, price: '2510-2550', uad: CHANGES[index], color: index ? null : 'red' })),
};

function MarketRows() {
  const [opened, setOpened] = useState('');
  // Shared handlers for the three rows. A press on a row shows its title and a press on an advert
  // shows 广告, so the text at the bottom tells which handler ran.
  const row = { onClick: ({ title }: QuoteMarketRow) => setOpened(title), adOnPress: () => setOpened('广告') };
  // The second row copies the first but drops the right and the last time; the third has an `ad`
  // and no items.
  return (
    <View style={styles.fill}>
      <SpotQuoteRowView {...row} data={MARKET_ROW} look="tab" />
      <SpotQuoteRowView {...row} data={{ ...MARKET_ROW, hasRight: false, lastTime: null, time: '05-27' }} />
      <SpotQuoteRowView {...row} data={{ title: '', time: '', ad: { imgUrl: `${settings.dataHost}/pictures/strip/1.jpg` } }} />
      <DraggableButton size={60} label="可拖动" onPress={() => setOpened('按钮')}>
        <Icon name="pin" size={36} color="#3675FC" />
      </DraggableButton>
      <Text>{opened}</Text>
    </View>
  );
}

export const quoteSections = [
  { title: '行情表', View: Market },
  { title: '其他行情表', View: OtherMarkets },
  { title: '星标行情', View: StarRows },
  { title: '行情列表', View: MarketRows },
];

const styles = StyleSheet.create({ fill: { flex: 1 } });
