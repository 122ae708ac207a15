/*
 * Opens a chart as the second screen of a stack, lays a finger on it, and checks that the swipe
 * back has let go of that finger but is still switched on.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { TrendChart } from '@/components/chart/TrendChart';

const Stack = createStackNavigator();
const dates = ['2026-12-14', '2026-12-15'];
const series = [{ values: [2850, 2870], color: '#4891FF' }];
const Chart = () => <TrendChart width={340} height={180} dates={dates} series={series} />;

test('a finger laid on a chart is lost to the swipe back, which takes up the next one', () => {
  // Starts at index 1, for the chart needs a screen beneath it to swipe back to.
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'List' }, { name: 'Chart' }] }}>
      <Stack.Navigator screenOptions={{ gestureEnabled: true }}>
        <Stack.Screen name="List" component={View} />
        <Stack.Screen name="Chart" component={Chart} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Models the native gesture: switching it off drops its finger, and switching it on again does
  // not bring the finger back.
  const swipeBack = { isOn: true, hasFinger: true };
  const native = jest.requireMock('react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule').default;
  // A config without enabled counts as on.
  jest.spyOn(native, 'updateGestureHandler').mockImplementation((_tag, config) => {
    swipeBack.isOn = (config as { enabled?: boolean }).enabled ?? true;
    swipeBack.hasFinger &&= swipeBack.isOn;
  });

  fireEvent(screen.getByTestId('trend-chart'), 'responderGrant', { nativeEvent: { locationX: 20, pageX: 30, touches: [] } });
  expect(swipeBack).toEqual({ isOn: true, hasFinger: false });
});
