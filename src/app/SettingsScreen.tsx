import { createStackNavigator } from '@react-navigation/stack';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { PARENTS_ACTIVITY } from '#contract/activeTime';
import { TimeLimitScreen } from './time-limit/TimeLimitScreen';

const Stack = createStackNavigator();

/** The child's time stands still on these screens, and the notice that it is used up doesn't open over them. */
const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, idleType: PARENTS_ACTIVITY };

/** The daily limit, the only setting that a child's screen opens. It keeps the orientation of that screen. */
export function SettingsScreen() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="TimeLimitScreen" component={TimeLimitScreen} />
    </Stack.Navigator>
  );
}
