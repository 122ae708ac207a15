import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { placeOfNote, type SalesNote } from '@/services/market/salesNote';

const DISCLAIMER =
  '\u2003\u20031、任何单位或个人通过泽沃资讯所获取资源类（供求信息）栏目的信息，由于信息均来自第三方单位或个人，泽沃资讯仅为信息发布平台，不参与用户交易，无法对所有用户使用泽沃资讯平台服务的过程及行为进行事前及实时审查。交易前，客户应慎重辨别该信息的真实性。任何单位或个人据此信息进行交易行为而导致财产损失等，泽沃资讯不因此承担任何法律责任。';

/** What an offer says, and what the service does not answer for. */
export function SalesNoteText({ note }: { note: SalesNote }) {
  const facts = [
    ['数量：', `${note.quantity ?? ''}吨`],
    ['所在地：', placeOfNote(note)],
    ['发布时间：', note.datetime],
  ];
  return (
    <View style={styles.content}>
      <Text style={styles.note}>{note.note}</Text>
      {facts.map(([label, value]) => (
        <Text key={label} style={styles.label}>
          {label}
          <Text style={styles.value}>{value}</Text>
        </Text>
      ))}
      <Text style={styles.heading}>免责声明</Text>
      <Text style={styles.disclaimer}>{DISCLAIMER}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 10, paddingVertical: 15 },
  note: { fontSize: 22, lineHeight: 26, fontWeight: 'bold', color: 'black' },
  label: { marginTop: 18, fontSize: 16, color: '#AAAAAA' },
  value: { fontSize: 16, color: '#333333' },
  heading: { marginTop: 15, marginBottom: 5, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  disclaimer: { fontSize: 14, lineHeight: 18, color: '#666666' },
});
