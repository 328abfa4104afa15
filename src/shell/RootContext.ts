import { createContext } from 'react';

/** `reset()` starts the app again from the splash: after a sign-in, a sign-out, a change of child or language. */
export const RootContext = createContext<{ reset(): void }>({ reset: () => {} });
