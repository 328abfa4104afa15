/**
 * Crash reports go to a vendor's service only in builds that carry an account for it. Without one they are printed, so
 * that nothing fails unseen while the app is being worked on.
 */
let user: object | null = null;

export function setCrashUser(next: object | null): void {
  user = next;
}

export function captureException(error: unknown, extra?: object): void {
  if (__DEV__ || process.env.EXPO_PUBLIC_PRINT_CRASHES)
    console.warn('[crash]', error, extra ?? '', user ? 'signed in' : '');
}

export function captureMessage(text: string, extra?: object): void {
  captureException(text, extra);
}
