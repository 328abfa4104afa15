import { createStackNavigator } from '@react-navigation/stack';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { lazyScreen } from '../lazyScreen';
import { ExperimentsSettingsScreen } from './ExperimentsSettingsScreen';

const KitScreen = lazyScreen(() => import('./KitScreen').then(m => m.KitScreen));

const Stack = createStackNavigator();
const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, orientationLock: 'portrait' };

export function DeveloperStackScreen() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="Experiments" component={ExperimentsSettingsScreen} />
      <Stack.Screen name="Kit" component={KitScreen} />
    </Stack.Navigator>
  );
}
