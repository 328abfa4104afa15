import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ApiClient } from './ApiClient';

/** Ends the requests with `endsWithScreen`, with the error `CANCELED_BY_USER`, when the navigator removes the screen. */
export function useCancelScreenRequests(): void {
  const navigation = useNavigation();
  const [source] = useState(() => new AbortController());

  // Before other effects run: the screen's first requests already belong to it.
  useLayoutEffect(() => ApiClient.setCancelToken(source), [source]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        source.abort();
        ApiClient.setCancelToken(undefined);
      }),
    [navigation, source],
  );
}
