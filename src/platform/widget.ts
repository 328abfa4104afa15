/** The home-screen widget needs native code of its own; this build carries none. */
export function isWidgetSupported(): boolean {
  return false;
}

export async function isWidgetOnHomeScreen(): Promise<boolean> {
  return false;
}

/** Asks the system to offer the widget; "success" means that the person was asked. */
export async function pinWidget(_name: string): Promise<{ message: string }> {
  return { message: 'unavailable' };
}

/** Hears "create" when the widget has come to the home screen. */
export function onWidgetEvent(_listener: (event: string) => void): () => void {
  return () => {};
}
