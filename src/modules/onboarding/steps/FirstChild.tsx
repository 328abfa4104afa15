import { createContext, type ReactNode, useState } from 'react';

interface Child {
  name: string;
  gender?: 'female' | 'male';
}

const NOBODY: Child = { name: '' };

/** Who the first run is for, as far as it has been entered, and the way to enter more. */
export const FirstChildContext = createContext<[Child, (child: Child) => void]>([NOBODY, () => {}]);

/** Lies around the whole first run: a parent who goes back past the name page finds it as it was left. */
export function FirstChild({ children }: { children: ReactNode }) {
  return <FirstChildContext value={useState(NOBODY)}>{children}</FirstChildContext>;
}
