import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native';

import { backRoutes } from './backRoutes';
import { globals } from './globals';
import type {
  BackRequest,
  RouteName,
  RouteParams,
  ScreenName,
  ScreenNavigation,
  StackRoute,
} from './navigationTypes';
import { isTab } from './tabs';

export const navigatorRef = createNavigationContainerRef<any>();

/** Whether a name, such as one that a server sent, is that of a screen. */
export const isScreen = (name: string): name is RouteName => Object.hasOwn(globals.routes, name);

function stackState(): NavigationState | undefined {
  return navigatorRef.isReady() ? navigatorRef.getRootState() : undefined;
}

/** The key of the screen that was replaced last. */
let replaced: string | undefined;

/**
 * The one stack of the app. Every request names its target, since without one the navigator would
 * ask the tab bar first. Until the navigator stands, requests change nothing.
 */
export const appStack = {
  isReady: (): boolean => stackState() !== undefined,

  routes: (): StackRoute[] => (stackState()?.routes ?? []) as StackRoute[],

  /** The key of the screen that shows: of the selected tab while the tab bar is on top. */
  shown: (): string | undefined => (navigatorRef.isReady() ? navigatorRef.getCurrentRoute()?.key : undefined),

  push(name: RouteName, params?: RouteParams): void {
    const state = stackState();
    if (!state || !isScreen(name)) return;
    navigatorRef.dispatch({ ...StackActions.push(name, params), target: state.key });
  },

  /**
   * Replaces the screen with that key, once: a second tap there changes nothing. Where it is closing, and above
   * the tab bar, which is never replaced, the other opens as usual.
   */
  replace(key: string, name: RouteName, params?: RouteParams): void {
    const state = stackState();
    if (!state || !isScreen(name) || key === replaced) return;
    const isOpen = state.routes.slice(1).some((route) => route.key === key);
    if (isOpen) {
      replaced = key;
      navigatorRef.dispatch({ ...StackActions.replace(name, params), source: key, target: state.key });
    } else appStack.push(name, params);
  },

  back(request?: BackRequest): void {
    const state = stackState();
    if (!state) return;
    const before = state.routes as StackRoute[];
    const routes = backRoutes(before, request);
    const same =
      routes.length === before.length && routes.every((route, i) => route === before[i]);
    if (!same) reset(state, routes);
  },

  navigate(name: ScreenName, params?: RouteParams): void {
    const state = stackState();
    if (!state) return;
    const routes = state.routes as StackRoute[];
    const open = routes.findIndex((route) => route.name === name);
    if (open > 0) {
      const { transition } = routes[open].params ?? {};
      const route = params ? { ...routes[open], params: { transition, ...params } } : routes[open];
      reset(state, [...routes.slice(0, open), route]);
    } else if (isTab(name)) {
      if (routes.length > 1) reset(state, routes.slice(0, 1));
      navigatorRef.dispatch(CommonActions.navigate('Tab', { screen: name, params }));
    } else if (name === 'Tab') {
      appStack.back('Tab');
    } else {
      appStack.push(name, params);
    }
  },

  only(name: RouteName | 'Tab', params?: RouteParams): void {
    const state = stackState();
    if (!state || !isScreen(name)) return;
    navigatorRef.dispatch({
      ...CommonActions.reset({ index: 0, routes: [{ name, params }] }),
      target: state.key,
    });
  },
};

function reset(state: NavigationState, routes: StackRoute[]): void {
  navigatorRef.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState),
    target: state.key,
  });
}

/** The part of the library's navigation object that a screen's own object stands on. */
type LibraryNavigation = {
  addListener(event: any, listener: () => void): () => void;
  isFocused(): boolean;
  setParams(params: any): void;
  setOptions(options: any): void;
};

const LIBRARY_EVENTS = { didFocus: 'focus', willBlur: 'blur', tabPress: 'tabPress' } as const;

export function createScreenNavigation(
  route: StackRoute,
  library: LibraryNavigation,
): ScreenNavigation {
  const state = { key: route.key, routeName: route.name, params: route.params };
  let swipesBack = true;
  return {
    state,
    push: appStack.push,
    replace: (name, params) => appStack.replace(route.key, name, params),
    pop: () => appStack.back(),
    goBack: appStack.back,
    navigate: appStack.navigate,
    reset: appStack.only,
    setParams: (params) => {
      state.params = { ...state.params, ...params };
      library.setParams(params);
    },
    setSwipeBack: (enabled) => {
      swipesBack = enabled;
      library.setOptions({ gestureEnabled: enabled });
    },
    suspendSwipeBack: () => {
      library.setOptions({ gestureEnabled: false });
      return () => library.setOptions({ gestureEnabled: swipesBack });
    },
    isFocused: () => library.isFocused(),
    addListener: (event, listener) => library.addListener(LIBRARY_EVENTS[event], listener),
  };
}
