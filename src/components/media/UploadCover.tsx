import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  /** The part that has gone out, from 0 to 1. */
  sent: number;
  onCancel(): void;
};

/** Covers a form below its bar while files go to the server. */
export function UploadCover({ sent, onCancel }: Props) {
  return (
    <View testID="upload" style={[styles.cover, { top: globals.__SYS_NAV_BAR_HEIGHT__ }]}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color="white" />
        <Text style={styles.text}>{`正在上传 ${Math.floor(sent * 100)}%`}</Text>
        <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.button} onPress={onCancel}>
          <Text style={styles.text}>取消上传</Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
  box: { minWidth: 140, alignItems: 'center', gap: 12, padding: 18, borderRadius: 10, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  text: { fontSize: 14, color: 'white' },
  button: { paddingVertical: 7, paddingHorizontal: 16, borderWidth: 1, borderColor: 'white', borderRadius: 17 },
});
