/** A page can't close itself: it starts anew, which is what the callers want the next start for. */
export function exitApp(): void {
  window.location.reload();
}
