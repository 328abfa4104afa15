import type { AxiosRequestConfig } from 'axios';

/** What a request needs to go on when the page that sends it ends. Its body may be no longer than 64 KB. */
export const lastingRequest: AxiosRequestConfig = { adapter: 'fetch', fetchOptions: { keepalive: true } };
