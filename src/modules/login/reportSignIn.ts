import { Analytics } from '#/core/analytics/Analytics';
import type { TRIGGER_FOR_LOGINS } from '#/core/enums';

/** A sign-in into a known account, or one that was added to an account. */
export function reportSignIn(kind: string, trigger: TRIGGER_FOR_LOGINS | undefined, isKnown: boolean): Promise<void> {
  const params = { type: kind, trigger };
  if (isKnown) return Analytics.reportEvent('sign_in_completed', params);
  return Analytics.reportEvent('sign_up_completed', params, [], { save_type: kind });
}
