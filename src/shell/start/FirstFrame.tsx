import { StyleSheet, View } from 'react-native';

import { TabBar } from '../TabBar';
import type { TabName } from '@/base/navigationTypes';

type Props = { tab: TabName; onTab(name: TabName): void };

/** What stands on the screen before any screen does: the tab bar, ready to choose from. */
export function FirstFrame({ tab, onTab }: Props) {
  return (
    <View style={styles.frame}>
      <View style={styles.body} />
      <TabBar selected={tab} onPress={onTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: 'white' },
  body: { flex: 1 },
});
