/** Message of the error that ends a request nobody waits for any more: its screen was left, or its child. */
export const CANCELED_BY_USER = 'CANCELED_BY_USER';

/** A canceled request has not failed: nobody is told of it, and it is never reported (`connectCore.ts`). */
export const isCanceled = (error: unknown): boolean => error instanceof Error && error.message === CANCELED_BY_USER;
