type Handler = (error: unknown, isFatal?: boolean) => void;

/** Calls the listener with each error that nothing has caught. The system's own handler is called afterwards. */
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
