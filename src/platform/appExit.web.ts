/** A page can't close itself. It loads anew, which also makes the app start with its new settings. */
export function exitApp(): void {
  window.location.reload();
}
