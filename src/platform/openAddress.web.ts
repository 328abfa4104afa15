/** Only pages and mail open from a browser; anything else (script addresses above all) is refused. */
const ALLOWED = ['http:', 'https:', 'mailto:'];

function check(url: string): string {
  const address = new URL(url, window.location.href);
  if (!ALLOWED.includes(address.protocol)) throw new Error(`This address can't be opened: ${address.protocol}`);
  return address.href;
}

export async function openAddress(url: string | Promise<string>): Promise<void> {
  if (typeof url === 'string') {
    window.open(check(url), '_blank', 'noopener');
    return;
  }
  // Safari opens a page only while it handles the press. This one waits for its address.
  const page = window.open('', '_blank');
  if (!page) throw new Error('The browser opens no page now');
  try {
    const address = check(await url);
    page.opener = null;
    page.location.replace(address);
  } catch (error) {
    page.close();
    throw error;
  }
}
