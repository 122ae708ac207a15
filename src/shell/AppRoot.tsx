import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageReady } from '@/native/pageReady';

import { TabBar } from './TabBar';
import type { TabName } from './tabs';

type MainProps = { initialTab: TabName };

/** The view that lives as long as the app: the tab bar at once, the rest of the app as soon as it is there. */
export function AppRoot() {
  const [Main, setMain] = useState<ComponentType<MainProps>>();
  const [tab, setTab] = useState<TabName>('HomePage');

  useEffect(() => {
    void pageReady()
      .then(() => import('./MainView'))
      .then(async ({ MainView, loadSettings }) => {
        await loadSettings();
        setMain(() => MainView);
      });
  }, []);

  if (Main) return <Main initialTab={tab} />;
  return (
    <View style={styles.root}>
      <View style={styles.body} />
      <TabBar selected={tab} onPress={setTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'white' },
  body: { flex: 1 },
});
