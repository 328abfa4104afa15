import { getPageFileAddress } from '#/platform/getPageFileAddress';

/** Address of a contour's small picture for cards: a quarter of its pixels, with bolder lines. */
export const getContourPreview = (id: number | string): string => getPageFileAddress(`draw-ui/previews/${id}.png`);
