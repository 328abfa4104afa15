/** Pixels after which the paper's grain repeats. */
const TILE = 256;
const SIZE = TILE * TILE;

/** Random heights, smoothed until the hills are about `width` pixels wide. Opposite borders of the tile match. */
function makeHills(width: number): Float32Array {
  let heights = new Float32Array(SIZE).map(() => Math.random() - 0.5);
  for (let round = 0; round < width * width; round++) {
    for (const step of [1, TILE]) {
      const before = heights;
      heights = new Float32Array(SIZE);
      // A plain loop is the fastest way, and the child can't draw before this is done.
      for (let place = 0; place < SIZE; place++) {
        heights[place] = (before[(place + SIZE - step) % SIZE] + before[place] + before[(place + step) % SIZE]) / 3;
      }
    }
  }
  const size = Math.sqrt(heights.reduce((sum, height) => sum + height * height, 0) / heights.length);
  return heights.map(height => height / size);
}

/**
 * The wax that a single touch of the crayon leaves. Wherever a line passes, this many touches lie over one another:
 * together they leave much wax on the hills of the paper, and little in its hollows.
 */
export function makeGrain(touches: number): HTMLCanvasElement {
  const { tile, context } = makeTile();
  const [fine, wide] = [makeHills(1), makeHills(3)];
  const image = context.createImageData(TILE, TILE);
  for (const [place, height] of fine.entries()) {
    const part = Math.min(1, Math.max(0.15, 1.25 + height * 0.5 + wide[place] * 0.35));
    image.data[place * 4 + 3] = 255 * (1 - (1 - part) ** (1 / touches));
  }
  context.putImageData(image, 0, 0);
  return tile;
}

export function dye(grain: HTMLCanvasElement, color: string): HTMLCanvasElement {
  const { tile, context } = makeTile();
  context.drawImage(grain, 0, 0);
  context.globalCompositeOperation = 'source-in';
  context.fillStyle = color;
  context.fillRect(0, 0, TILE, TILE);
  return tile;
}

function makeTile() {
  const tile = Object.assign(document.createElement('canvas'), { width: TILE, height: TILE });
  return { tile, context: tile.getContext('2d')! };
}
