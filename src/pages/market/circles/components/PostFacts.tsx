/*
 * Lays out the details of one post from top to bottom and leaves out what the post doesn't have.
 * Price and properties appear for a sale alone; the other lines serve requests too. Optional
 * values pass through Fact, which drops a line together with its label, and the phone number is
 * the one part that reacts to a tap.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { callPhone } from '@/services/device/phone';
import type { QuanPostDetail } from '@/services/market/quanPost';
import { regMobile, textOf } from '@/services/values/texts';

/**
 * The caller says whether the post is a sale; nothing here derives it from the post.
 */
type Props = { post: QuanPostDetail; isSale: boolean };

/** What a post says of the goods and of who is behind it. */
export function PostFacts({ post, isSale }: Props) {
  const { quantity, unit, sms, propertyStrMap } = post;
  // Read once, because it decides whether the line appears and is its text as well.
  const place = textOf(post.tradeAddress);
  // A request gets an empty list even if the post has properties, and so does a sale whose map is
  // null. The heading and its divider then go as well.
  const properties = isSale ? Object.entries(propertyStrMap ?? {}) : [];
  // The price is made a boolean first, since a bare 0 would be rendered as text outside a Text,
  // which React Native rejects. A quantity of 30 with the unit 车 reads 30车, while an empty or zero
  // quantity reaches Fact unchanged and drops the line. The address loses its first comma, so
  // 江苏,无锡 江阴市 becomes 江苏无锡 江阴市. The number is shown through regMobile, but the call gets it as it
  // came.
  return (
    <>
      <Text selectable style={styles.title}>
        {post.title}
      </Text>
      <View style={styles.notes}>
        <Note icon="clock" text={`发布时间：${textOf(post.datetime)}`} />
        <Note icon="eye" text={`已有${post.hits ?? 0}人浏览`} />
      </View>
      <Text style={styles.warning}>提示：涉及到汇款等信息请谨防欺诈!</Text>
      <View style={styles.line} />
      {isSale && !!post.price && <PriceText style={styles.price}>{`¥${post.price}元/${textOf(unit)}`}</PriceText>}
      <Fact label="数量" value={quantity && `${quantity}${textOf(unit)}`} />
      {place && <Text style={styles.fact}>{place.replace(',', '')}</Text>}
      <Fact label="联系人" value={post.name} />
      {sms && (
        <ZVTouchableOpacity accessibilityRole="button" style={styles.call} onPress={() => callPhone(sms)}>
          <Text style={styles.fact}>{`联系方式：${regMobile(String(sms))}`}</Text>
          <Icon name="phone" size={18} color={colors.done} />
        </ZVTouchableOpacity>
      )}
      <Fact label="公司名称" value={post.corpName} />
      {properties.length > 0 && (
        <>
          <View style={styles.line} />
          <Text style={styles.heading}>产品属性</Text>
          {properties.map(([name, value]) => (
            <Text key={name} style={styles.property}>{`${name}：${textOf(value)}`}</Text>
          ))}
        </>
      )}
      <View style={styles.line} />
    </>
  );
}

const Note = ({ icon, text }: { icon: 'clock' | 'eye'; text: string }) => (
  <View style={styles.note}>
    <Icon name={icon} size={14} color={colors.faintText} />
    <Text style={styles.noteText}>{text}</Text>
  </View>
);

/**
 * Returns null for 0 and for an empty text, where a plain && would hand the value itself to the
 * renderer.
 */
const Fact = ({ label, value }: { label: string; value?: string | number | null }) =>
  value ? <Text style={styles.fact}>{`${label}：${value}`}</Text> : null;

const styles = StyleSheet.create({
  title: { fontSize: 20, fontWeight: 'bold', color: colors.text },
  notes: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 4 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  noteText: { fontSize: 14, color: colors.faintText },
  warning: { marginTop: 10, fontSize: 15, color: colors.alert },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 12, backgroundColor: colors.line },
  price: { fontSize: 18, fontWeight: 'bold', color: '#F54100' },
  fact: { paddingVertical: 4, fontSize: 16, color: colors.text },
  call: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { marginBottom: 6, fontSize: 18, fontWeight: 'bold', color: colors.text },
  property: { paddingVertical: 3, fontSize: 15, color: colors.softText },
});
