/** In browsers the bundler gives an object that reads as the file's address. */
export function getAssetAddress(file: number): string {
  return String(file);
}
