import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { memo, useEffect, useState } from 'react';

import { onBackKey } from '@/native/input/backKey';

import { transitionEnded, transitionStarted } from '@/base/afterTransitions';
import type { RouteParams , TabName } from '@/base/navigationTypes';
import { globals } from '@/base/globals';
import { lazyScreen } from './LazyScreen';
import { appStack, navigatorRef } from '@/base/navigation';
import { developmentScreens, stackScreens } from './routes';
import { TabScreen } from './TabScreen';
import { transitionOptions } from './transitions';

const Stack = createStackNavigator();

const screensByName = { ...stackScreens, ...developmentScreens };
globals.routes = { Tab: TabScreen, ...screensByName };

const screens = Object.entries(screensByName).map(([name, load]) => (
  <Stack.Screen key={name} name={name} component={lazyScreen(load)} />
));

type Props = {
  initialTab?: TabName;
  /** Told the name of the screen on top: of the selected tab while the tab bar is. */
  onScreenChange?(routeName: string): void;
};

/** The one stack of the app, with the tab bar as its lowest screen. What changes around it doesn't draw it anew. */
export const AppNavigator = memo(function AppNavigator({ initialTab, onScreenChange }: Props) {
  // The home tab asks for the user's consent, so no other one opens before the answer.
  const [firstTab] = useState(globals.userPrivacyAgree === undefined ? 'HomePage' : initialTab);
  useEffect(() => onBackKey(closeTopScreen), []);

  const report = () => {
    const name = navigatorRef.getCurrentRoute()?.name;
    if (name) onScreenChange?.(name);
  };

  return (
    <NavigationContainer
      ref={navigatorRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={report}
      onStateChange={report}
    >
      <Stack.Navigator
        screenListeners={{ transitionStart: transitionStarted, transitionEnd: transitionEnded }}
        screenOptions={({ route }) => ({
          headerShown: false,
          gestureEnabled: true,
          cardOverlayEnabled: false,
          cardShadowEnabled: false,
          cardStyle: { flex: 1 },
          ...transitionOptions(route.params as RouteParams | undefined),
        })}
      >
        <Stack.Screen
          name="Tab"
          component={TabScreen as never}
          initialParams={{ screen: firstTab }}
        />
        {screens}
      </Stack.Navigator>
    </NavigationContainer>
  );
});

/** What the back key does when no screen consumed it; the first tab leaves the app. */
function closeTopScreen(): boolean {
  if (appStack.routes().length > 1) {
    appStack.back();
    return true;
  }
  const tabBar = appStack.routes()[0]?.state as NavigationState | undefined;
  if (!tabBar?.index) return false;
  appStack.navigate('HomePage');
  return true;
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };
