/*
 * Shows the app's list components over one sample feed, so that paging, the empty state, columns,
 * commands and sorting can be tried by hand. The pages built on `requests.pages` pass the fetcher
 * it returns as `onFetch` and choose their data through the `feed` value. `QueryList` gets the
 * action and query instead, and the plain `FlatList` posts for its rows itself. The sortable list
 * makes no request, because its rows are numbers made on the spot.
 */
import { Component, createRef, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { type ListHandle, ListView, type ListViewProps } from '@/components/list/ListView';
import { PaginatedListView } from '@/components/list/PaginatedListView';
import { QueryList } from '@/components/list/QueryList';
import { QuanListView } from '@/components/list/QuanListView';
import { SortableList } from '@/components/list/SortableList';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';

import { FeedRow, type SampleRow } from './FeedRow';

const FEED = 'gallery/feed.do';
/** The samples stay in the gallery; a screen asks through its own `requests`. */
const requests = new ScreenRequests();
/**
 * Kept outside the components so that every render passes the same function.
 */
const drawRow = (row: SampleRow) => <FeedRow row={row} />;

/**
 * Makes a section from a title, a feed name and optional list settings. The `View` is created
 * once, when the module loads, so its identity holds between renders and React does not remount
 * the page.
 */
const feedSection = (title: string, feed: string, settings: Partial<ListViewProps<SampleRow>> = {}) => ({
  title,
  // `settings` is spread last so that a section can replace the props before it, as the two-column
  // page does with `renderItem`.
  View: () => <ListView onFetch={requests.pages(FEED, { feed })} renderItem={drawRow} {...settings} />,
});

/**
 * Drives a list from outside through its ref. Each button looks up nothing itself: it runs its
 * entry of `commands` with the mounted list's handle.
 */
class Commands extends Component {
  /**
   * Filled when the `ListView` mounts. The buttons read it only on a press, which is why the
   * non-null assertion in `render` holds while the list is on screen.
   */
  private readonly list = createRef<ListHandle<SampleRow>>();

  /**
   * The keys are the button labels, and their order here is the order of the buttons.
   */
  private readonly commands: Record<string, (list: ListHandle<SampleRow>) => void> = {
    刷新: (list) => list.refresh(),
    重新加载: (list) => list.refresh({ noRefreshAnim: true }),
    回到顶部: (list) => list.scrollToTop(),
    // The label counts from one and the index from zero, so 11 stands for row 12.
    第12行: (list) => list.scrollToIndex(11),
    改第一行: (list) => {
      // The first row is changed in place and the same array is handed back. On an empty list
      // `rows[0]` is undefined; the test skips the change, and the empty array is still passed on.
      const rows = list.getRows();
      if (rows[0]) rows[0].text = '已修改';
      list.updateDataSource(rows);
    },
    清空: (list) => list.updateDataSource([], true),
  };

  render() {
    return (
      <View style={styles.fill}>
        <View style={styles.commands}>
          {Object.entries(this.commands).map(([name, run]) => (
            <ZVTouchableOpacity key={name} onPress={() => run(this.list.current!)}>
              <Text style={styles.command}>{name}</Text>
            </ZVTouchableOpacity>
          ))}
        </View>
        <ListView
          ref={this.list}
          onFetch={requests.pages(FEED)}
          renderItem={drawRow}
          headerView={() => <Text style={styles.heading}>表头</Text>}
          showMoreClick
        />
      </View>
    );
  }
}

/** Each choice starts the list anew. */
function Queries() {
  // The three names below are both the button labels and the `feed` values sent, so renaming a
  // button changes the request too.
  const [feed, choose] = useState('long');
  return (
    <View style={styles.fill}>
      <View style={styles.commands}>
        {['long', 'short', 'empty'].map((name) => (
          <ZVTouchableOpacity key={name} onPress={() => choose(name)}>
            <Text style={styles.command}>{name}</Text>
          </ZVTouchableOpacity>
        ))}
      </View>
      <QueryList action={FEED} query={{ feed }} renderItem={drawRow} />
    </View>
  );
}

function Marketplace() {
  return <QuanListView firstLoader onFetch={requests.pages(FEED, { feed: 'short' })} renderItem={drawRow} />;
}

function OlderList() {
  return <PaginatedListView onFetch={requests.pages(FEED)} renderItem={drawRow} />;
}

/**
 * Made once at module load, so `LongList` passes the same fetcher on each render. All 2000 rows
 * are asked for as one page, which is why that list turns `pagination` off.
 */
const allRows = requests.pages(FEED, { feed: 'huge', pageSize: 2000 });

/** The toolkit's own list, for comparing how fast lists scroll. */
function PlainList() {
  const [rows, setRows] = useState<SampleRow[]>([]);
  // The empty dependency array makes this one request per mount. A null or undefined result
  // becomes an empty array, so `FlatList` gets an array in either case.
  useEffect(() => {
    void HttpUtils.post(FEED, { feed: 'huge', pageSize: 2000 }, (result) => setRows(result ?? []));
  }, []);
  return (
    <FlatList
      style={styles.fill}
      data={rows}
      keyExtractor={(row) => String(row.id)}
      renderItem={({ item }) => <FeedRow row={item} />}
    />
  );
}

function LongList() {
  return <ListView onFetch={allRows} renderItem={drawRow} pagination={false} />;
}

function Sortable() {
  // Holds the last order that `onOrder` reported. Until then it is empty and the heading shows no
  // numbers. The items are 0 to 19, so the first row reads 第0行.
  const [order, setOrder] = useState<number[]>([]);
  return (
    <View style={styles.fill}>
      <Text style={styles.heading}>{`顺序：${order.join(' ')}`}</Text>
      <SortableList
        items={[...Array(20).keys()]}
        rowHeight={50}
        onOrder={setOrder}
        renderItem={(row) => (
          <View style={styles.sorted}>
            <Text>{`第${row}行`}</Text>
          </View>
        )}
      />
    </View>
  );
}

export const listSections = [
  feedSection('列表：三页', 'long'),
  feedSection('列表：一页', 'short'),
  feedSection('列表：空', 'empty'),
  feedSection('列表：两列', 'long', {
    numColumns: 2,
    // Half the width per cell matches `numColumns: 2`; a change to one needs the other.
    renderItem: (row) => (
      <View style={styles.half}>
        <CachedImage source={{ uri: row.defaultPicUrl }} style={styles.picture} />
        <Text numberOfLines={2}>{row.text}</Text>
      </View>
    ),
  }),
  feedSection('列表：下拉表头', 'long', { refreshableMode: 'advanced' }),
  { title: '列表：操作', View: Commands },
  { title: '列表：查询', View: Queries },
  { title: '商圈列表', View: Marketplace },
  { title: '旧版列表', View: OlderList },
  { title: '拖动排序', View: Sortable },
  { title: '两千行', View: LongList },
  { title: '两千行（对照）', View: PlainList },
];

/**
 * A `sorted` row is 44 high inside a `rowHeight` of 50, which leaves 6 between neighbours.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  half: { width: '50%', padding: 8, gap: 6 },
  picture: { height: 110, borderRadius: 6 },
  commands: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, padding: 12, backgroundColor: '#f5f5f5' },
  command: { fontSize: 14, color: '#3675FC' },
  sorted: { height: 44, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: '#F5F5F5' },
  heading: { padding: 12, fontSize: 14, color: 'gray', backgroundColor: '#fafafa' },
});
