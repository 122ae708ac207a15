/** The screens of the stack, filled in by the route table; a misspelt name does not compile. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface StackScreens {}

export type RouteName = keyof StackScreens;
export type TabName = 'HomePage' | 'SpotPage' | 'VipPage' | 'AuctionIndexPage' | 'MyPage';
/** What can be shown again while it is open: a screen of the stack, a tab, or the tab bar as it stands. */
export type ScreenName = RouteName | TabName | 'Tab';

export type Transition = 'forHorizontal' | 'forVertical' | 'null';

export type RouteParams = { transition?: Transition; data?: any; [key: string]: unknown };

export type StackRoute = { key: string; name: string; params?: RouteParams; state?: unknown };

/** Nothing: the top screen. Otherwise a count, a list of route names, a route name or a screen's key. */
export type BackRequest = undefined | number | readonly string[] | string;

export type ScreenEvent = 'didFocus' | 'willBlur' | 'tabPress';

/** What a screen, and any code that it hands this to, can ask of the navigator. */
export type ScreenNavigation = {
  state: { key: string; routeName: string; params?: RouteParams };
  push(routeName: RouteName, params?: RouteParams): void;
  /** Puts the route in the place of this screen. A tab stays, and the route opens above it. */
  replace(routeName: RouteName, params?: RouteParams): void;
  pop(): void;
  goBack(request?: BackRequest): void;
  /** Shows an open route of that name, in the stack or in the tab bar, before it opens a new one. */
  navigate(routeName: ScreenName, params?: RouteParams): void;
  /** Leaves the stack with this one route. */
  reset(routeName: RouteName | 'Tab', params?: RouteParams): void;
  setParams(params: RouteParams): void;
  setSwipeBack(enabled: boolean): void;
  /** Switches the swipe off for a while; returns what sets it as it was. */
  suspendSwipeBack(): () => void;
  isFocused(): boolean;
  addListener(event: ScreenEvent, listener: () => void): () => void;
};

export type ScreenProps = { navigation: ScreenNavigation };
