import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertHost } from '@/components/dialogs/AlertHost';
import { ToastHost } from '@/components/dialogs/ToastHost';
import { settings } from '@/settings';

import { AppNavigator } from './AppNavigator';
import { loadUser } from './localState';
import { ModalBoxes } from './overlays/ModalBoxes';
import { SlidePuzzleBox } from './overlays/SlidePuzzleBox';
import { TabMask } from './overlays/TabMask';
import { startPushLinks } from './pushLinks';
import type { TabName } from './tabs';

export { loadSettings } from './localState';

type Props = { initialTab: TabName };

/** The navigator and whatever lies over it. */
export function MainView({ initialTab }: Props) {
  useEffect(() => void loadUser(), []);
  useEffect(() => {
    if (settings.testHooks) void import('./testHooks').then((hooks) => hooks.install());
  }, []);
  useEffect(() => startPushLinks(), []);

  return (
    <View style={styles.root}>
      <AppNavigator initialTab={initialTab} />
      <TabMask />
      <ModalBoxes />
      <SlidePuzzleBox />
      <AlertHost />
      <ToastHost />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: 'white' } });
