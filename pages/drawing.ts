/**
 * Shows a drawing from the page's folder `art`. The build writes these drawings into the page: loaded when they are
 * first needed, they would be missing without a network or after an update.
 */
export function showDrawing(art: Promise<{ default: string }>): HTMLImageElement {
  const picture = new Image();
  art.then(({ default: address }) => {
    picture.src = address;
  });
  picture.alt = '';
  picture.draggable = false;
  return picture;
}
