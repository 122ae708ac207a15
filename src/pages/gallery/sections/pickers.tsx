import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { RouteName } from '@/base/navigationTypes';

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
  const [answers, setAnswers] = useState<Record<string, string>>({});
  return (
    <ScrollView>
      {PICKERS.map(([title, routeName, data]) => {
        const callback = (...answer: unknown[]) =>
          setAnswers((all) => ({ ...all, [title]: JSON.stringify(answer).slice(1, -1) }));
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

export const pickerSections = [{ title: '选择页面', View: PickerScreens }];

const styles = StyleSheet.create({
  row: {
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  title: { fontSize: 16, color: '#202020' },
  answer: { marginTop: 4, fontSize: 13, color: '#808080' },
});
