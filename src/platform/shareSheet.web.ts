import { copyText } from './clipboard';

/** Desktop browsers have no share sheet: the text goes to the clipboard instead. */
export async function shareText(text: string): Promise<void> {
  if (!navigator.share) return copyText(text);
  await navigator.share({ text }).catch(ignoreCancelled);
}

function ignoreCancelled(error: unknown): void {
  if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
}
