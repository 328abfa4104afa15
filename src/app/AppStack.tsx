import { createStackNavigator } from '@react-navigation/stack';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import type { Orientation } from '#/platform/orientation';
import type { AppRoute, AppRoutes } from './routes';

const Stack = createStackNavigator();

/** A stack navigator with the screens of one route table. */
export function AppStack({ routes, orientationLock }: { routes: AppRoutes; orientationLock: Orientation }) {
  const screenOptions: ScreenOptions = { ...STACK_OPTIONS, orientationLock };
  return (
    <Stack.Navigator screenOptions={screenOptions}>
      {Object.entries(routes).map(([name, route]) => (
        <Stack.Screen
          key={name}
          name={name}
          navigationKey={route.key}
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
