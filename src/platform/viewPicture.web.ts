import type { View } from 'react-native';

/** Pixels for each unit of the layout: enough for a large screen. */
const SHARPNESS = 2;

/**
 * Browsers can't photograph a view, so its pictures are painted once more: each at its place, turned as it is, in the
 * order in which they lie over each other.
 */
export async function takeViewPicture(view: View): Promise<string> {
  const root = view as unknown as HTMLElement;
  const frame = root.getBoundingClientRect();
  const canvas = document.createElement('canvas');
  canvas.width = root.offsetWidth * SHARPNESS;
  canvas.height = root.offsetHeight * SHARPNESS;
  const brush = canvas.getContext('2d')!;
  // The view may be drawn larger or smaller than its layout says.
  const scale = canvas.width / frame.width;

  const paint = (element: Element, turn: DOMMatrix): void => {
    const { transform, opacity, width, height } = getComputedStyle(element);
    if (element instanceof HTMLImageElement) {
      const { left, top, right, bottom } = element.getBoundingClientRect();
      // However a picture is turned, its middle is the middle of the rectangle around it.
      const x = ((left + right) / 2 - frame.left) * scale;
      const y = ((top + bottom) / 2 - frame.top) * scale;
      const [w, h] = [Number.parseFloat(width) * SHARPNESS, Number.parseFloat(height) * SHARPNESS];
      brush.setTransform(turn.a, turn.b, turn.c, turn.d, x, y);
      brush.drawImage(element, -w / 2, -h / 2, w, h);
      return;
    }
    if (opacity === '0') return;
    const turned = element === root ? turn : turn.multiply(new DOMMatrix(transform === 'none' ? '' : transform));
    const layers = [...element.children].sort((a, b) => getLayer(a) - getLayer(b));
    for (const child of layers) paint(child, turned);
  };
  paint(root, new DOMMatrix());
  return canvas.toDataURL('image/png').split(',')[1];
}

const getLayer = (element: Element) => Number(getComputedStyle(element).zIndex) || 0;
