/*
 * Holds the two explanations of the forecast page, one on the target and one on its factors. Both
 * hand their open flag and onClose straight to TipBox, and can be closed by the back key or the
 * backdrop besides the cross.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';

import type { ForecastInfo } from './forecast';
import { TipBox } from './TipBox';

const WIDTH = 350;

type Props = { open: boolean; onClose(): void };

/** Tells what is forecast. */
export function TargetTip({ info, ...box }: Props & { info?: ForecastInfo['info'] }) {
  // Before the info arrives all four fields are undefined. Inside a template string that would
  // print as "undefined", hence the empty fallback for unit and time below.
  const { name, unit, time, explain } = info?.desc ?? {};
  return (
    <TipBox {...box} width={WIDTH} height={370} closedBy={['backKey', 'backdrop']}>
      <ScrollView>
        <Text style={[styles.text, styles.name]}>{info?.targetName}</Text>
        <Text style={styles.text}>{name}</Text>
        <Text style={styles.text}>{`数据单位：${unit ?? ''}`}</Text>
        <Text style={styles.text}>{`统计周期：${time ?? ''}`}</Text>
        <Text style={styles.text}>数据说明：</Text>
        <Text style={styles.text}>{explain}</Text>
      </ScrollView>
    </TipBox>
  );
}

export function FactorTip(box: Props) {
  return (
    <TipBox {...box} width={WIDTH} closedBy={['backKey', 'backdrop']}>
      <Text style={styles.text}>
        通过构成因素动态模式识别，筛选出的当前最具解释力的构成因素，及构成这些构成因素数据的最新数值。
      </Text>
    </TipBox>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 6, fontSize: 14, lineHeight: 22, color: '#333333' },
  name: { fontWeight: 'bold' },
});
