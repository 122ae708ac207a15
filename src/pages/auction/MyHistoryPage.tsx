import { StyleSheet, View } from 'react-native';

import { newsListPage } from '@/components/newsList/newsListPage';
import { Text } from '@/components/text/Text';
import { HttpUtils } from '@/services/http/HttpUtils';

export type OldDisposalTrailRow = { title: string; hitTime: string; articleID: number | string };

/** The same as `MyHistoryPages`, from the older disposal board. */
export default newsListPage<OldDisposalTrailRow, { title?: string | null }>(({ title }) => ({
  title: title || '我的足迹',
  action: 'disposal/queryMyDisposaLog.do',
  hasOwnPageSize: true,
  separatorMarginLeft: 10,
  renderRow: (row) => (
    <View style={styles.row}>
      <Text lines={2} style={styles.title}>
        {row.title}
      </Text>
      <Text style={styles.time}>{row.hitTime}</Text>
    </View>
  ),
  onPress: ({ title: name, articleID: id }) => HttpUtils.navigate('AuctionDetailPage', { title: name, id }),
}));

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingHorizontal: 10, paddingVertical: 6, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 180, fontSize: 16, color: '#404040' },
  time: { flexShrink: 1, marginLeft: 'auto', fontSize: 14, color: 'gray' },
});
