import { Analytics } from '#/core/analytics/Analytics';
import type { TRIGGER_FOR_LOGINS } from '#/core/enums';

/**
 * Reports a sign-in to an account that had been there before (`isKnown`), or a way to sign in that was added to an
 * account.
 */
export function reportSignIn(kind: string, trigger: TRIGGER_FOR_LOGINS | undefined, isKnown: boolean): Promise<void> {
  const params = { type: kind, trigger };
  if (isKnown) return Analytics.reportEvent('sign_in_completed', params);
  return Analytics.reportEvent('sign_up_completed', params, [], { save_type: kind });
}
