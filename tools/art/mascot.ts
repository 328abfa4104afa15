/*
 * Turns a pose into SVG markup for the cub by stacking strings, where whatever is added later
 * covers what came before. `drawMascot` fills in hands that the pose leaves out, then lays back
 * arms, body, scarf, head and front arms over each other. The head is put together from skull,
 * eyes, mouth, glasses and hat, which tilt as one. All pieces share one coordinate system with its
 * middle at x = 100, so hats, glasses and clothes passed in must be drawn in it too.
 */
import { box, disc, inked, oval, path, round, stroke } from '../../art/ink';
import { PALETTE, shade } from '../../art/style';

/**
 * A place in the cub's own coordinates, before `drawMascot` moves the whole figure down.
 */
interface Hand {
  x: number;
  y: number;
  /** How far the elbow stands out. */
  bend?: number;
  /**
   * Draws the arm over body and head instead of behind them.
   */
  front?: boolean;
}

export interface MascotPose {
  left?: Hand;
  right?: Hand;
  eyes?: 'open' | 'happy' | 'left' | 'right' | 'up';
  mouth?: 'smile' | 'open' | 'round' | 'small';
  /** Turn of the head, in degrees. */
  tilt?: number;
  /** Only the head, with the part of the scarf that then shows. */
  bust?: boolean;
  /** Replaces the sprout. It is drawn in the head's own coordinates. */
  hat?: string;
  /** Over the eyes. */
  glasses?: string;
  /** Another colour for the scarf. */
  scarf?: string;
  /** Over the belly: an apron, a coat. */
  clothes?: string;
}

export const FUR = PALETTE.orange;
const DARK_FUR = shade(FUR, -0.22);
const BELLY = PALETTE.cream;
const SCARF = PALETTE.teal;

/**
 * Each pose names only what differs from the defaults, so an empty one gives hanging arms, open
 * eyes and a smile.
 */
export const MASCOT_POSES: Record<string, MascotPose> = {
  stand: {},
  wave: { right: { x: 186, y: 108, bend: 16 }, mouth: 'open' },
  cheer: { left: { x: 14, y: 92, bend: -14 }, right: { x: 186, y: 92, bend: 14 }, eyes: 'happy', mouth: 'open' },
  point: { left: { x: 4, y: 150, bend: -4 }, eyes: 'left', mouth: 'open' },
  think: { right: { x: 126, y: 146, bend: 34, front: true }, eyes: 'up', mouth: 'small', tilt: -5 },
  hold: { left: { x: 66, y: 176, bend: -26, front: true }, right: { x: 134, y: 176, bend: 26, front: true } },
  clap: {
    left: { x: 90, y: 170, bend: -30, front: true },
    right: { x: 110, y: 170, bend: 30, front: true },
    eyes: 'happy',
    mouth: 'open',
  },
  sleep: { eyes: 'happy', mouth: 'small', tilt: 8 },
};

function arm(side: -1 | 1, hand: Hand): string {
  const shoulder = { x: 100 + side * 40, y: 162 };
  // The control point of the curve: halfway from shoulder to hand, moved sideways by `bend` and
  // down by 10. For `wave`, shoulder 140, 162 and hand 186, 108 give 163 + 16 = 179 and 135 + 10 =
  // 145. A negative bend goes to the left, so the two arms need opposite signs to look alike.
  const middle = { x: (shoulder.x + hand.x) / 2 + (hand.bend ?? 0), y: (shoulder.y + hand.y) / 2 + 10 };
  const line = `M${shoulder.x} ${shoulder.y}Q${round(middle.x)} ${round(middle.y)} ${hand.x} ${hand.y}`;
  return stroke(line, FUR, 23, 4) + stroke(`M${hand.x} ${hand.y}h.1`, shade(FUR, 0.25), 17);
}

export function drawEye(x: number, kind: MascotPose['eyes']): string {
  if (kind === 'happy') return stroke(`M${x - 11} 88Q${x} 74 ${x + 11} 88`, PALETTE.ink, 6);
  // How far the highlights move; the ink oval stays where it is. The large one follows the full
  // sideways shift, the small one half of it, and a missing kind counts as open.
  const look = { left: [-3, 0], right: [3, 0], up: [1, -4], open: [0, 0] }[kind ?? 'open'];
  return (
    oval(x, 84, 12.5, 15, PALETTE.ink) +
    disc(x - 4 + look[0], 77 + look[1] / 2, 5, PALETTE.white) +
    disc(x + 4.5 + look[0] / 2, 90 + look[1] / 2, 2.4, PALETTE.white)
  );
}

