export interface SocialSignInFailure {
  errorMessage: string;
  /** The company's name. */
  socialName?: string;
}

export interface SocialSignInSuccess {
  errorMessage?: undefined;
  refreshToken?: string;
  accessToken?: string;
  /** The sign-in belongs to an account that had been there before. */
  alreadyRegistered?: boolean;
}

/** How the server's sign-in page tells the outcome, as a JSON text. */
export type SocialSignInMessage = SocialSignInFailure | SocialSignInSuccess;

const FIELDS_OF_SUCCESS = ['refreshToken', 'accessToken', 'alreadyRegistered'];

/** Null for texts that tell no outcome, as pages post other messages, too. */
export function parseSocialSignInMessage(text: string): SocialSignInMessage | null {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch {
    return null;
  }
  if (typeof message !== 'object' || message === null) return null;
  const isOutcome = 'errorMessage' in message || FIELDS_OF_SUCCESS.some(field => field in message);
  return isOutcome ? (message as SocialSignInMessage) : null;
}
