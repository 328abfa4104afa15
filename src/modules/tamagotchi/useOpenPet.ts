import { useState } from 'react';
import { useAppSelector } from '#/core/store/appStore';

/**
 * The pet of this screen and its needs. It may be closed while the screen still slides away: then its last look stays.
 */
export function useOpenPet() {
  const pet = useAppSelector(({ tamagotchi }) => tamagotchi);
  const [last, setLast] = useState(pet);
  if (pet.stats && pet !== last) setLast(pet);
  return { animal: last.animal ?? 'cat', stats: last.stats };
}
