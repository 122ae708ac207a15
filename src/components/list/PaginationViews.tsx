import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';

function tapRow(text: string, onPress: () => void) {
  return (
    <ZVTouchableHighlight underlayColor="#c8c7cc" style={styles.row} onPress={onPress}>
      <Text style={styles.tapText}>{text}</Text>
    </ZVTouchableHighlight>
  );
}

/** The footer and separator rows of `PaginatedListView`, and of lists that look like it. */
export class PaginationViews {
  static _renderPaginationFetchingView() {
    return (
      <View style={styles.fetching}>
        <ActivityIndicator size="small" color="gray" style={styles.spinner} />
        <Text style={styles.fetchingText}>加载中</Text>
      </View>
    );
  }

  static _renderPaginationWaitingView(onPress: () => void) {
    return tapRow('加载更多', onPress);
  }

  static _renderPaginationAllLoadedView() {
    return (
      <View style={styles.row}>
        <Text style={styles.endText}>所有数据加载完毕</Text>
      </View>
    );
  }

  static _renderPaginationAllLoadedViewWithEmpty() {
    return <View />;
  }

  static _renderPaginationLoadViewWithError(onPress: () => void) {
    return tapRow('加载失败,点击重新加载', onPress);
  }

  static _renderSeparatorView(_sectionId?: unknown, rowId?: string | number, _highlighted?: boolean) {
    return <View key={rowId} style={styles.separator} />;
  }

  static _renderEmptyView() {
    return (
      <View style={styles.empty}>
        <Text style={styles.emptyText}>暂无数据</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fetching: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spinner: { marginRight: 5 },
  fetchingText: { marginLeft: 5, fontSize: 16, color: '#8f8f8f' },
  row: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  tapText: { fontSize: 13, color: '#4f5357' },
  endText: { fontSize: 14, color: '#4f5357' },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: '#d8d8d8' },
  empty: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  emptyText: { marginBottom: 15, fontSize: 16, fontWeight: 'bold', color: 'gray' },
});
