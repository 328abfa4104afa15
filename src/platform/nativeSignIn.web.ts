/** Browsers sign in on our server's page. */
export const hasGoogleSignIn = false;
export const hasAppleSignIn = false;

const NOT_HERE = 'A browser has no sign-in of its own';

export async function signInWithGoogle(): Promise<string> {
  throw new Error(NOT_HERE);
}

export async function signInWithApple(): Promise<string> {
  throw new Error(NOT_HERE);
}
