/*
 * Demonstration screens for paged tabs, segmented bars and text tabs, most of them fed by one list
 * of channel names. The pagers hold pages that number themselves when they are created, which
 * makes it visible whether a page was kept or built anew. The bars and text tabs are controlled:
 * the screen holds the selected index, passes it down and takes the new one from the component's
 * callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SegmentedBarView } from '@/components/tabs/SegmentedBarView';
import { TabPage, TabPagerView } from '@/components/tabs/TabPagerView';
import { TextTabs } from '@/components/tabs/TextTabs';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * Used as labels and as React keys of the pages, so the names must be distinct.
 */
const CHANNELS = ['推荐', '短信', '废钢', '钢厂调价', '不锈钢', '有色金属', '铁合金', '铁矿石', '期货', '处置'];

function Pager() {
  // The count does nothing beyond its label: setting it redraws the pager, so that the effect of
  // `autoResetCurrentPage` can be watched with `resets` on and off.
  const [redraws, setRedraws] = useState(0);
  const [resets, setResets] = useState(false);
  // The last tab change, as in `0 → 3`, or the word for the menu button when that was pressed.
  const [lastChange, setLastChange] = useState('');
  return (
    <View style={styles.fill}>
      <View style={styles.controls}>
        <Control text={`重绘 ${redraws}`} onPress={() => setRedraws(redraws + 1)} />
        <Control text={resets ? '重绘时回到首页' : '重绘时不动'} onPress={() => setResets(!resets)} />
        <Text>{lastChange}</Text>
      </View>
      <TabPagerView
        barHeight={40}
        underline={false}
        activeColor="#3675fc"
        tabsBarBgColor="#fff"
        autoResetCurrentPage={resets}
        rightItemFuc={() => setLastChange('菜单')}
        handleChangeTab={({ i, from }) => setLastChange(`${from} → ${i}`)}
      >
        {CHANNELS.map((name) => (
          <TabPage key={name} tabLabel={name}>
            <ChannelPage name={name} />
          </TabPage>
        ))}
      </TabPagerView>
    </View>
  );
}

/**
 * Kept at module level, so both pagers draw from one sequence and it goes on counting when a
 * screen is closed and opened again.
 */
let created = 0;

function ChannelPage({ name }: { name: string }) {
  // The initializer takes a number when the page mounts, and redraws keep it. If 第 3 个 turns into
  // 第 12 个 on the same page, that page was unmounted and created again.
  const [number] = useState(() => ++created);
  return (
    <View style={styles.page}>
      <Text style={styles.pageText}>{`${name}频道`}</Text>
      <Text>{`第 ${number} 个创建`}</Text>
    </View>
  );
}

function Control({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity style={styles.control} onPress={onPress}>
      <Text>{text}</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * The empty handlers do nothing when pressed; they are passed so that the pager has an item on
 * both its left and its right side.
 */
function FuturesPager() {
  return (
    <TabPagerView
      isLock
      isFuture
      barHeight={40}
      tabLineWidth={26}
      tabsBarBgColor="#3675FC"
      activeColor="white"
      normalColor="#D6E3FF"
      leftItemFuc={() => {}}
      rightItemFuc={() => {}}
    >
      {['上期所', '大商所', 'LME'].map((name) => (
        <TabPage key={name} tabLabel={name}>
          <ChannelPage name={name} />
        </TabPage>
      ))}
    </TabPagerView>
  );
}

/**
 * The ten channels and a last entry without a name, to show how a bar treats a tab that has no
 * label.
 */
const TABS = [...CHANNELS.map((name) => ({ name })), {}];

function SegmentedBars() {
  const [index, setIndex] = useState(0);
  // Spread into all three bars, so they share one index: choosing tab 2 in one of them selects tab
  // 2 in the others.
  const bar = { tabIndex: index, onChange: setIndex };
  return (
    <View style={styles.bars}>
      <SegmentedBarView {...bar} tabs={TABS} isShowRight isShowMore />
      <SegmentedBarView {...bar} tabs={TABS} indicatorType="none" isShowMore />
      <SegmentedBarView {...bar} tabs={TABS.slice(0, 3)} justifyItem="fixed" isShowRight />
    </View>
  );
}

function Words() {
  const [selected, select] = useState(0);
  return <TextTabs labels={CHANNELS} selectedIndex={selected} onClick={select} frame={{ height: 40 }} />;
}

export const tabSections = [
  { title: '频道页', View: Pager },
  { title: '期货频道页', View: FuturesPager },
  { title: '分段栏', View: SegmentedBars },
  { title: '文字标签', View: Words },
];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  controls: { padding: 10, flexDirection: 'row', alignItems: 'center', gap: 10 },
  control: { padding: 8, borderRadius: 4, backgroundColor: '#EEF3FF' },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F6F8FC' },
  pageText: { fontSize: 20 },
  bars: { flex: 1, paddingVertical: 12, gap: 12, backgroundColor: '#F6F5F5' },
});
