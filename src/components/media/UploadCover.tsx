import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Covers a form and its bar while files go to the server. An upload has no time limit, so it can be given up. */
export function UploadCover({ onCancel }: { onCancel(): void }) {
  return (
    <View testID="upload" style={styles.cover}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color="white" />
        <Text style={styles.text}>上传中</Text>
        <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.button} onPress={onCancel}>
          <Text style={styles.text}>取消上传</Text>
        </ZVTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { minWidth: 140, alignItems: 'center', gap: 12, padding: 18, borderRadius: 10, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  text: { fontSize: 14, color: 'white' },
  button: { paddingVertical: 7, paddingHorizontal: 16, borderWidth: 1, borderColor: 'white', borderRadius: 17 },
});
