import type { StackScreenProps } from '@react-navigation/stack';
import type { TRIGGER_FOR_LOGINS } from '#/core/enums';

/** `trigger` says where the sign-in was started. It's missing if a link has opened the screen. */
export type WithTrigger = { trigger?: TRIGGER_FOR_LOGINS } | undefined;

export type LoginStackParams = {
  'Login-1': WithTrigger;
  'Login-2': WithTrigger;
  'Login-3': WithTrigger;
  'Login-4': { recovery: string };
  Webview: { social: string; trigger?: TRIGGER_FOR_LOGINS };
};

export type LoginScreenProps<Name extends keyof LoginStackParams> = StackScreenProps<LoginStackParams, Name>;
