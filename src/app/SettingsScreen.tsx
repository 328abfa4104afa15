import { createStackNavigator } from '@react-navigation/stack';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { TimeLimitScreen } from './time-limit/TimeLimitScreen';

const Stack = createStackNavigator();

/** A parent who chooses here takes no time from the child, and isn't interrupted when it is used up. */
const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, idleType: 'parentZone' };

/** The one setting that a child's screen leads to. It keeps the orientation of the screen that opened it. */
export function SettingsScreen() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="TimeLimitScreen" component={TimeLimitScreen} />
    </Stack.Navigator>
  );
}
