import { useState } from 'react';
import { useAppSelector } from '#/core/store/appStore';

/**
 * The open pet and its needs. A pet may be closed while its screen still slides away: the screen then keeps the last
 * values.
 */
export function useOpenPet() {
  const pet = useAppSelector(({ tamagotchi }) => tamagotchi);
  const [last, setLast] = useState(pet);
  if (pet.stats && pet !== last) setLast(pet);
  return { animal: last.animal ?? 'cat', stats: last.stats };
}
