import { getPageFileAddress } from '#/platform/getPageFileAddress';

/** The lines of a colouring page for a card: a quarter of the pixels, and bolder. */
export const getContourPreview = (id: number | string): string => getPageFileAddress(`draw-ui/previews/${id}.png`);
