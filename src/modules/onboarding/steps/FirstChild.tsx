import { createContext, type ReactNode, useState } from 'react';

interface Child {
  name: string;
  gender?: 'female' | 'male';
}

const NOBODY: Child = { name: '' };

/** The child's name and gender, as far as they were entered, and a function that changes them. */
export const FirstChildContext = createContext<[Child, (child: Child) => void]>([NOBODY, () => {}]);

/** Keeps name and gender during the whole first run. A parent who goes back finds the name page as it was left. */
export function FirstChild({ children }: { children: ReactNode }) {
  return <FirstChildContext value={useState(NOBODY)}>{children}</FirstChildContext>;
}
