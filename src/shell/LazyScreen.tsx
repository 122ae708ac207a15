import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadFailedView } from '@/components/status/LoadFailedView';

import type { StackRoute } from './backRoutes';
import { createScreenNavigation, type ScreenProps } from './navigation';
import type { ScreenLoader } from './routes';

const loaded = new Map<ScreenLoader, ComponentType<ScreenProps>>();

/** The component that the navigator draws for a route: it fetches the screen's code when first shown. */
export function lazyScreen(load: ScreenLoader): ComponentType<{ route: any; navigation: any }> {
  return function LazyScreen({ route, navigation: library }) {
    const [Screen, setScreen] = useState(() => loaded.get(load));
    const [failed, setFailed] = useState(false);
    const [attempt, setAttempt] = useState(0);

    const navigation = useMemo(
      () => createScreenNavigation(route as StackRoute, library),
      // A screen keeps its navigation object for as long as it is open.
      // eslint-disable-next-line react-hooks/exhaustive-deps
      [route.key],
    );
    navigation.state.params = route.params;

    useEffect(() => {
      if (Screen) return;
      let open = true;
      load().then(
        (module) => {
          loaded.set(load, module.default);
          if (open) setScreen(() => module.default);
        },
        () => open && setFailed(true),
      );
      return () => {
        open = false;
      };
    }, [Screen, attempt]);

    if (Screen) return <Screen navigation={navigation} />;
    const retry = () => {
      setFailed(false);
      setAttempt(attempt + 1);
    };
    return <View style={styles.page}>{failed && <LoadFailedView onRetry={retry} />}</View>;
  };
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
