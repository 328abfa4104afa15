import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { toSwitchedId } from '#contract/ids';
import type { ActivityId } from '../training/ActivitiesApi';
import { useEmitterValue } from '../useEmitterValue';
import { bansQuery } from './bansQuery';
import { Choices } from './Choices';
import type { Ban } from './settings';

/**
 * Tells which activities of a list the child may see. The server leaves out those that parents have banned, but a list
 * may have been loaded before the last ban. Most devices don't ask for the bans: only one on which a ban was chosen, or
 * that has loaded them before.
 */
export function useAllowed(): (id: ActivityId) => boolean {
  const waiting = useEmitterValue(Choices, 'change', choices => choices.waiting);
  const chosen = useMemo(
    () => Object.values(waiting).flatMap(({ name, value }) => (name === 'ban' ? [value as Ban] : [])),
    [waiting],
  );
  const { data: bans } = useQuery({
    ...bansQuery,
    enabled: ({ state }) => state.data !== undefined || chosen.length > 0,
  });
  return useMemo(() => {
    const known = bans
      ? Object.values(bans).flatMap(ids => [...ids])
      : chosen.filter(ban => ban.isBanned).map(({ id }) => id);
    const banned = new Set(known.map(String));
    return id => !banned.has(toSwitchedId(String(id)));
  }, [bans, chosen]);
}
