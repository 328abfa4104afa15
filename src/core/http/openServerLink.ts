import { openAddress } from '#/platform/openAddress';
import { ApiClient } from './ApiClient';
import { getApiUrl } from './ApiService';
import { modifyUrl } from './modifyUrl';
import { WATCHED } from './requestOptions';

/**
 * Opens a page or file of the server outside the app, and fails if its address isn't safe. An address that is still to
 * be loaded is passed as a promise: browsers only open a page if this is called in the press itself.
 */
export async function openServerLink(link: string | Promise<string>): Promise<void> {
  // Fails without a network, where an empty page would cover the app.
  const contact = ApiClient.get('/server-time.php', { ...WATCHED, disableTokenInjecting: true });
  await openAddress(Promise.all([link, contact]).then(([address]) => toSafeAddress(address)));
}

function toSafeAddress(link: string): string {
  const address = modifyUrl(link);
  if (!address.startsWith('https://') && !address.startsWith(`${getApiUrl()}/`)) {
    throw new Error(`This address of the server isn't safe to open: ${address}`);
  }
  return address;
}
