import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';

type FooterProps = { width: number; text?: string };
type FirstLoadProps = { height: number; width: number; text: string; style?: StyleProp<ViewStyle> };

export function FirstLoadView({ height, width, text, style }: FirstLoadProps) {
  return (
    <View style={[styles.centred, { height, width }, style]}>
      <ActivityIndicator size="small" color="gray" />
      <Text style={styles.underSpinner}>{text}</Text>
    </View>
  );
}

export function WaitingFooter({ width, text = '加载中...' }: FooterProps) {
  return (
    <View style={[styles.line, { width }]}>
      <ActivityIndicator size="small" color="gray" />
      <Text style={styles.besideSpinner}>{text}</Text>
    </View>
  );
}

export function AllLoadedFooter({ width, children }: { width: number; children?: ReactNode }) {
  return (
    <View style={{ width }}>
      <View style={styles.line}>
        <Text style={styles.text}>所有数据已加载完毕</Text>
      </View>
      {children}
    </View>
  );
}

export function SubscribeButton() {
  return (
    <ZVTouchableOpacity style={styles.subscribe} onPress={() => HttpUtils.navigate('SubscribeSpot')}>
      <Text style={styles.subscribeText}>点击订阅更多行情 &gt;</Text>
    </ZVTouchableOpacity>
  );
}

export function RetryFooter({ width, text = '点击加载更多', onPress }: FooterProps & { onPress: () => void }) {
  return (
    <View style={[styles.retryRow, { width }]}>
      <ZVTouchableOpacity style={styles.retry} onPress={onPress}>
        <Text style={styles.text}>{text}</Text>
      </ZVTouchableOpacity>
    </View>
  );
}

export function EmptyView({ width, height, text }: { width: number; height: number; text: string }) {
  return (
    <View style={[styles.centred, styles.empty, { width, height }]}>
      <Text style={styles.emptyText}>{text}</Text>
    </View>
  );
}

const text = { fontSize: 14, color: 'dimgray' } as const;
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  line: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text,
  besideSpinner: { ...text, marginLeft: 10 },
  underSpinner: { ...text, marginTop: 10 },
  subscribe: {
    alignSelf: 'center',
    width: 150,
    height: 35,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  subscribeText: { fontSize: 14, color: '#3675fc' },
  retryRow: { height: 55, justifyContent: 'flex-end', paddingHorizontal: 30, paddingBottom: 8 },
  retry: {
    alignItems: 'center',
    paddingVertical: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#E3E3E3',
    borderRadius: 3.5,
  },
  empty: { backgroundColor: 'white' },
  emptyText: { fontSize: 14, color: 'gray' },
});
