import { queryOptions } from '@tanstack/react-query';
import { BANS_KEY, loadBans } from '../training/bans';
import { Choices } from './Choices';

/** Another parent may have changed them since the last look. */
export const bansQuery = queryOptions({
  queryKey: BANS_KEY,
  queryFn: () => Choices.layOver('bans', loadBans()),
  staleTime: 0,
});
