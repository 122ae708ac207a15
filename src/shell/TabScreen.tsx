import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';

import { lazyScreen } from './LazyScreen';
import type { TabName } from '@/base/navigationTypes';
import { tabScreens } from './routes';
import { TabBar } from './TabBar';
import { tabs } from '@/base/tabs';

const Tabs = createBottomTabNavigator();

const screens = tabs.map(({ name }) => (
  <Tabs.Screen key={name} name={name} component={lazyScreen(tabScreens[name])} />
));

function renderTabBar({ state, navigation }: BottomTabBarProps) {
  const press = (name: TabName) => {
    const route = state.routes.find((item) => item.name === name)!;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!event.defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    }
  };
  return <TabBar selected={state.routes[state.index].name as TabName} onPress={press} />;
}

/** The lowest screen of the stack: the five tabs, each created when it is first shown. */
export function TabScreen({ route }: { route: { params?: { screen?: string } } }) {
  return (
    <Tabs.Navigator
      initialRouteName={route.params?.screen ?? 'HomePage'}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false, animation: 'none', lazy: true }}
      tabBar={renderTabBar}
    >
      {screens}
    </Tabs.Navigator>
  );
}
