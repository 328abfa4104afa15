import type { ReactNode } from 'react';

/** Browsers move their page themselves. */
export function KeyboardLift({ children }: { children: ReactNode }) {
  return children;
}
