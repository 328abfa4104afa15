/** Pixels after which the paper's grain repeats. */
const TILE = 256;

/** Random heights, smoothed until their hills are about as wide as this. They join up at the tile's borders. */
function makeHills(width: number): number[] {
  let heights = Array.from({ length: TILE * TILE }, () => Math.random() - 0.5);
  for (let round = 0; round < width * width; round++) {
    for (const step of [1, TILE]) {
      const before = heights;
      const at = (place: number) => before[(place + TILE * TILE) % (TILE * TILE)];
      heights = before.map((height, place) => (at(place - step) + height + at(place + step)) / 3);
    }
  }
  const size = Math.sqrt(heights.reduce((sum, height) => sum + height * height, 0) / heights.length);
  return heights.map(height => height / size);
}

/** How much wax stays on each pixel when a crayon passes: all on the paper's heights, little in its hollows. */
const PAPER = (() => {
  const [fine, wide] = [makeHills(1), makeHills(3)];
  return fine.map((height, place) => Math.min(1, Math.max(0.15, 1.25 + height * 0.5 + wide[place] * 0.35)));
})();

/** Wax of this colour as one of `touches` leaves it that lie over one another where a crayon passes. */
export function makeWax(color: string, touches: number): HTMLCanvasElement {
  const tile = document.createElement('canvas');
  tile.width = TILE;
  tile.height = TILE;
  const context = tile.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, TILE, TILE);
  const image = context.getImageData(0, 0, TILE, TILE);
  for (const [place, part] of PAPER.entries()) image.data[place * 4 + 3] = 255 * (1 - (1 - part) ** (1 / touches));
  context.putImageData(image, 0, 0);
  return tile;
}
