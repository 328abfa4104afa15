import isEmail from 'validator/lib/isEmail';
import { say } from '../texts/say';
import type { Accounts } from './Accounts';

/** Why an account can't take this e-mail: the reason's name with a text to show. Null if it can. */
export function checkEmail(
  accounts: Accounts,
  accountId: number,
  email: string,
  locale: string,
): Record<string, string> | null {
  if (!isEmail(email.trim())) {
    return { emailAddressInvalidFormat: say(locale, 'This doesn’t look like an e-mail address') };
  }
  const owner = accounts.findByLogin(email);
  return owner && owner.accountId !== accountId
    ? { notUnique: say(locale, 'This e-mail already has an account') }
    : null;
}
