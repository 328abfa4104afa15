import { createContext, useContext } from 'react';
import { useAppSelector } from '#/core/store/appStore';
import type { DressUpSkin } from '#/core/store/records';

/** The record that a figure shows; without one it is the figure that the child is dressing. */
export const ShownSkin = createContext<DressUpSkin | undefined>(undefined);

export const useIsLive = () => useContext(ShownSkin) === undefined;

/** One property of the shown figure. The calling component is drawn again only when this property changes. */
export function useWorn<Key extends keyof DressUpSkin>(key: Key): DressUpSkin[Key] {
  const shown = useContext(ShownSkin);
  return useAppSelector(({ dressUp }) => (shown ?? dressUp.skin)[key]);
}
