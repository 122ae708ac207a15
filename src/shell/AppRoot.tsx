import { type ComponentType, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadFailedView } from '@/components/status/LoadFailedView';
import { FontOffsetProvider } from '@/components/text/FontOffset';
import { keepLaunchScreen } from '@/native/start/launchScreen';
import { pageReady } from '@/native/start/pageReady';
import { startAdIsStored } from '@/native/start/startHint';

import { FirstFrame } from './start/FirstFrame';
import type { AppStart } from './start/startApp';
import type { TabName } from '@/base/navigationTypes';

keepLaunchScreen();

type Tabs = { tab: TabName; onTab(name: TabName): void };

/** The view that lives as long as the app: the tab bar at once, the rest of the app as soon as it is there. */
export function AppRoot() {
  const [main, setMain] = useState<{ View: ComponentType<Tabs & { start: AppStart }>; start: AppStart }>();
  const [tab, setTab] = useState<TabName>('HomePage');
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState(false);

  // Other effects run after the first picture, and would wait for a second one.
  useLayoutEffect(() => {
    pageReady()
      .then(() => import('./MainView'))
      .then(async ({ MainView, prepareStart }) => {
        const start = await prepareStart();
        // Taps that came meanwhile still meet the tab bar that they were meant for.
        await new Promise((resolve) => setTimeout(resolve));
        setMain({ View: MainView, start });
      })
      .catch(() => setFailed(true));
  }, [attempt]);

  if (main) {
    return (
      <FontOffsetProvider>
        <main.View start={main.start} tab={tab} onTab={setTab} />
      </FontOffsetProvider>
    );
  }
  const retry = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };
  if (failed) return <LoadFailedView onRetry={retry} />;
  return startAdIsStored() ? <View style={styles.blank} /> : <FirstFrame tab={tab} onTab={setTab} />;
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: 'white' } });
