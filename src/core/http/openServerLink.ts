import { openAddress } from '#/platform/openAddress';
import { getApiUrl } from './ApiService';
import { modifyUrl } from './modifyUrl';

/**
 * Opens a page or file of the server outside the app, and fails if its address isn't safe. An address that is still to
 * be loaded is passed as a promise: browsers only open a page if this is called in the press itself.
 */
export async function openServerLink(link: string | Promise<string>): Promise<void> {
  await openAddress(typeof link === 'string' ? toSafeAddress(link) : link.then(toSafeAddress));
}

function toSafeAddress(link: string): string {
  const address = modifyUrl(link);
  if (!address.startsWith('https://') && !address.startsWith(`${getApiUrl()}/`)) {
    throw new Error(`This address of the server isn't safe to open: ${address}`);
  }
  return address;
}
