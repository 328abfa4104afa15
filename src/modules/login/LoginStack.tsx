import { createStackNavigator } from '@react-navigation/stack';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { PARENTS_ACTIVITY } from '#contract/activeTime';
import { EmailLoginScreen } from './EmailLoginScreen';
import { LoginMethodsScreen } from './LoginMethodsScreen';
import type { LoginStackParams } from './LoginStackParams';
import { PasswordRecoveryScreen } from './PasswordRecoveryScreen';
import { RecoverySentScreen } from './RecoverySentScreen';
import { SocialSignInWebView } from './SocialSignInWebView';

const Stack = createStackNavigator<LoginStackParams>();

const OPTIONS: ScreenOptions = {
  ...STACK_OPTIONS,
  cardStyle: { flex: 1, backgroundColor: '#FFF' },
  orientationLock: 'portrait',
  idleType: PARENTS_ACTIVITY,
};

/** For parents who already have an account. */
export function LoginStack() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="Login-1" component={LoginMethodsScreen} />
      <Stack.Screen name="Login-2" component={EmailLoginScreen} />
      <Stack.Screen name="Login-3" component={PasswordRecoveryScreen} />
      <Stack.Screen name="Login-4" component={RecoverySentScreen} />
      <Stack.Screen name="Webview" component={SocialSignInWebView} />
    </Stack.Navigator>
  );
}
