import {
  arm,
  box,
  even,
  eye,
  flap,
  happyEye,
  join,
  laugh,
  limb,
  line,
  move,
  oval,
  shape,
  sleepyEye,
  smile,
  twice,
} from './pen';

interface Pose {
  /** The places of the hands, in the bear's own box of 200 by 250. */
  left?: string;
  right?: string;
  /** The arms are drawn before the body, with the paws on the thing. */
  isHolding?: boolean;
  eyes?: 'open' | 'happy' | 'asleep';
  mouth?: 'smile' | 'laugh';
  /** Worn in place of the sprout. */
  hat?: string;
  /** Only head and scarf. */
  isBust?: boolean;
  /** Over the belly. */
  clothes?: string;
  /** What he holds. */
  thing?: string;
}

const SPROUT = [
  line('100,30 99,20 101,10'),
  shape('101,12! 84,8 74,-10! 94,-10'),
  shape('102,10! 106,-10 132,-14! 124,6'),
].join('');

/** The app's bear cub with the sprout on his head. */
export function bear(x: number, y: number, size: number, pose: Pose = {}, turn = 0): string {
  const {
    left = '62,168 46,184 46,206',
    right = '138,168 154,184 154,206',
    isHolding,
    eyes = 'open',
    mouth = 'smile',
  } = pose;
  const draw = isHolding ? arm : limb;
  const arms = draw(left, 23) + draw(right, 23);
  const paws = [left, right].map(way => {
    const [x, y] = way.split(' ').at(-1)!.split(',').map(Number);
    return oval(x, y, 14, 13);
  });
  const look = {
    open: eye(64, 84, 10) + eye(136, 84, 10),
    happy: happyEye(64, 84, 12) + happyEye(136, 84, 12),
    asleep: sleepyEye(64, 84, 12) + sleepyEye(136, 84, 12),
  }[eyes];
  const head = [
    pose.hat ? '' : SPROUT,
    join(oval(42, 42, 24), oval(158, 42, 24), oval(100, 86, 80, 63)),
    pose.hat ? '' : twice(100, flap('28,50 30,34 44,30 56,36')),
    look,
    oval(100, 114, 36, 27),
    even(100, '100,94 110,97 106,105 100,108').replace('form', 'ink'),
    mouth === 'laugh' ? laugh(100, 114, 14) : smile(100, 116, 13),
    pose.hat ?? '',
  ].join('');
  const scarf =
    (pose.isBust || isHolding ? '' : flap('126,150 140,172 134,192! 151,196! 157,172 143,150')) +
    box(54, 138, 92, 22, 11);
  const body = pose.isBust
    ? ''
    : [
        twice(100, oval(70, 228, 25, 15)),
        isHolding ? '' : arms,
        even(100, '100,140 138,148 150,194 132,222 100,230'),
        isHolding ? arms : '',
        oval(100, 194, 30, 27),
        pose.clothes ?? '',
      ].join('');
  return move(
    x,
    y,
    size,
    turn,
    move(-100, -243, 1, 0, body, scarf, head, pose.thing ?? '', ...(isHolding ? paws : [])),
  );
}
