import { ItemType, type TrackItem } from '../../../logic/trackItems';
import { COLORS } from './stripeColors';

/** Pictures between two exercises: the first one leads from the first of the `COLORS` to the second, and so on. */
export const TRANSITIONS: readonly number[] = [
  require('./assets/images/1@opt.png'),
  require('./assets/images/2@opt.png'),
  require('./assets/images/3@opt.png'),
  require('./assets/images/4@opt.png'),
  require('./assets/images/5@opt.png'),
  require('./assets/images/6@opt.png'),
  require('./assets/images/7@opt.png'),
  require('./assets/images/8@opt.png'),
  require('./assets/images/9@opt.png'),
  require('./assets/images/10@opt.png'),
];

export type StripePiece = { kind: 'stripe' | 'separator'; color: number; width: number };

/** The colours under the track: one for the cards of each exercise, and a picture between two exercises. */
export function cutStripes(
  items: readonly TrackItem[],
  firstColor: number,
  getWidth: (item: TrackItem) => number,
  emptyWidth: number,
): StripePiece[] {
  const pieces: StripePiece[] = [];
  let color = firstColor;
  let width = items.length > 0 ? 0 : emptyWidth;
  for (const item of items) {
    if (item.type !== ItemType.Separator) {
      width += getWidth(item);
      continue;
    }
    if (width > 0) pieces.push({ kind: 'stripe', color: color % COLORS.length, width });
    pieces.push({ kind: 'separator', color: color % COLORS.length, width: getWidth(item) });
    color += 1;
    width = 0;
  }
  pieces.push({ kind: 'stripe', color: color % COLORS.length, width });
  return pieces;
}
