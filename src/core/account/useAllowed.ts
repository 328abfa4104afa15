import { useMemo } from 'react';
import { toSwitchedId } from '#contract/ids';
import type { ActivityId } from '../training/ActivitiesApi';
import { useEmitterValue } from '../useEmitterValue';
import { Choices } from './Choices';
import type { Ban } from './settings';

/** Whether a child may see something of a list. The server doesn't know yet what was switched off without a network. */
export function useAllowed(): (id: ActivityId) => boolean {
  const waiting = useEmitterValue(Choices, 'change', choices => choices.waiting);
  return useMemo(() => {
    const bans = Object.values(waiting).flatMap(({ name, value }) => (name === 'ban' ? [value as Ban] : []));
    const banned = new Set(bans.filter(({ isBanned }) => isBanned).map(({ id }) => String(id)));
    return id => !banned.has(toSwitchedId(String(id)));
  }, [waiting]);
}
