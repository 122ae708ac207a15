import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { openOutsideApp } from '@/services/links/openAddress';
import { globals } from '@/base/globals';

import type { ListingAttachment } from '../listing';

/** The documents of an auction; nothing without any. */
export function Attachments({ files }: { files: readonly ListingAttachment[] }) {
  if (!files.length) return null;
  const backgroundColor = globals.__NAV_BAR_BG_COLOR__;
  return (
    <View style={styles.part}>
      <Text style={styles.head}>附件下载</Text>
      <Text style={styles.hint}>可能包含招标文件、采购明细、招标合同等内容</Text>
      {files.map(({ name, url }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[styles.number, { backgroundColor }]}>{index + 1}</Text>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} onPress={() => openOutsideApp(url)}>
            <Text style={styles.download}>下载</Text>
          </ZVTouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 8, marginTop: 12 },
  head: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  hint: { padding: 8, backgroundColor: '#F3F3F3', fontSize: 13, color: '#666666' },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { minWidth: 20, borderRadius: 4, overflow: 'hidden', textAlign: 'center', fontSize: 13, color: 'white' },
  name: { flex: 1, fontSize: 15, color: '#333333' },
  download: { fontSize: 15, color: '#3675FC' },
});
