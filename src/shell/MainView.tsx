import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DatePickerHost } from '@/components/dates/DatePickerHost';
import { AlertHost } from '@/components/dialogs/AlertHost';
import { ToastHost } from '@/components/dialogs/ToastHost';
import { followOtherTabs } from '@/services/account/followOtherTabs';
import { settings } from '@/settings';

import { AppNavigator } from './AppNavigator';
import { watchAppState } from './appState';
import { ModalBoxes } from './overlays/ModalBoxes';
import { ScreenshotShare } from './overlays/ScreenshotShare';
import { SlidePuzzleBox } from './overlays/SlidePuzzleBox';
import { TabMask } from './overlays/TabMask';
import { startPushLinks } from './pushLinks';
import { watchScreenWidth } from './screenWidth';
import { takeSecondTouch } from './secondTouch';
import { FirstFrame } from './start/FirstFrame';
import { SplashAdPage } from './start/SplashAdPage';
import type { AppStart } from './start/startApp';
import type { TabName } from '@/base/navigationTypes';

export { prepareStart } from './start/startApp';

type Props = { start: AppStart; tab: TabName; onTab(name: TabName): void };

/** The start page, then the navigator and whatever lies over it. */
export function MainView({ start, tab, onTab }: Props) {
  const [startPageOpen, setStartPageOpen] = useState(true);
  const [isReady, setReady] = useState(!start.ad);
  const currentScreen = useRef<string | null>(null);
  const closeStartPage = useCallback(() => setStartPageOpen(false), []);
  const noteScreen = useCallback((name: string) => void (currentScreen.current = name), []);

  useEffect(() => {
    void start.loaded.then(() => setReady(true));
    if (settings.testHooks) void import('./testHooks').then((hooks) => hooks.install());
    const stop = [
      startPushLinks(closeStartPage),
      watchAppState(() => currentScreen.current),
      watchScreenWidth(),
      followOtherTabs(),
    ];
    return () => stop.forEach((end) => end());
  }, [start, closeStartPage]);

  return (
    <View style={styles.root} onStartShouldSetResponderCapture={takeSecondTouch}>
      {(start.ad && startPageOpen) || !isReady ? (
        <FirstFrame tab={tab} onTab={onTab} />
      ) : (
        <AppNavigator
          initialTab={tab}
          onScreenChange={noteScreen}
        />
      )}
      {startPageOpen && <SplashAdPage ad={start.ad} onClose={closeStartPage} />}
      <TabMask />
      <ModalBoxes />
      <ScreenshotShare />
      <SlidePuzzleBox />
      <DatePickerHost />
      <AlertHost />
      <ToastHost />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: 'white' } });
