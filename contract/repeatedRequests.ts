/**
 * What a child did without a network is sent when there is one again, also after a whole summer. The server knows a
 * request again for longer than that, so that none counts twice.
 */
export const REPEATED_FOR_MS = 100 * 24 * 3600_000;
