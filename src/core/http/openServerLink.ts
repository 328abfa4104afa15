import { openAddress } from '#/platform/openAddress';
import { getApiUrl } from './ApiService';
import { modifyUrl } from './modifyUrl';

/** Opens a page or file that the server named, outside the app. Anything but a safe address fails. */
export async function openServerLink(link: string): Promise<void> {
  const address = modifyUrl(link);
  if (!address.startsWith('https://') && !address.startsWith(`${getApiUrl()}/`)) {
    throw new Error(`This address of the server isn't safe to open: ${address}`);
  }
  await openAddress(address);
}
