import { getApiUrl } from './ApiService';

/** Makes an address of the server absolute. An empty text stays empty. */
export function modifyUrl(address: string): string {
  return !address || address.startsWith('http') ? address : getApiUrl() + address;
}
