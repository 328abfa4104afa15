/** States of an experiment on the server. Analytics reports only the open ones. */
export const TEST_STATE = { PREPARED: 'prepared', OPEN: 'open', CLOSED: 'closed' } as const;
