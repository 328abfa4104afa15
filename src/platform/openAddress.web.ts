/** Only pages and mail open from a browser; anything else (script addresses above all) is refused. */
const ALLOWED = ['http:', 'https:', 'mailto:'];

export async function openAddress(url: string): Promise<void> {
  const address = new URL(url, window.location.href);
  if (!ALLOWED.includes(address.protocol)) throw new Error(`This address can't be opened: ${address.protocol}`);
  window.open(address.href, '_blank', 'noopener');
}
