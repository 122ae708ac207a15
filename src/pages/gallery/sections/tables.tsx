/*
 * Demonstration screens for the price table and the list table: column and colour settings, a
 * fixed header, and a long table inside a scroll view. Two module constants feed them, a short
 * list with awkward values and a list of 500 rows built from its first two entries. Row taps end
 * in one shared toast handler.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { PriceTableView } from '@/components/table/PriceTableView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { priceColor, priceTableLayout, tableLayoutOf } from '@/services/CommonUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';

import { Case } from './Case';

/**
 * Chosen to cover the cases a cell has to cope with: a long description, a null one, an empty
 * `uad` and a price of 30 digits. The names must stay distinct, since the list table below uses
 * them as React keys.
 */
const ROWS = [
  { name: '重废', priceStr: '2680', uad: '涨30', describe: '厚度≥6mm，长≤1.5m，宽≤0.6m，单重不超过700公斤', time: '10:30' },
  { name: '中废', priceStr: '2590', uad: '跌20', describe: '厚度4-6mm', time: '05-06' },
  { name: '超长数字', priceStr: '123456789012345678901234567890', uad: '涨30', describe: null, time: '05-06' },
  { name: '剪切料', priceStr: '2540', uad: '', describe: null, time: '05-06' },
];

/**
 * Built once and given to both the head and every row, so that their columns agree.
 */
const LIST_LAYOUT = tableLayoutOf([
  { name: '品名', value: 'name' },
  { name: '价格', value: 'priceStr' },
  { name: '涨跌', value: 'uad', flex: 2 },
]);

const tell = ({ name }: { name: string }, index: number) => ToastUtils.show(`${index}：${name}`, 0, 1500);

/**
 * In the second case `headers`, `itemKeys` and `flexArr` have four entries each and line up by
 * position: '价格' goes with 'priceStr+uad' and a flex of 1. Adding a column there means extending
 * all three.
 */
function Tables() {
  return (
    <ScrollView>
      <Case name="默认">
        <PriceTableView data={ROWS} tableItemClick={tell} />
      </Case>
      <Case name="两行">
        <PriceTableView
          data={ROWS}
          headers={['品名', '价格', '时间', '说明']}
          itemKeys={['name', 'priceStr+uad', 'time', 'describe']}
          flexArr={[1, 1, 60, 2]}
          colorRule={[3, '#3675FC']}
          colorRuleExtra={{ 1: { color2: priceColor } }}
          rowBgColor="#F4F8F9"
          itemNotCenter={[3]}
          showBorder={false}
        />
      </Case>
      <Case name="整行颜色">
        <PriceTableView
          data={ROWS}
          hideHeader
          itemKeys={['name', 'priceStr', 'uad']}
          flexArr={[1, 1, 1]}
          colorRule={[2, priceColor]}
          useColorRuleIndexArray={[1]}
        />
      </Case>
      <Case name="列表中的表格">
        <ListTableHead layout={LIST_LAYOUT} />
        {ROWS.map((row) => (
          <ListTableRow key={row.name} layout={LIST_LAYOUT} row={row} />
        ))}
      </Case>
      <Case name="没有数据">
        <PriceTableView {...priceTableLayout('未知')} showHeaderBottomLine />
      </Case>
    </ScrollView>
  );
}

/**
 * `index % 2` alternates the first two rows: 第1行 has the price 2680, 第2行 has 2590, 第3行 has 2680
 * again. `name` comes after the spread, so it replaces the copied name.
 */
const MARKET = Array.from({ length: 500 }, (_, index) => ({ ...ROWS[index % 2], name: `第${index + 1}行` }));

function ScrollingTable() {
  return (
    <View style={styles.fill}>
      <PriceTableView data={MARKET} fixedHeaderAndBodyScrollable />
    </View>
  );
}

function LongTable() {
  // Counting up redraws this component while `MARKET` and `tell` keep the same identity, so the
  // long table gets unchanged props on every redraw.
  const [draws, setDraws] = useState(0);
  return (
    <ScrollView>
      <ZVTouchableOpacity onPress={() => setDraws(draws + 1)}>
        <Text style={styles.redraw}>{`重画（${draws}）`}</Text>
      </ZVTouchableOpacity>
      <PriceTableView data={MARKET} tableItemClick={tell} />
    </ScrollView>
  );
}

export const tableSections = [
  { title: '价格表', View: Tables },
  { title: '固定表头', View: ScrollingTable },
  { title: '长表格', View: LongTable },
];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  redraw: { padding: 15, fontSize: 16, color: '#3675FC' },
});
