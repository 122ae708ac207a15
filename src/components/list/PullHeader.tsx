import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { PULL_HEIGHT, type PullPhase } from '@/native/scrolling/PullScrollView';

const TEXTS: Record<PullPhase, string> = {
  pulling: '下拉开始刷新',
  ready: '松开开始刷新',
  refreshing: '加载中...',
};

export const renderPullHeader = (phase: PullPhase) => <PullHeader phase={phase} />;

/** What is pulled down above the rows. */
function PullHeader({ phase }: { phase: PullPhase }) {
  return (
    <View style={styles.header}>
      {phase === 'refreshing' ? (
        <ActivityIndicator size="small" color="gray" />
      ) : (
        <View style={[styles.arrow, phase === 'ready' && styles.turned]}>
          <Icon name="arrow-down" size={30} color="gray" />
        </View>
      )}
      <Text style={styles.text}>{TEXTS[phase]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: PULL_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 20, height: 30, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  text: { marginLeft: 12, fontSize: 14, color: 'gray' },
});
