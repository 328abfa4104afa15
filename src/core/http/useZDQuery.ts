import { useFocusEffect } from '@react-navigation/native';
import { type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

/** Asks again each time the child comes to the screen, the first time included. */
export function useRefetchOnFocus(refetch: () => unknown, isEnabled: boolean): void {
  useFocusEffect(
    useCallback(() => {
      if (isEnabled) refetch();
    }, [refetch, isEnabled]),
  );
}

/** A query. With `refetchesOnFocus` it is asked again each time the child comes to the screen. */
export function useZDQuery<Data>(options: UseQueryOptions<Data>, refetchesOnFocus = false): UseQueryResult<Data> {
  const query = useQuery(options);
  useRefetchOnFocus(query.refetch, refetchesOnFocus);
  return query;
}
