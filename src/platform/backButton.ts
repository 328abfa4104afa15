/** The navigation container itself answers the back button of Android. */
export function onBackButton(_goBack: () => boolean): () => void {
  return () => {};
}
