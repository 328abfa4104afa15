import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { Orientation } from '#/platform/orientation';
import type { AppScreenOptions } from '../screenOptions';
import type { AppRoute, AppRoutes } from './routes';

export type ScreenOptions = StackNavigationOptions & AppScreenOptions;

/** Cards of every stack slide in from the right, in the browser too, and are left by a button, never by a swipe. */
export const STACK_OPTIONS: ScreenOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1 },
};

const Stack = createStackNavigator();

/** A stack over one of the route tables. */
export function AppStack({ routes, orientationLock }: { routes: AppRoutes; orientationLock: Orientation }) {
  const screenOptions: ScreenOptions = { ...STACK_OPTIONS, orientationLock };
  return (
    <Stack.Navigator screenOptions={screenOptions}>
      {Object.entries(routes).map(([name, route]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={route.component}
          initialParams={route.initialParams}
          options={({ route: { params } }) => getOptions(route as AppRoute<never>, params)}
        />
      ))}
    </Stack.Navigator>
  );
}

function getOptions({ orientationLock, idleType, fades }: AppRoute<never>, params: object = {}): ScreenOptions {
  const options: ScreenOptions = {
    idleType: typeof idleType === 'function' ? idleType(params as never) : idleType,
  };
  if (orientationLock) options.orientationLock = orientationLock;
  if (fades) options.animation = 'fade';
  return options;
}
