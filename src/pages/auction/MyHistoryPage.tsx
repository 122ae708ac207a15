import { StyleSheet, View } from 'react-native';

import { newsListPage } from '@/components/newsList/newsListPage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { HttpUtils } from '@/services/http/HttpUtils';

export type OldDisposalTrailRow = { title: string; hitTime: string; articleID: number | string };

/** The same as `MyHistoryPages`, from the older disposal board. */
export default newsListPage<OldDisposalTrailRow, { title?: string | null }>(({ title }) => ({
  title: title || '我的足迹',
  action: 'disposal/queryMyDisposaLog.do',
  separatorMarginLeft: 10,
  renderRow: (row) => (
    <View style={styles.row}>
      <Text numberOfLines={2} style={styles.title}>
        {row.title}
      </Text>
      <PriceText style={styles.time}>{row.hitTime}</PriceText>
    </View>
  ),
  onPress: ({ title: name, articleID: id }) => HttpUtils.navigate('AuctionDetailPage', { title: name, id }),
}));

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingHorizontal: 10, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 16, color: '#404040' },
  time: { maxWidth: '35%', fontSize: 14, textAlign: 'right', color: 'gray' },
});
