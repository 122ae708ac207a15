import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native';

import { backRoutes, type BackRequest, type RouteParams, type StackRoute } from './backRoutes';
import { inRoutes, tabScreens } from './routes';

export type ScreenEvent = 'didFocus' | 'willBlur' | 'tabPress';

/** What a screen, and any code that it hands this to, can ask of the navigator. */
export type ScreenNavigation = {
  state: { key: string; routeName: string; params?: RouteParams };
  push(routeName: string, params?: RouteParams): void;
  /** Puts the route in the place of this screen. */
  replace(routeName: string, params?: RouteParams): void;
  pop(): void;
  goBack(request?: BackRequest): void;
  /** Shows an open route of that name, in the stack or in the tab bar, before it opens a new one. */
  navigate(routeName: string, params?: RouteParams): void;
  /** Leaves the stack with this one route. */
  reset(routeName: string, params?: RouteParams): void;
  setParams(params: RouteParams): void;
  setSwipeBack(enabled: boolean): void;
  isFocused(): boolean;
  addListener(event: ScreenEvent, listener: () => void): () => void;
};

export type ScreenProps = { navigation: ScreenNavigation };

export const navigatorRef = createNavigationContainerRef<any>();

function stackState(): NavigationState | undefined {
  return navigatorRef.isReady() ? navigatorRef.getRootState() : undefined;
}

/**
 * The one stack of the app. Every request names its target, since without one the navigator would
 * ask the tab bar first. Until the navigator stands, requests change nothing.
 */
export const appStack = {
  isReady: (): boolean => stackState() !== undefined,

  routes: (): StackRoute[] => (stackState()?.routes ?? []) as StackRoute[],

  push(name: string, params?: RouteParams): void {
    const state = stackState();
    if (!state || !inRoutes(name)) return;
    navigatorRef.dispatch({ ...StackActions.push(name, params), target: state.key });
  },

  /** Replaces the screen with that key, or the top one when it is no longer open. */
  replace(key: string, name: string, params?: RouteParams): void {
    const state = stackState();
    if (!state || !inRoutes(name)) return;
    const open = state.routes.some((route) => route.key === key);
    const source = open ? key : state.routes[state.index].key;
    navigatorRef.dispatch({ ...StackActions.replace(name, params), source, target: state.key });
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

  navigate(name: string, params?: RouteParams): void {
    const state = stackState();
    if (!state) return;
    const routes = state.routes as StackRoute[];
    const open = routes.findIndex((route) => route.name === name);
    if (open > 0) {
      const route = params ? { ...routes[open], params } : routes[open];
      reset(state, [...routes.slice(0, open), route]);
    } else if (name in tabScreens) {
      if (routes.length > 1) reset(state, routes.slice(0, 1));
      navigatorRef.dispatch(CommonActions.navigate('Tab', { screen: name, params }));
    } else if (name === 'Tab') {
      appStack.back('Tab');
    } else {
      appStack.push(name, params);
    }
  },

  only(name: string, params?: RouteParams): void {
    const state = stackState();
    if (!state || !inRoutes(name)) return;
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
    setSwipeBack: (gestureEnabled) => library.setOptions({ gestureEnabled }),
    isFocused: () => library.isFocused(),
    addListener: (event, listener) => library.addListener(LIBRARY_EVENTS[event], listener),
  };
}
