/**
 * For how long the server recognises a request that the app sends again, so that nothing counts twice. It is longer
 * than a summer without a network: what a child has done meanwhile is sent after it.
 */
export const REPEATED_FOR_MS = 100 * 24 * 3600_000;
