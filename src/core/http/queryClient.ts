import { QueryCache, QueryClient } from '@tanstack/react-query';
import { captureException } from '#/platform/crashReports';

const FIVE_MINUTES = 300_000;

/** Keeps the answers to the queries of all screens. The splash empties it. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: error => captureException(error) }),
  defaultOptions: {
    queries: {
      staleTime: FIVE_MINUTES,
      gcTime: FIVE_MINUTES,
      retry: false,
      // Queries also run without a network, as many are answered by offline copies or by the device itself.
      networkMode: 'always',
      refetchOnReconnect: true,
    },
  },
});
