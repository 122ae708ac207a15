/*
 * Draws bar, line and pie charts and some raw shapes, mostly from data computed once at load. The
 * daily series are mapped from DAYS, so a value and its label share an index; charts with fewer
 * values cut DAYS down to the same length. The only state is the switch in BarCharts between one
 * series and two.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BarChart } from '@/components/chart/BarChart';
import { CategoryChart } from '@/components/chart/CategoryChart';
import { Group, Path, Shape, Surface } from '@/components/chart/drawing';
import { PieChart } from '@/components/chart/PieChart';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { Tools } from '@/services/Tools';
import { globals } from '@/base/globals';

import { Case } from './Case';

const DAYS = Array.from({ length: 24 }, (_, day) => `2026-05-${String(day + 1).padStart(2, '0')}`);
const TOTALS = DAYS.map((_, day) => Math.round(128000 + 40000 * Math.sin(day / 3)));
/**
 * The first day has no day before it, so it gets 0; without that test TOTALS[-1] would make it
 * NaN. The second day gives 141088 - 128000 = 13088. Each bar carries its own colour, so the
 * series needs none, and a change of 0 takes the same colour as a fall.
 */
const CHANGES = TOTALS.map((total, day) => (day ? total - TOTALS[day - 1] : 0)).map((value) => ({
  value,
  itemStyle: { color: value > 0 ? '#f62231' : '#2e7e4b' },
}));

function BarCharts() {
  // The link names what a tap will bring, not what is shown: while isShort is false both series
  // are drawn and the text offers one. The same chart stays mounted as its series list shrinks and
  // grows.
  const [isShort, setShort] = useState(false);
  const two = [
    { name: '多单', data: [120, 180, 90], color: '#FB6B8F' },
    { name: '空单', data: [100, 60, 150], color: '#5ccdaa' },
  ];
  return (
    <ScrollView>
      <Case name="增减">
        <BarChart xData={DAYS} series={[{ name: '增减', data: CHANGES }]} />
      </Case>
      <Case name="缩放">
        <BarChart xData={DAYS} series={[{ name: '合计', data: TOTALS, color: '#528cfa' }]} isZoom />
      </Case>
      <Case name="两组">
        <ZVTouchableOpacity onPress={() => setShort(!isShort)}>
          <Text style={styles.link}>{isShort ? '两组数据' : '一组数据'}</Text>
        </ZVTouchableOpacity>
        <BarChart xData={DAYS.slice(0, 3)} series={isShort ? two.slice(0, 1) : two} isShowLabel />
      </Case>
    </ScrollView>
  );
}

/**
 * Each key serves as heading, React key and series name at once, so the names must differ. The
 * labels are cut to the data, so the first case passes two empty lists. The last two cases have no
 * spread between their values, and the zeros have no height to scale by either.
 */
function FewValues() {
  return (
    <ScrollView>
      {Object.entries({ 没有数据: [], 一个数据: [35], 相同数据: [8, 8, 8], 全为零: [0, 0, 0] }).map(
        ([name, data]) => (
          <Case key={name} name={name}>
            <BarChart xData={DAYS.slice(0, data.length)} series={[{ name, data }]} height={150} isShowLabel />
          </Case>
        ),
      )}
    </ScrollView>
  );
}

