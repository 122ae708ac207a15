/*
 * Demonstration screens for small shared views: loading and empty states, list footers, network
 * pictures, tags, lines and text inputs. Most are static layouts that show one component with
 * several sets of props, and their handlers answer with a toast so that a tap can be seen to
 * arrive. The loading screen drives its view through a ref, and the input screen keeps the text
 * and the dialog's state itself.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AlertInputView } from '@/components/dialogs/AlertInputView';
import { CachedImage } from '@/components/images/CachedImage';
import { ItemSeparatorView } from '@/components/lines/ItemSeparatorView';
import { LineView } from '@/components/lines/LineView';
import { ListFooterView } from '@/components/list/ListFooterView';
import { PaginationViews } from '@/components/list/PaginationViews';
import { LoadingView, type LoadingViewHandle } from '@/components/status/LoadingView';
import { NoDataOrErrorView } from '@/components/status/NoDataOrErrorView';
import { NoNetWorkView } from '@/components/status/NoNetWorkView';
import { ReloadView } from '@/components/status/ReloadView';
import { MultiLineTextInput } from '@/components/text/MultiLineTextInput';
import { NameValueView } from '@/components/text/NameValueView';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { settings } from '@/settings';

import { Case } from './Case';

/**
 * Takes the text first and returns the handler, so `toast('加载')` can be passed as a prop during
 * render without showing anything until the handler is called.
 */
const toast = (text: string) => () => ToastUtils.show(text);

