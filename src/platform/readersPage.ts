/** Phones enlarge and colour texts by settings of their own. */
export function adaptToReader(): () => void {
  return () => {};
}
