/** The sign-ins of the phone itself need client ids and modules of their vendors, which this build doesn't carry. */
const NOT_HERE = 'This build has no native sign-in';

/** The ID token with which our server signs the parent in. */
export async function signInWithGoogle(): Promise<string> {
  throw new Error(NOT_HERE);
}

/** The authorization code with which our server signs the parent in. */
export async function signInWithApple(): Promise<string> {
  throw new Error(NOT_HERE);
}
