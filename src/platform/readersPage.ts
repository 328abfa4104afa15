/** Only browsers need this: phones enlarge and colour texts by the system's settings. */
export function adaptToReader(): () => void {
  return () => {};
}