function Loading() {
  // The text is changed through the view's handle and not by a prop. The handle is null until the
  // view has mounted, hence the `?.` in the press handler.
  const loading = useRef<LoadingViewHandle>(null);
  return (
    <View style={styles.fill}>
      <LoadingView ref={loading} isVisible />
      <ZVTouchableOpacity style={styles.above} onPress={() => loading.current?.setText('处理中')}>
        <Text style={styles.link}>处理中</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

/**
 * The pagination views are called as plain functions that return elements, not mounted as
 * components, so each call's result sits directly inside its Case. The last ListFooterView gets
 * `loadMoreError` and `noMore` together, to show what it draws when both are set.
 */
function Footers() {
  return (
    <ScrollView>
      <Case name="第一页">{PaginationViews._renderPaginationFetchingView()}</Case>
      <Case name="更多">{PaginationViews._renderPaginationWaitingView(toast('加载'))}</Case>
      <Case name="结束">{PaginationViews._renderPaginationAllLoadedView()}</Case>
      <Case name="失败">{PaginationViews._renderPaginationLoadViewWithError(toast('重新加载'))}</Case>
      <Case name="空">{PaginationViews._renderEmptyView()}</Case>
      <ListFooterView isVisible loadingMore />
      <ListFooterView isVisible noMore />
      <ListFooterView isVisible loadMoreError noMore reloadAction={toast('重新加载')} />
    </ScrollView>
  );
}

function Pictures() {
  const uri = `${settings.imageHost}/pictures/news/3.jpg`;
  // An address meant to have no picture behind it. It is used once alone and once with
  // `fallbackSource`, which points at the picture that the first cases load, so the two outcomes
  // can be compared.
  const missing = `${settings.imageHost}/pictures/none.jpg`;
  return (
    <ScrollView>
      <Case name="图片">
        <CachedImage source={{ uri }} style={styles.picture}>
          <TagTxtView txt="置顶" color="white" style={styles.badge} />
        </CachedImage>
      </Case>
      <Case name="拉伸">
        <CachedImage source={{ uri }} resizeMode="stretch" style={styles.picture} />
      </Case>
      <Case name="没有图片">
        <CachedImage source={{ uri: missing }} style={styles.picture} />
      </Case>
      <Case name="备用图片">
        <CachedImage source={{ uri: missing }} fallbackSource={{ uri }} style={styles.picture} />
      </Case>
    </ScrollView>
  );
}

/**
 * Tags and lines with their default look beside ones with colours, radius, height or direction
 * set. The long address in NameValueView is there to show how a value too wide for one line is
 * laid out.
 */
function Texts() {
  return (
    <ScrollView>
      <Case name="标签">
        <View style={styles.tags}>
          <TagTxtView txt="今日 10:30" />
          <TagTxtView txt="边框" borderColor="#3675FC" color="#3675FC" />
          <TagTxtView txt="圆角" borderRadius={10} color="white" style={styles.pill} />
        </View>
      </Case>
      <NameValueView name="公司地址" value="江苏省江阴市临港街道滨江路江岭科技大楼十二层一二零三室" />
      <Case name="线">
        <LineView />
      </Case>
      <LineView height={8} showBorder />
      <Case name="竖线">
        <LineView isHorizontal={false} height={20} color="red" />
      </Case>
      <ItemSeparatorView />
    </ScrollView>
  );
}

function Inputs() {
  const [text, setText] = useState('');
  // The number of input boxes asked for, which also decides whether the dialog shows: 0 hides it,
  // 1 opens it with one box, 2 with two. One value for both means the dialog can't be open with a
  // count of 0.
  const [asks, setAsks] = useState(0);
  // Closes the dialog before showing the toast. The value may be one string or an array, and JSON
  // keeps the two apart: `"a"` against `["a","b"]`. `?? null` is needed because
  // JSON.stringify(undefined) returns undefined, not a JSON text; a missing value prints as null.
  const submit = (value?: string | string[]) => {
    setAsks(0);
    ToastUtils.show(`内容：${JSON.stringify(value ?? null)}`, 0, 1500);
  };
  return (
    <View style={styles.fill}>
      <Case name="多行输入">
        <MultiLineTextInput style={styles.area} value={text} onChangeText={setText} />
      </Case>
      <ZVTouchableOpacity style={styles.case} onPress={() => setAsks(1)}>
        <Text style={styles.link}>新增选项</Text>
      </ZVTouchableOpacity>
      <ZVTouchableOpacity style={styles.case} onPress={() => setAsks(2)}>
        <Text style={styles.link}>两个输入框</Text>
      </ZVTouchableOpacity>
      <AlertInputView
        show={asks > 0}
        num={asks}
        title="新增选项"
        placeholder="请输入"
        autoFocus
        onCancel={() => setAsks(0)}
        onSubmit={submit}
      />
    </View>
  );
}

/**
 * These three are components and not elements, because the list below stores a component under
 * `View` for the others as well.
 */
const Empty = () => <NoDataOrErrorView isVisible />;
const NoNetwork = () => <NoNetWorkView callback={toast('重新加载')} />;
const Reload = () => <ReloadView isVisible reloadAction={toast('重新加载')} />;

export const smallViewSections = [
  { title: '加载遮罩', View: Loading },
  { title: '没有数据', View: Empty },
  { title: '没有网络', View: NoNetwork },
  { title: '重新加载', View: Reload },
  { title: '列表页脚', View: Footers },
  { title: '网络图片', View: Pictures },
  { title: '标签与线', View: Texts },
  { title: '输入', View: Inputs },
];

/**
 * `above` carries a zIndex so that the link on the loading screen ranks over siblings with a lower
 * one and stays within reach while the loading view is visible. `badge` is positioned absolutely,
 * which pins the tag to the top left corner of the picture that contains it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  case: { padding: 12 },
  above: { padding: 12, zIndex: 1 },
  link: { fontSize: 16, color: '#3675FC' },
  picture: { width: 160, height: 90, borderRadius: 8 },
  badge: { position: 'absolute', top: 0, left: 0, paddingHorizontal: 6, backgroundColor: 'tomato' },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pill: { backgroundColor: '#3675FC' },
  area: { height: 90, padding: 8, borderWidth: 1, borderColor: '#d8d8d8', textAlignVertical: 'top' },
});