function Drawings() {
  const width = globals.__ScreenWidth__ - 24;
  // The frame runs half a unit inside each edge of a surface 100 high, from 0.5 to 99.5, so a
  // stroke one unit wide centred on it is not cut off.
  const frame = new Path().moveTo(0.5, 0.5).lineTo(width - 0.5, 0.5).lineTo(width - 0.5, 99.5).lineTo(0.5, 99.5).close();
  // The arcs have opposite offsets, 20 and then -20, so the outline returns to its start: two half
  // circles of radius 10 around the point 100, 50.
  const dot = new Path().moveTo(100, 40).arc(0, 20, 10).arc(0, -20, 10).close();
  // The two red shapes are hidden, one through its group and one by itself, so red on the surface
  // means that visible is being ignored. In the chart below, the ratio is null at index 9 to leave
  // one value out. The others run from 1 to 1 + 23 / 40 = 1.575, inside the fixed right-hand
  // bounds of 0.9 and 1.7.
  return (
    <ScrollView>
      <Case name="图形">
        <Surface width={width} height={100} style={Tools.compAPI24PlusBgStyle()}>
          <Shape d={frame} stroke="gray" fill="#00000000" />
          <Shape d={new Path().moveTo(0, 50).lineTo(width, 50)} stroke="gray" strokeDash={[3, 2]} />
          <Shape d={dot} fill="#4891FF" opacity={0.5} />
          <Group visible={false}>
            <Shape d={frame} fill="red" />
          </Group>
          <Shape d={frame} fill="red" visible={false} />
        </Surface>
      </Case>
      <Case name="柱与线">
        <CategoryChart
          width={width}
          height={250}
          categories={DAYS}
          series={[
            { name: '多单持仓', data: TOTALS, color: '#FB6B8F' },
            { name: '多空比', data: DAYS.map((_, day) => (day === 9 ? null : 1 + day / 40)), color: '#333333', type: 'line', axis: 'right' },
          ]}
          bounds={{ right: { min: 0.9, max: 1.7 } }}
        />
      </Case>
    </ScrollView>
  );
}

/**
 * Values and colours are looked up by the position of the name, so a new name needs an entry in
 * both lists, or its value and colour are undefined.
 */
const MEMBERS = ['江海期货', '北辰期货', '恒泽期货', '瑞桥期货', '东岭期货', '其他'].map((name, place) => ({
  name,
  value: [48200, 36100, 30500, 21800, 17400, 95000][place],
  color: ['#45d2e6', '#5aa0e8', '#fa5655', '#fd8548', '#ffb246', '#9c85bd'][place],
}));

/**
 * The slices go from six down to two and one, and the last chart has a total of zero, where a
 * share worked out as value / total would be NaN.
 */
function Shares() {
  return (
    <ScrollView>
      <Case name="饼图">
        <PieChart series={MEMBERS} />
      </Case>
      <Case name="环图">
        <PieChart series={MEMBERS.slice(0, 2)} isBar width={200} />
      </Case>
      <Case name="只有一份">
        <PieChart series={MEMBERS.slice(0, 1)} isBar height={120} />
      </Case>
      <Case name="合计为零">
        <PieChart series={[{ name: '无', value: 0, color: 'red' }]} height={60} />
      </Case>
    </ScrollView>
  );
}

const SPOT = DAYS.map((_, day) => 2680 + Math.round(60 * Math.sin(day / 4)));
const FUTURES = DAYS.map((_, day) => 2590 + Math.round(80 * Math.cos(day / 5)));

/**
 * The two prices stay between 2510 and 2740, while their difference is far smaller, 2680 - 2670 =
 * 10 on the first day. It therefore has the right axis to itself; on a scale shared with the
 * prices its movement would be hard to see.
 */
function TwoAxes() {
  return (
    <CategoryChart
      width={globals.__ScreenWidth__}
      height={300}
      showsLegend
      slantsLabels
      categories={DAYS}
      series={[
        { name: '现货价', data: SPOT, color: '#5470c6', type: 'line', isSmooth: true },
        { name: '期货价', data: FUTURES, color: '#91cc75', type: 'line', isSmooth: true },
        { name: '基差', data: SPOT.map((spot, day) => spot - FUTURES[day]), color: '#fac858', type: 'line', isSmooth: true, axis: 'right' },
      ]}
    />
  );
}

export const chartSections = [
  { title: '占比图', View: Shares },
  { title: '两个数轴', View: TwoAxes },
  { title: '柱状图', View: BarCharts },
  { title: '数据很少的图', View: FewValues },
  { title: '绘图', View: Drawings },
];

const styles = StyleSheet.create({ link: { fontSize: 16, color: '#3675FC' } });
