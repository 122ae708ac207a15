import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVNavigatorBar } from '@/components/bars/ZVNavigatorBar';
import { FailedPart, PartBoundary, type StoredReply } from '@/components/screen/PartBoundary';
import { LoadingView } from '@/components/status/LoadingView';

import type { ScreenNavigation, StackRoute } from '@/base/navigationTypes';
import { createScreenNavigation } from '@/base/navigation';
import type { ScreenLoader } from '@/base/defineRoutes';
import { isTab } from '@/base/tabs';
import { useLazyView } from '@/base/useLazyView';

const SLOW_MS = 1000;

type ScreenRoute = { route: any; navigation: any };

/** The component that the navigator draws for a route: it fetches the screen's code when first shown. */
export function lazyScreen(load: ScreenLoader): ComponentType<ScreenRoute> {
  return function LazyScreen({ route, navigation: library }) {
    const { View: Screen, failed, retry } = useLazyView(load);

    const navigation = useMemo(
      () => createScreenNavigation(route as StackRoute, library),
      // A screen keeps its navigation object for as long as it is open.
      // eslint-disable-next-line react-hooks/exhaustive-deps
      [route.key],
    );
    navigation.state.params = route.params;

    const way = isTab(route.name) ? undefined : navigation;
    if (Screen) {
      const { storedReplies } = Screen as { storedReplies?: readonly StoredReply[] };
      return (
        <View id={route.key} style={styles.screen}>
          <PartBoundary storedReplies={storedReplies} navigation={way}>
            <Screen navigation={navigation} />
          </PartBoundary>
        </View>
      );
    }
    return failed ? <FailedPart navigation={way} onRetry={retry} /> : <ComingScreen navigation={way} />;
  };
}

/** Blank for the moment that the code usually takes; on a slow connection it can be left. */
function ComingScreen({ navigation }: { navigation?: ScreenNavigation }) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SLOW_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      {isSlow && navigation && <ZVNavigatorBar navigation={navigation} />}
      <View style={styles.screen}>
        <LoadingView isVisible={isSlow} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: 'white' },
});
