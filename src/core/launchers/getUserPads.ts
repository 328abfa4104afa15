import { getStoreUser } from '#/core/store/selectors';
import { getDrawingFile } from './drawings';
import { type Contour, ThemeService } from './ThemeService';

/** The contours that the child can colour. `draw` is the file that keeps the coloured picture. */
export function getUserPads(): (Contour & { draw: string })[] {
  const user = getStoreUser();
  const contours = ThemeService.getThemeFieldByUser(user, 'art.contours');
  return contours.map(contour => ({ ...contour, draw: getDrawingFile(user?.userId ?? 0, contour.id) }));
}
