import type { AxiosRequestConfig } from 'axios';

/** What a request needs to go on when the page that sends it ends. Its body may be no longer than 64 KB. */
export const lastingRequest: AxiosRequestConfig = { adapter: 'fetch', fetchOptions: { keepalive: true } };

/**
 * What a request needs to let others go first. Browsers only send six at a time to a server without HTTP/2, the others
 * wait for their turn.
 */
export const yieldingRequest: AxiosRequestConfig = { adapter: 'fetch', fetchOptions: { priority: 'low' } };
