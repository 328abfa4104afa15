import { Platform } from 'react-native';

const GOOGLE_IDS = {
  webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
  iosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
};

/**
 * The phone's own sign-ins work only in an app that is registered with Google or Apple. These settings tell whether it
 * is. Otherwise the parent signs in on our server's page.
 */
export const hasGoogleSignIn = Boolean(GOOGLE_IDS.webClientId);
export const hasAppleSignIn = Platform.OS === 'ios' && process.env.EXPO_PUBLIC_APPLE_SIGN_IN === '1';

/** The ID token with which our server signs the parent in. */
export async function signInWithGoogle(): Promise<string> {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure(GOOGLE_IDS);
  try {
    // Without this Google takes the last account without asking.
    if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
  } catch {
    // If this fails, the parent sees which account Google takes, and can cancel.
  }
  const { data } = await GoogleSignin.signIn();
  if (!data?.idToken) throw new Error('Google gave no token');
  return data.idToken;
}

/** The authorization code with which our server signs the parent in. */
export async function signInWithApple(): Promise<string> {
  const { AppleAuthenticationScope, signInAsync } = await import('expo-apple-authentication');
  const { authorizationCode } = await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL] });
  if (!authorizationCode) throw new Error('Apple gave no code');
  return authorizationCode;
}
