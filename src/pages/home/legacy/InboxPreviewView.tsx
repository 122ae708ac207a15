import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { isEmpty: boolean; isLogin: boolean; hasMore: boolean; onLogin(): void; onMore?(): void };

/** The end of the messages on the older home page. */
export function InboxPreviewView({ isEmpty, isLogin, hasMore, onLogin, onMore }: Props) {
  if (isEmpty && isLogin) return <Text style={styles.text}>暂无消息！</Text>;
  if (isEmpty) return <FooterButton text="点击登录" onPress={onLogin} />;
  return (
    <>
      {hasMore && (
        <View style={styles.loading}>
          <ActivityIndicator size="small" color="#999999" />
          <Text style={styles.loadingText}>加载中</Text>
        </View>
      )}
      {onMore && <FooterButton text="更多" onPress={onMore} />}
    </>
  );
}

function FooterButton({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" onPress={onPress}>
      <Text style={[styles.text, styles.button]}>{text}</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: 25, fontSize: 15, textAlign: 'center', color: '#999999' },
  button: { color: '#3675FC' },
  loading: { paddingVertical: 15, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  loadingText: { fontSize: 14, color: '#999999' },
});
