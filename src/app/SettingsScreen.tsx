import { createStackNavigator } from '@react-navigation/stack';
import { STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { TimeLimitScreen } from './time-limit/TimeLimitScreen';

const Stack = createStackNavigator();

/** The one setting that a child's screen leads to. It keeps the orientation of the screen that opened it. */
export function SettingsScreen() {
  return (
    <Stack.Navigator screenOptions={STACK_OPTIONS}>
      <Stack.Screen name="TimeLimitScreen" component={TimeLimitScreen} />
    </Stack.Navigator>
  );
}
