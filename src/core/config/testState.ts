/** Life of an experiment on the server; only an open one is reported. */
export const TEST_STATE = { PREPARED: 'prepared', OPEN: 'open', CLOSED: 'closed' } as const;
