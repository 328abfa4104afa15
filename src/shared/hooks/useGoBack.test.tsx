import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useGoBack } from './useGoBack';

const Stack = createStackNavigator();
let leaveGame = () => {};

function Game() {
  leaveGame = useGoBack();
  return null;
}
const Empty = () => null;

const open = (...names: string[]) => {
  const container = { current: null };
  NavigationService.setTopLevelNavigator(container);
  render(
    <NavigationContainer ref={container} initialState={{ routes: names.map(name => ({ name })) }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="List" component={Empty} />
        <Stack.Screen name="Game" component={Game} />
        <Stack.Screen name="TimeIsUp" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
};
const getScreen = () => NavigationService.getCurrentRoute()?.name;

test('a second press closes no other screen', () => {
  open('Home', 'List', 'Game');
  act(() => leaveGame());
  act(() => leaveGame());
  expect(getScreen()).toBe('List');
});

test('what lies over the screen stays until it is left itself', () => {
  open('Home', 'List', 'Game', 'TimeIsUp');
  act(() => leaveGame());
  expect(getScreen()).toBe('TimeIsUp');
  act(() => NavigationService.goBack());
  expect(getScreen()).toBe('List');
});