export const MOUTHS = {
  smile: stroke('M84 114Q92 124 100 114Q108 124 116 114', PALETTE.ink, 4.5),
  small: stroke('M92 118Q100 122 108 118', PALETTE.ink, 4.5),
  round: oval(100, 120, 7, 8, shade(PALETTE.red, -0.35)) + oval(100, 123, 4.5, 3.5, PALETTE.red),
  open:
    path('M82 112Q100 116 118 112Q117 134 100 134Q83 134 82 112Z', shade(PALETTE.red, -0.4)) +
    path('M88 127Q100 118 112 127Q108 134 100 134Q92 134 88 127Z', PALETTE.red),
};

/** The head without eyes and mouth, which move. */
export function drawSkull(hat?: string): string {
  // A hat only suppresses the sprout here. `head` draws the hat itself, last, so that it lies over
  // the face.
  const sprout = hat
    ? ''
    : stroke('M100 28Q99 16 102 8', shade(PALETTE.green, -0.25), 5, 3) +
      inked(
        path('M101 12C88 12 76 4 74 -10C90 -12 102 -4 101 12Z', PALETTE.green) +
          path('M103 10C103 -6 116 -16 132 -13C131 4 118 13 103 10Z', shade(PALETTE.green, 0.2)),
      );
  // The ears and the head are inked as one shape, so no line parts them. The head's oval is then
  // painted again to cover the inner halves of the pink ears.
  const skull = disc(42, 44, 23, FUR) + disc(158, 44, 23, FUR) + oval(100, 86, 80, 63, FUR);
  return `${sprout}${inked(skull)}
${disc(44, 46, 12, PALETTE.pink)}${disc(156, 46, 12, PALETTE.pink)}${oval(100, 86, 80, 63, FUR)}
<path d="M30 66Q42 32 82 27" fill="none" stroke="${shade(FUR, 0.35)}" stroke-width="7" stroke-linecap="round"/>
${path('M100 23Q88 36 94 50Q100 42 106 50Q112 36 100 23Z', DARK_FUR)}
${oval(100, 114, 38, 29, BELLY)}${oval(38, 108, 12, 8, PALETTE.pink)}${oval(162, 108, 12, 8, PALETTE.pink)}
${path('M90 97Q100 91 110 97Q108 107 100 108Q92 107 90 97Z', PALETTE.ink)}`;
}

function head({ eyes, mouth = 'smile', tilt = 0, hat, glasses = '' }: MascotPose): string {
  // The head turns around a point at the scarf, so it stays on the neck while the body keeps
  // still.
  return `<g${tilt ? ` transform="rotate(${tilt} 100 140)"` : ''}>${drawSkull(hat)}
${drawEye(62, eyes)}${drawEye(138, eyes)}${MOUTHS[mouth]}${glasses}${hat ?? ''}</g>`;
}

export const drawBody = (clothes = ''): string =>
  inked(oval(72, 226, 24, 14, DARK_FUR) + oval(128, 226, 24, 14, DARK_FUR)) +
  inked(path('M56 160Q58 140 100 140Q142 140 144 160Q158 226 100 226Q42 226 56 160Z', FUR)) +
  oval(100, 190, 31, 31, BELLY) +
  clothes;

export const drawScarf = (color: string = SCARF, isBust = false): string =>
  inked(
    (isBust ? '' : path('M130 150Q150 170 142 192Q130 196 122 188Q128 170 116 154Z', shade(color, -0.15))) +
      box(52, 138, 96, 23, 11, color),
  );

/** Bromli, the cub with a sprout on its head, in a box of 200 by 250 with a little air above. */
export function drawMascot(pose: MascotPose = {}): string {
  // Hands without a place hang beside the body, mirrored around x = 100.
  const left = pose.left ?? { x: 44, y: 204, bend: -14 };
  const right = pose.right ?? { x: 156, y: 204, bend: 14 };
  const scarf = drawScarf(pose.scarf, pose.bust);
  // A bust ends here, so its arms and clothes are ignored.
  if (pose.bust) return `<g transform="translate(0 18)">${scarf}${head(pose)}</g>`;
  const body = drawBody(pose.clothes);
  const arms = { back: '', front: '' };
  // Back arms are hidden by the body where they overlap; front ones are drawn even after the head,
  // as `think` needs for a hand at the chin.
  arms[left.front ? 'front' : 'back'] += arm(-1, left);
  arms[right.front ? 'front' : 'back'] += arm(1, right);
  return `<g transform="translate(0 12)">${arms.back}${body}${scarf}${head(pose)}${arms.front}</g>`;
}
