/*
 * Two demonstration screens, exported as pairs of title and component. In the first, a button
 * starts a load on a ScreenRequests object, RequestCover is given that same object, and the length
 * of an accepted reply goes into state for the text inside the cover. In the second, a button
 * swaps a null record for a real one inside a PartBoundary.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PartBoundary } from '@/components/screen/PartBoundary';
import { RequestCover } from '@/components/screen/RequestCover';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ScreenRequests } from '@/services/http/ScreenRequests';

const FEED = 'gallery/feed.do';

/** What a screen shows while its requests run, and after one that brought nothing to show. */
function Requests() {
  // The initializer runs on the first render, so `load` and RequestCover work with one object for
  // as long as the screen is mounted.
  const [requests] = useState(() => new ScreenRequests());
  const [rows, setRows] = useState(0);
  const load = (feed: string) =>
    requests.load<unknown[]>(FEED, { feed }, (reply) => setRows(reply.length), {
      // An empty array gives false here, so a reply of 0 rows isn't accepted, while one of 1 row
      // is.
      accepts: (reply) => reply.length > 0,
    });
  return (
    <View style={styles.fill}>
      <View style={styles.commands}>
        <Command text="加载" onPress={() => load('short')} />
        <Command text="加载失败" onPress={() => load('empty')} />
      </View>
      <RequestCover requests={requests}>
        <Text style={styles.text}>{rows ? `已加载${rows}条` : '尚未加载'}</Text>
      </RequestCover>
    </View>
  );
}

/** A part of a screen that can't be drawn, beside one that can. */
function Damaged() {
  const [damaged, setDamaged] = useState(true);
  return (
    <View style={styles.fill}>
      <View style={styles.commands}>
        <Command text="修复数据" onPress={() => setDamaged(false)} />
      </View>
      <PartBoundary>
        <Record value={damaged ? null : { text: '可以显示' }} />
      </PartBoundary>
    </View>
  );
}

/**
 * The `!` silences the type checker and tests nothing: with a null value, reading `text` throws
 * during render, which is the failure the surrounding PartBoundary is shown with.
 */
function Record({ value }: { value: { text: string } | null }) {
  return <Text style={styles.text}>{value!.text}</Text>;
}

function Command({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity onPress={onPress}>
      <Text style={styles.command}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

export const screenSections = [
  { title: '屏幕：加载与重试', View: Requests },
  { title: '屏幕：无法显示的部分', View: Damaged },
];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  commands: { flexDirection: 'row', gap: 16, padding: 12, backgroundColor: '#F5F5F5' },
  command: { fontSize: 14, color: '#3675FC' },
  text: { padding: 16, fontSize: 14, color: '#333333' },
});
