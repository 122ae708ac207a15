/*
 * Tries out the ways to ask for a value: picker screens opened by navigation, and wheel pickers
 * inside modal boxes on the same page. Both pages keep the answers in local state and show them
 * under the row that asked. A screen answers through a callback in its navigation data, while a
 * wheel answers through its confirm action with a path of numbers.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ModalBox } from '@/components/dialogs/ModalBox';
import { ThreeLevelWheelPicker, TwoLevelWheelPicker } from '@/components/pickers/WheelPicker';
import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { RouteName } from '@/base/navigationTypes';

/**
 * Shared by two of the list entries below, which therefore pass the very same array.
 */
const units = ['吨', '公斤', '件'];

/** Every screen that asks for one value, in each of its forms. */
const PICKERS: [title: string, routeName: RouteName, data: object][] = [
  ['地区：省市区', 'AreaPickerPage', { title: '所在地' }],
  ['地区：到城市为止', 'AreaPickerPage', { title: '所在城市', type: 'AuctionIndex' }],
  ['地区：带坐标', 'AreaPickerPage', { title: '货源地', type: 'currency' }],
  ['单行文字', 'InputTextPage', { title: '品名', text: '重废', id: 'name' }],
  ['多行文字', 'InputTextPage', { title: '描述', isText: true, bottomText: '最多输入 240 字' }],
  ['数字', 'InputTextPage', { title: '数量', isNumc: true, placeholder: '请输入数量', maxLength: 8 }],
  ['列表', 'ListViewPage', { title: '单位', array: units, index: 0 }],
  ['可增删的列表', 'ListViewPage', { title: '单位', array: units, showAddButton: true, canSwipe: true }],
  ['空列表', 'ListViewPage', { title: '单位', showAddButton: true }],
];

function PickerScreens() {
  // Answers are stored by title, so titles must differ: they are also the React keys.
  const [answers, setAnswers] = useState<Record<string, string>>({});
  return (
    <ScrollView>
      {PICKERS.map(([title, routeName, data]) => {
        // Takes any number of arguments, since the screens answer in different shapes. The array
        // is written as JSON and its outer brackets are cut off: an answer of ('吨', 0) becomes
        // ["吨",0] and is shown as "吨",0.
        const callback = (...answer: unknown[]) =>
          setAnswers((all) => ({ ...all, [title]: JSON.stringify(answer).slice(1, -1) }));
        // `callback` comes after the spread of `data`, so an entry cannot replace it by accident.
        // The fragment gives the touchable a single child.
        return (
          <ZVTouchableHighlight
            key={title}
            underlayColor="#f2f2f2"
            style={styles.row}
            onPress={() => HttpUtils.navigate(routeName, { ...data, callback })}
          >
            <>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.answer}>{answers[title] ?? '未选择'}</Text>
            </>
          </ZVTouchableHighlight>
        );
      })}
    </ScrollView>
  );
}

/**
 * The two-level data names its levels `text` and `values`, the three-level data below `name` and
 * `list`. The shapes are not interchangeable.
 */
const INDUSTRIES = [
  { text: '废钢', values: ['重废', '剪切料', '钢筋头'].map((text) => ({ text })) },
  { text: '有色', values: ['废铜', '废铝'].map((text) => ({ text })) },
];
/**
 * The branches differ in length on purpose of the data: 无锡市 has two districts and 苏州市 one, so the
 * last wheel's rows depend on the city.
 */
const PLACES = [
  { name: '江苏省', list: [{ name: '无锡市', list: [{ name: '江阴市' }, { name: '宜兴市' }] }, { name: '苏州市', list: [{ name: '昆山市' }] }] },
  { name: '浙江省', list: [{ name: '杭州市', list: [{ name: '萧山区' }, { name: '余杭区' }] }] },
];

function WheelPickers() {
  // One value for both boxes, so at most one of them is open at a time.
  const [open, setOpen] = useState<'two' | 'three' | null>(null);
  // The paths live outside the boxes, so a picker that opens again gets its last choice as
  // `indexArr`. Before the first choice that prop is undefined and the row shows 未选择.
  const [paths, setPaths] = useState<{ two?: number[]; three?: number[] }>({});
  const close = () => setOpen(null);
  // Called with a level name, it returns the confirm handler for that picker. The handler closes
  // the box and stores the path under its own key, leaving the other picker's path alone. A path
  // [0, 1] is then shown as 0 1.
  const choose = (levels: 'two' | 'three') => (path: number[]) => {
    close();
    setPaths((all) => ({ ...all, [levels]: path }));
  };
  // `as const` keeps 'two' and 'three' as literal types; as plain strings they would not fit
  // `setOpen` or the keys of `paths`.
  return (
    <View style={styles.page}>
      {([['行业', 'two'], ['所在地', 'three']] as const).map(([title, levels]) => (
        <ZVTouchableHighlight key={levels} underlayColor="#f2f2f2" style={styles.row} onPress={() => setOpen(levels)}>
          <>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.answer}>{paths[levels]?.join(' ') ?? '未选择'}</Text>
          </>
        </ZVTouchableHighlight>
      ))}
      <ModalBox open={open === 'two'} onClose={close} closedBy={['backKey', 'backdrop']}>
        <TwoLevelWheelPicker data={INDUSTRIES} indexArr={paths.two} cancelAction={close} confirmAction={choose('two')} />
      </ModalBox>
      <ModalBox open={open === 'three'} onClose={close} closedBy={['backKey', 'backdrop']}>
        <ThreeLevelWheelPicker data={PLACES} indexArr={paths.three} cancelAction={close} confirmAction={choose('three')} />
      </ModalBox>
    </View>
  );
}

export const pickerSections = [
  { title: '选择页面', View: PickerScreens },
  { title: '滚轮', View: WheelPickers },
];

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  title: { fontSize: 16, color: '#202020' },
  answer: { marginTop: 4, fontSize: 13, color: '#808080' },
});
