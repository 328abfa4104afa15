import { QueryCache, QueryClient } from '@tanstack/react-query';
import { captureException } from '#/platform/crashReports';

const FIVE_MINUTES = 300_000;

/** What screens asked the server for. The splash empties it. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: error => captureException(error) }),
  defaultOptions: {
    queries: {
      staleTime: FIVE_MINUTES,
      gcTime: FIVE_MINUTES,
      retry: false,
      // Much of it is answered without a network: offline copies, and what only the device keeps.
      networkMode: 'always',
      refetchOnReconnect: true,
    },
  },
});
