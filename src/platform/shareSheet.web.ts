import { copyText } from './clipboard';

/** Desktop browsers have no share sheet: the text goes to the clipboard instead, and the answer is true. */
export async function shareText(text: string): Promise<boolean> {
  if (navigator.share) await navigator.share({ text }).catch(ignoreCancelled);
  else await copyText(text);
  return !navigator.share;
}

function ignoreCancelled(error: unknown): void {
  if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
}
