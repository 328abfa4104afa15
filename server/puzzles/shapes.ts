/** Shapes that children can tell apart by their corners. */
export const SHAPES = ['circle', 'square', 'triangle', 'star', 'heart'] as const;
export type Shape = (typeof SHAPES)[number] | 'pentagon';
/** Shapes that explanations have words for. */
export const NAMED_SHAPES: readonly Shape[] = SHAPES.slice(0, 4);
export const CORNERS: Partial<Record<Shape, number>> = { triangle: 3, square: 4, pentagon: 5 };
export const CORNERED = Object.keys(CORNERS) as Shape[];

/** For each shape, whether it is on a figure at all: as the big one or as the small one inside. */
export const SHOWS = NAMED_SHAPES.map(
  wanted => (figure: { shape: Shape; inner?: Shape }) => [figure.shape, figure.inner].includes(wanted),
);
