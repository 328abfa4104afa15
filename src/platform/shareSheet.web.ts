import { copyText } from './clipboard';
import { getFileAddress } from './files';

/** Desktop browsers have no share sheet: the text goes to the clipboard instead. */
export async function shareText(text: string): Promise<void> {
  if (!navigator.share) return copyText(text);
  await navigator.share({ text }).catch(ignoreCancelled);
}

export async function shareFile(path: string): Promise<void> {
  const link = document.createElement('a');
  link.href = await getFileAddress(path);
  link.download = path.slice(path.lastIndexOf('/') + 1);
  link.click();
}

function ignoreCancelled(error: unknown): void {
  if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
}
