import { useContext, useRef, useState } from 'react';
import { RegistrationService } from '#/core/account/RegistrationService';
import { BUILD_FLAGS } from '#/core/config/editions';
import { REGISTRATION_TYPES, type TRIGGER_FOR_LOGINS } from '#/core/enums';
import { NavigationService } from '#/core/navigation/NavigationService';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { hasAppleSignIn, hasGoogleSignIn, signInWithApple, signInWithGoogle } from '#/platform/nativeSignIn';
import { RootContext } from '#/shell/RootContext';
import { reportSignIn } from './reportSignIn';

interface NativeSignIn {
  isEnabled: boolean;
  /** What proves to our server who the parent is. */
  getProof(): Promise<object>;
}

/** The companies whose sign-in this device brings along. All others have a page of our server. */
const NATIVE_SIGN_INS: Partial<Record<REGISTRATION_TYPES, NativeSignIn>> = {
  ...(hasGoogleSignIn && {
    [REGISTRATION_TYPES.GOOGLE]: {
      isEnabled: BUILD_FLAGS.GOOGLE_SIGN_IN_ENABLED,
      getProof: async () => ({ idToken: await signInWithGoogle() }),
    },
  }),
  ...(hasAppleSignIn && {
    [REGISTRATION_TYPES.APPLE]: {
      isEnabled: BUILD_FLAGS.APPLE_SIGN_IN_ENABLED,
      getProof: async () => ({ code: await signInWithApple() }),
    },
  }),
};

/** Whether the kind has a page of our server, which then is the only way to sign in with it. */
export const isWebPageKind = (kind: string): boolean =>
  kind !== REGISTRATION_TYPES.EMAIL &&
  Object.values<string>(REGISTRATION_TYPES).includes(kind) &&
  !(kind in NATIVE_SIGN_INS);

/**
 * Signs a parent in, or adds a sign-in to the present account. `trigger` tells where that began. `onNewLink` is called
 * when the device's own sign-in was added to the account; without it the user is loaded again.
 */
export function useSignIn(trigger?: TRIGGER_FOR_LOGINS, onNewLink?: () => unknown) {
  const { reset } = useContext(RootContext);
  const isRunning = useRef(false);
  const [isLoading, setLoading] = useState(false);
  const [registrationType, setRegistrationType] = useState<REGISTRATION_TYPES>(REGISTRATION_TYPES.EMAIL);

  const signInNatively = async (kind: REGISTRATION_TYPES, { isEnabled, getProof }: NativeSignIn) => {
    if (!isEnabled || isRunning.current) return;
    isRunning.current = true;
    setRegistrationType(kind);
    setLoading(true);
    try {
      if (await finishSignIn(kind, await getProof(), trigger)) reset();
      else if (onNewLink) await onNewLink();
      else await appStore.dispatch(loadUser());
    } catch {
      // In most cases the parent has cancelled. The button can then be pressed again.
    }
    isRunning.current = false;
    setLoading(false);
  };

  const onLogin = (kind: REGISTRATION_TYPES) => {
    const nativeSignIn = NATIVE_SIGN_INS[kind];
    if (kind === REGISTRATION_TYPES.EMAIL) {
      NavigationService.navigate('Login', { screen: 'Login-2', params: { trigger } });
    } else if (nativeSignIn) {
      signInNatively(kind, nativeSignIn);
    } else {
      NavigationService.navigate('Login', { screen: 'Webview', params: { social: kind, trigger } });
    }
  };

  return {
    /** Whether a sign-in of the device is running. */
    isLoading,
    /** The sign-in that was started last. */
    registrationType,
    onLogin,
  };
}

/** Tells whether the sign-in led to an account that had been there before. */
async function finishSignIn(kind: REGISTRATION_TYPES, proof: object, trigger?: TRIGGER_FOR_LOGINS): Promise<boolean> {
  const { authorization, alreadyRegistered } = await RegistrationService.registerUserFromSocialNetwork(kind, proof);
  if (authorization) await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, authorization);
  await reportSignIn(kind, trigger, Boolean(alreadyRegistered));
  return Boolean(alreadyRegistered);
}
