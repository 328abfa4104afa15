/*
 * Shows the experiments settings as a stack of one screen, with the app stack's options and the
 * orientation locked to portrait.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { type ScreenOptions, STACK_OPTIONS } from '../AppStack';
import { ExperimentsSettingsScreen } from './ExperimentsSettingsScreen';

const Stack = createStackNavigator();
/**
 * The lock comes after the spread, so it wins over one set in STACK_OPTIONS.
 */
const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, orientationLock: 'portrait' };

export function DeveloperStackScreen() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="Experiments" component={ExperimentsSettingsScreen} />
    </Stack.Navigator>
  );
}
