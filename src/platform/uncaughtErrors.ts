type Handler = (error: unknown, isFatal?: boolean) => void;

/** Errors that nothing in the app has caught. The system still treats them its own way. */
export function onUncaughtError(listener: (error: unknown) => void): void {
  const { ErrorUtils } = globalThis as unknown as {
    ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };
  };
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    handle(error, isFatal);
  });
}
