import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { toSwitchedId } from '#contract/ids';
import type { ActivityId } from '../training/ActivitiesApi';
import { useEmitterValue } from '../useEmitterValue';
import { bansQuery } from './bansQuery';
import { Choices } from './Choices';
import type { Ban } from './settings';

/**
 * Whether a child may see something of a list. The server leaves out what parents keep from the child, but a list may be
 * older than their last choice. Only a device on which they have chosen asks for all that they did.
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
