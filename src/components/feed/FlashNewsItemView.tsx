import { Image, StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { unbroken } from '@/native/drawing/fittedText';
import { timeColor } from '@/services/CommonUtils';
import appLogo from '@imgs/module/logo_white.png';

type Props = {
  title?: string | null;
  time?: string | null;
  /** 0 shows the whole text. */
  numberOfLines?: number;
  /** The address of a price table, which the text then points to. */
  img?: string | null;
  /** The subject, when the reader can be notified of it. */
  pId?: string | number | null;
  /** Whether the reader is notified now. */
  push?: boolean;
  logo?: string | null;
  pushAndConfig?(pId: string | number): void;
};

/** Flash news in a speech bubble. */
export function FlashNewsItemView({ title, time, numberOfLines = 0, img, ...subject }: Props) {
  return (
    <View style={styles.row}>
      <Speaker {...subject} />
      <View style={styles.pointer} />
      <View style={styles.bubble}>
        <Text numberOfLines={numberOfLines || undefined} style={styles.text}>
          {title}
          {img ? <Text style={styles.link}>{`${' '.repeat(6)}点击查看价格表>> `}</Text> : ' '}
          <Text style={[timeColor(time), unbroken]}>（{time}）</Text>
        </Text>
      </View>
    </View>
  );
}

function Speaker({ pId, push, logo, pushAndConfig }: Props) {
  if (!pId) return <Image source={appLogo} style={styles.logo} />;
  return (
    <View style={styles.speaker}>
      <CachedImage source={{ uri: logo }} fallbackSource={appLogo} style={styles.logo} />
      <ZVTouchableOpacity
        accessibilityRole="button"
        style={[styles.button, push && styles.pushing]}
        onPress={() => pushAndConfig?.(pId)}
      >
        <Text style={[styles.buttonText, push && styles.pushingText]}>
          {push ? '取消通知' : '添加通知'}
        </Text>
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', alignItems: 'flex-start' },
  speaker: { alignItems: 'center' },
  logo: { width: 36, height: 36, borderRadius: 6 },
  button: { marginTop: 8, padding: 4, borderRadius: 4, backgroundColor: '#3675FC' },
  pushing: { backgroundColor: '#E5E5E5' },
  buttonText: { fontSize: 12, color: 'white' },
  pushingText: { color: '#AAAAAA' },
  pointer: {
    marginTop: 14,
    marginLeft: 4,
    borderTopWidth: 4,
    borderBottomWidth: 4,
    borderRightWidth: 8,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: 'white',
  },
  bubble: { flex: 1, padding: 10, borderRadius: 4, backgroundColor: 'white' },
  text: { fontSize: 15, lineHeight: 20, letterSpacing: 0.8, color: '#191919' },
  link: { color: '#3084FA' },
});
