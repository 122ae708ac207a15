import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { LineView } from '@/components/lines/LineView';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { placeOfNote, type SalesNote } from '@/services/market/salesNote';

const GREEN = '#21A35B';
const GREY = '#8A8A8A';

const STATES = new Map([
  ['finish', { text: '交易成功', color: GREEN }],
  ['close', { text: '交易完成', color: GREY }],
]);
const ON_OFFER = { text: '跟踪中', color: '#F2711C' };

/** What a sales note says of the goods and of their seller. */
export function SalesNoteFacts({ note, onCall }: { note: SalesNote; onCall(): void }) {
  const state = STATES.get(note.status ?? '') ?? ON_OFFER;
  return (
    <View style={styles.content}>
      <Text style={styles.note}>{note.note}</Text>
      <View style={styles.published}>
        <View style={styles.time}>
          <Icon name="clock" size={14} color={GREY} />
          <PriceText style={styles.quiet}>{`发布时间：${note.datetime ?? ''}`}</PriceText>
        </View>
        <PriceText style={styles.quiet}>{`浏览数：${note.hits ?? 0}`}</PriceText>
      </View>
      <Fact label="公司名称：">{note.corpName || '无'}</Fact>
      <LineView style={styles.line} />
      <ZVTouchableOpacity accessibilityRole="button" style={styles.contact} onPress={onCall}>
        <Fact label="联系方式：">点击联系卖家</Fact>
        <Icon name="phone" size={18} color={GREEN} />
      </ZVTouchableOpacity>
      <Fact label="提货方式：">{note.transport || '无'}</Fact>
      <Fact label="交易状态：" color={state.color}>
        {state.text}
      </Fact>
      <Fact label="货源所在地：" color="#202020">
        {placeOfNote(note)}
      </Fact>
    </View>
  );
}

/** Those that have a colour stand out. */
const Fact = ({ label, color, children }: { label: string; color?: string; children: ReactNode }) => (
  <Text style={styles.fact}>
    {label}
    <Text style={color ? { color, fontWeight: 'bold' } : undefined}>{children}</Text>
  </Text>
);

const styles = StyleSheet.create({
  content: { padding: 12, gap: 14 },
  note: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: '#202020' },
  published: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 4 },
  time: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  quiet: { fontSize: 14, color: GREY },
  fact: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: '#333333' },
  line: { width: '100%' },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
