import { queryOptions } from '@tanstack/react-query';
import { BANS_KEY, loadBans } from '../training/bans';
import { Choices } from './Choices';

/** The activities that parents keep from the child. They are loaded at each use, as another parent may change them. */
export const bansQuery = queryOptions({
  queryKey: BANS_KEY,
  queryFn: () => Choices.layOver('bans', loadBans()),
  staleTime: 0,
});
