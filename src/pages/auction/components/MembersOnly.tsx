/*
 * Fills the place of a closed text with a lock and a notice on a card; the height is a minimum, so
 * text that wraps can still make the card grow.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';

import { Card } from './Card';

/** Stands where a listing's text would be. */
export function MembersOnly({ height }: { height: number }) {
  return (
    <Card style={[styles.card, { minHeight: height }]}>
      <Icon name="lock" size={36} color="#C98A1B" strokeWidth={1.5} />
      <Text style={styles.text}>项目内容与联系方式仅供正式会员查看</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { textAlign: 'center', fontSize: 15, color: '#8A6A2B' },
});
