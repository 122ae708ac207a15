import { type ComponentType, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PartBoundary, type StoredReply } from '@/components/screen/PartBoundary';
import { LoadFailedView } from '@/components/status/LoadFailedView';

import type { StackRoute } from '@/base/navigationTypes';
import { createScreenNavigation } from '@/base/navigation';
import type { ScreenLoader } from '@/base/defineRoutes';
import { isTab } from '@/base/tabs';
import { useLazyView } from '@/base/useLazyView';

/** The component that the navigator draws for a route: it fetches the screen's code when first shown. */
export function lazyScreen(load: ScreenLoader): ComponentType<{ route: any; navigation: any }> {
  return function LazyScreen({ route, navigation: library }) {
    const { View: Screen, failed, retry } = useLazyView(load);

    const navigation = useMemo(
      () => createScreenNavigation(route as StackRoute, library),
      // A screen keeps its navigation object for as long as it is open.
      // eslint-disable-next-line react-hooks/exhaustive-deps
      [route.key],
    );
    navigation.state.params = route.params;

    if (Screen) {
      const { storedReplies } = Screen as { storedReplies?: readonly StoredReply[] };
      const canLeave = !isTab(route.name);
      return (
        <View id={route.key} style={styles.screen}>
          <PartBoundary storedReplies={storedReplies} navigation={canLeave ? navigation : undefined}>
            <Screen navigation={navigation} />
          </PartBoundary>
        </View>
      );
    }
    return <View style={styles.page}>{failed && <LoadFailedView onRetry={retry} />}</View>;
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: 'white' },
});
