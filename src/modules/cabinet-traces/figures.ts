import type { ThemeName } from './themes';

type FigureRow = readonly [name: string, theme: ThemeName, clip: number];

/** What is traced besides letters, in the order of play. */
export const SHAPES: readonly FigureRow[] = [
  ['square', 'yellow', 127],
  ['triangle', 'purple', 129],
  ['circle', 'blue', 121],
  ['rectangle', 'green', 125],
  ['ellipse', 'pink', 122],
  ['pentagon', 'yellow', 124],
  ['rhombus', 'purple', 126],
  ['star', 'blue', 128],
  ['heart', 'green', 123],
];

export const DIGITS: readonly FigureRow[] = [
  ['1', 'yellow', 112],
  ['2', 'purple', 113],
  ['3', 'blue', 114],
  ['4', 'green', 115],
  ['5', 'pink', 116],
  ['6', 'yellow', 117],
  ['7', 'purple', 118],
  ['8', 'blue', 119],
  ['9', 'green', 120],
  ['0', 'yellow', 111],
];
