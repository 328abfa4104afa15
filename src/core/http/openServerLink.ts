import { openAddress } from '#/platform/openAddress';
import { getApiUrl } from './ApiService';
import { modifyUrl } from './modifyUrl';

/**
 * Opens a page or file that the server named, outside the app. Anything but a safe address fails. What is still to be
 * asked for is called for at once, in the press, and its answer handed over as a promise.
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
