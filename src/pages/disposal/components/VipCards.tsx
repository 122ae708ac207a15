import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';

const RIGHTS: readonly [icon: GlyphName, name: string, color: string][] = [
  ['truck', '供求信息', '#4C8DFF'],
  ['factory', '企业处置', '#F2994A'],
  ['gavel', '拍卖招标', '#EB6A5B'],
  ['compose', '信息发布', '#35B98A'],
  ['search', '企业监控', '#8B6FE8'],
];

const NOTES = [
  '1.本产品为会员虚拟产品,购买后不支持退款。',
  '2.泽沃资讯所提供的的信息及资料除原创外，部分来源于网络,不保证所有信息的准确性，仅供参考！',
  '3.严禁使用非法手段获取本产品数据,一旦发现将对该账号进行封禁处理',
  '4.i0S用户不支持在线支付（仅针对小程序用户）',
];

function Card({ title, link, children }: { title: string; link?: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text fixedSize style={styles.title}>
          {title}
        </Text>
        {link}
      </View>
      {children}
    </View>
  );
}

/** Some of what a membership brings, and the way to all of it. */
export function RightsCard({ count, onOpen }: { count: number; onOpen(): void }) {
  const link = (
    <Text fixedSize accessibilityRole="link" style={styles.link} onPress={onOpen}>
      {`全部${count}项权益 》`}
    </Text>
  );
  return (
    <Card title="VIP权益" link={link}>
      <View style={styles.rights}>
        {RIGHTS.map(([icon, name, color]) => (
          <View key={name} style={styles.right}>
            <View style={[styles.circle, { backgroundColor: color }]}>
              <Icon name={icon} size={24} color="white" />
            </View>
            <Text fixedSize style={styles.caption}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

export function NotesCard() {
  return (
    <Card title="会员说明">
      {NOTES.map((note) => (
        <Text fixedSize key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 20, marginHorizontal: 15, padding: 12, borderRadius: 10, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  link: { paddingVertical: 4, fontSize: 13, color: '#808080' },
  rights: { flexDirection: 'row', justifyContent: 'space-between' },
  right: { alignItems: 'center', gap: 6 },
  circle: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  caption: { fontSize: 12, color: '#535353' },
  note: { marginBottom: 4, fontSize: 12, lineHeight: 17, color: '#808080' },
});
