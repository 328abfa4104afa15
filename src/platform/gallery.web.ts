/** Browsers have no gallery: the picture goes where they put what is downloaded. */
export async function savePicture(image: string, name: string): Promise<boolean> {
  const link = document.createElement('a');
  link.href = image;
  link.download = `${name}.png`;
  link.click();
  return true;
}
