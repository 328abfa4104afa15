import type { MeasuredDimensions } from 'react-native-reanimated';
import { getOverlap } from '#/shared/games/getOverlap';

type Frame = Pick<MeasuredDimensions, 'pageX' | 'pageY' | 'width' | 'height'>;

/**
 * Finds the zone for the picture `id`, which was dropped at `picture`. It's the free zone whose middle is nearest. If
 * the picture only touches zones that are taken, it goes back into its own one. -1 means the tray. `held` has the id of
 * the picture in each zone, 0 for none.
 */
export function findZone(
  picture: Frame,
  zones: readonly (Frame | null)[],
  held: readonly number[],
  id: number,
): number {
  'worklet';
  const own = held.indexOf(id);
  let nearest = -1;
  let least = Number.POSITIVE_INFINITY;
  let isTaken = false;
  for (let at = 0; at < zones.length; at += 1) {
    const zone = zones[at];
    if (!zone || getOverlap(picture, zone) === 0) continue;
    if (held[at] !== 0) {
      isTaken = true;
      continue;
    }
    const distance = Math.hypot(
      picture.pageX + picture.width / 2 - zone.pageX - zone.width / 2,
      picture.pageY + picture.height / 2 - zone.pageY - zone.height / 2,
    );
    if (distance < least) {
      least = distance;
      nearest = at;
    }
  }
  return nearest < 0 && isTaken ? own : nearest;
}
