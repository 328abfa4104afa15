import type { StageMessage } from '#contract/stage';

type Orientation = StageMessage['orientation'];

interface Size {
  width: number;
  height: number;
}

/** The sides of a drawn device. */
interface Device {
  long: number;
  short: number;
}

/** The frame in which the app is shown, and the scale at which that frame is drawn. */
export interface Placement extends Size {
  scale: number;
}

/** The thickness of a drawn device's edge. */
const EDGE = 14;
/** The shape of the lowest phones, for which the upright screens are made, too: their height for a width of 1. */
const LOWEST = 1.6;

/** The width of a phone, for which the app's sizes are written (`src/shared/scaling.ts`). */
const PHONE = 360;

/**
 * The scale at which the letters of an app with sizes for `short` are as large as on a device of this width: they grow
 * by half of what a device is larger than a phone.
 */
const getLetterScale = (width: number, short: number) => (PHONE + width) / (PHONE + short);

/**
 * A drawn device in a window with this much room. An upright one gets lower before its letters get too small to read.
 * `undefined`: the window is too small for it.
 */
export function fitDevice({ long, short }: Device, room: Size, orientation: Orientation): Placement | undefined {
  const [width, height] = orientation === 'landscape' ? [long, short] : [short, long];
  const whole = Math.min(room.width / (width + 2 * EDGE), room.height / (height + 2 * EDGE));
  if (orientation === 'landscape') return { width, height, scale: whole };
  const scale = Math.max(whole, getLetterScale(PHONE, short));
  const lower = Math.min(height, room.height / scale - 2 * EDGE);
  const fits = lower >= Math.min(height, short * LOWEST) && (width + 2 * EDGE) * scale <= room.width;
  return fits ? { width, height: lower, scale } : undefined;
}

/**
 * The scale of an app that fills its window. It has made its sizes for a device with this short side, and does so only
 * at its start. So the whole picture is scaled when the window grows or shrinks.
 */
export function getFillingScale({ width, height }: Size, short: number, orientation: Orientation): number {
  if (orientation === 'landscape') return Math.min(width, height) / short;
  // In a wide window the app itself shows an upright screen in the middle, as large as it can be read (`UprightView`).
  return width > height ? 1 : getLetterScale(width, short);
}
