import type { AxiosRequestConfig } from 'axios';

/** What a request needs to go on when the page that sends it ends. Phones let a closing app finish its requests. */
export const lastingRequest: AxiosRequestConfig = {};

/** What a request needs to let others go first. Phones don't hold requests back. */
export const yieldingRequest: AxiosRequestConfig = {};
