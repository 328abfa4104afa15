import { QueryClient } from '@tanstack/react-query';

const FIVE_MINUTES = 300_000;

/** What screens asked the server for. The splash empties it. */
export const queryClient = new QueryClient({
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
