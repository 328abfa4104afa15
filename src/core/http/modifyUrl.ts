import { getApiUrl } from './ApiService';

/** Makes an address of the server absolute; no address stays none. */
export function modifyUrl(address: string): string {
  return !address || address.startsWith('http') ? address : getApiUrl() + address;
}
