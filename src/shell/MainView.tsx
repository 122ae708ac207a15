import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertHost } from '@/components/dialogs/AlertHost';
import { ToastHost } from '@/components/dialogs/ToastHost';
import { settings } from '@/settings';

import { AppNavigator } from './AppNavigator';
import { ScreenshotShare } from './overlays/ScreenshotShare';
import type { TabName } from './tabs';

type Props = { initialTab: TabName };

/** The navigator and whatever lies over it. */
export function MainView({ initialTab }: Props) {
  useEffect(() => {
    if (settings.testHooks) void import('./testHooks').then((hooks) => hooks.install());
  }, []);

  return (
    <View style={styles.root}>
      <AppNavigator initialTab={initialTab} />
      <ScreenshotShare />
      <AlertHost />
      <ToastHost />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: 'white' } });
