import { ActivityIndicator, StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  isVisible?: boolean;
  loadingMore?: boolean;
  noMore?: boolean;
  loadMoreError?: boolean;
  reloadAction?: () => void;
};

/** The footer of a list that pages by itself, without `ListView`. */
export function ListFooterView({ isVisible, loadingMore, noMore, loadMoreError, reloadAction }: Props) {
  if (!isVisible) return null;
  const text = loadMoreError ? '点击重新加载' : noMore ? '数据加载完毕' : '加载中';
  return (
    <ZVTouchableOpacity disabled={!loadMoreError} style={styles.row} onPress={reloadAction}>
      {loadingMore && <ActivityIndicator size="small" color="gray" style={styles.spinner} />}
      <Text style={styles.text}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#d8d8d8',
  },
  spinner: { marginRight: 5 },
  text: { marginLeft: 5, fontSize: 16, color: '#8f8f8f' },
});
