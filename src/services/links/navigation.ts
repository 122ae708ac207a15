import type {
  RouteName,
  ScreenName,
  ScreenNavigation,
  Transition,
} from '@/base/navigationTypes';

type NavigationState = { index: number; routes: (NavigationState | { routeName: string })[] };

/** Opens a screen; `getParams` of that screen hands it `data`. */
export function navigate(
  navigation: ScreenNavigation,
  routeName: RouteName,
  data?: unknown,
  transition: Transition = 'forHorizontal',
  replace = false,
): void {
  const params = data ? { transition, data } : { transition };
  if (replace) navigation.replace(routeName, params);
  else navigation.push(routeName, params);
}

/** Brings an open screen or tab of that name back instead of opening another. */
export function navigateWithTabName(
  navigation: ScreenNavigation,
  routeName: ScreenName,
  data?: unknown,
): void {
  navigation.navigate(routeName, { data });
}

export function navigateReset(navigation: ScreenNavigation, routeName: RouteName | 'Tab'): void {
  navigation.reset(routeName);
}

/** The name of the deepest active route; null for a state that has none. */
export function getCurrentRouteName(state?: NavigationState | null): string | null {
  const route = state?.routes?.[state.index];
  if (!route) return null;
  return 'routes' in route ? getCurrentRouteName(route) : route.routeName;
}

/** The data that a screen was opened with; an empty record when there is none. */
export function getParams(screen?: { props?: { navigation?: ScreenNavigation } } | null): any {
  return screen?.props?.navigation?.state.params?.data ?? {};
}
