/** The home-screen widget; this build carries none. */
export function isWidgetSupported(): boolean {
  return false;
}

export async function isWidgetOnHomeScreen(): Promise<boolean> {
  return false;
}
