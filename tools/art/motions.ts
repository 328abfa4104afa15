/** How the actors of a clip move. Places are in a square of 300; y is where the feet are, `floor` the ground. */
import type { MascotPose } from './mascot';

export interface Place {
  /**
   * Index into the clip's cast, where 0 is the leading actor.
   */
  actor: number;
  x: number;
  y: number;
  size: number;
  rotate?: number;
  /** Above 1 stretched upwards, below 1 squashed. */
  stretch?: number;
  flip?: boolean;
  pose?: MascotPose;
}

/**
 * Entrances mostly follow `t`, so they stretch with the length of the clip. Swaying and hopping
 * mostly follow `seconds`, so they keep their pace.
 */
export interface Moment {
  /** From 0 to 1 over the whole clip. */
  t: number;
  seconds: number;
  floor: number;
  /**
   * The number of actors, the leading one included.
   */
  cast: number;
}

/**
 * `Math.floor` is renamed because `floor` means the ground in the motions below.
 */
const { sin, cos, PI, min, max, abs, floor: down } = Math;

const clamp = (value: number) => min(1, max(0, value));
/** How much of the time between `from` and `to` has passed, from 0 to 1. */
const part = (t: number, from: number, to: number) => clamp((t - from) / (to - from));
/**
 * Starts and ends at rest: a quarter of the way gives 0.156, half gives 0.5.
 */
const soft = (t: number) => t * t * (3 - 2 * t);
/**
 * Shoots past its goal and swings back: it peaks at about 1.37 near t = 0.34 and settles at 1. The
 * check for t >= 1 is needed, as a negative base with the power 2.2 gives NaN.
 */
const springy = (t: number) => (t <= 0 ? 0 : t >= 1 ? 1 : 1 - cos(t * PI * 2.6) * (1 - t) ** 2.2);
/**
 * Does not clamp, so a springy `t` above 1 carries the result beyond `to`.
 */
const mix = (from: number, to: number, t: number) => from + (to - from) * t;

/** One leap after another: height 0 to 1, and the squash at its ends. */
function hop(phase: number): { up: number; stretch: number } {
  // Keeps only the fraction, so each whole number in the phase is a landing.
  const p = phase - down(phase);
  const up = 4 * p * (1 - p);
  // On the ground the actor is squashed to 0.84. The squash has almost gone at a height of 0.22,
  // and at the top the actor is stretched to 1.07.
  return { up, stretch: up < 0.22 ? 0.84 + up * 0.72 : 1 + up * 0.07 };
}

const CHEER: MascotPose = {
  left: { x: 14, y: 92, bend: -14 },
  right: { x: 186, y: 92, bend: 14 },
  eyes: 'happy',
  mouth: 'open',
};
/**
 * The hands swing against each other: at beat 0.5 the left one is up at y = 88 and the right one
 * down at 172, at 1.5 the other way round.
 */
const swing = (beat: number): MascotPose => ({
  left: { x: 16 + 14 * sin(beat * PI), y: 130 - 42 * sin(beat * PI), bend: -12 },
  right: { x: 184 + 14 * sin(beat * PI), y: 130 + 42 * sin(beat * PI), bend: 12 },
  eyes: 'happy',
  mouth: 'open',
});

/** Places all actors but the leading one at the sides, where they watch. */
const audience = ({ cast, floor, seconds }: Moment, size = 62): Place[] =>
  Array.from({ length: cast - 1 }, (_, i) => ({
    actor: i + 1,
    x: [246, 54, 150][i % 3],
    y: floor - 3 - abs(sin(seconds * 5 + i)) * 7,
    size,
    rotate: sin(seconds * 5 + i * 2) * 5,
  }));

/**
 * Each motion works out the places from the moment alone and remembers nothing, so frames can be
 * drawn in any order. Some, such as `drive` and `spin`, place only actor 0 however large the cast
 * is.
 */
export const MOTIONS = {
  hopAcross: moment => {
    // Five leaps fill the clip. The way across ends at t = 0.8, which is phase 4 and thus a
    // landing, so the fifth leap is made on the spot.
    const { up, stretch } = hop(moment.t * 5);
    return [
      ...audience(moment),
      {
        actor: 0,
        x: mix(-50, 176, part(moment.t, 0, 0.8)),
        y: moment.floor - up * 74,
        size: 112,
        stretch,
        flip: true,
        pose: CHEER,
      },
    ];
  },
  // The leading actor comes in from below on the left, slows down by t = 0.6 and then drifts 24
  // further, so that it never hangs still.
  fly: ({ t, seconds, cast }) => [
    ...Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: 230 - i * 60,
      y: 96 + sin(seconds * 3) * 6,
      size: 44,
      rotate: sin(seconds * 2) * 14,
    })),
    {
      actor: 0,
      x: mix(-70, 160, soft(part(t, 0, 0.6))) + part(t, 0.6, 1) * 24,
      y: mix(330, 216, soft(part(t, 0, 0.6))) + sin(seconds * 4) * 9,
      size: 130,
      rotate: sin(seconds * 4 + 1) * 6,
      pose: CHEER,
    },
  ],
  // The companions set off later than the leading actor and arrive later, so they seem to follow
  // it.
  swim: ({ t, seconds, cast, floor }) => [
    {
      actor: 0,
      x: mix(360, 142, soft(part(t, 0, 0.6))) - part(t, 0.6, 1) * 12,
      y: 192 + sin(seconds * 3.4) * 13,
      size: 138,
      rotate: sin(seconds * 3.4 + 1) * 7,
    },
    ...Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: mix(400, 228, soft(part(t, 0.12, 0.75))),
      y: floor - 16 + sin(seconds * 4 + i) * 8,
      size: 58,
    })),
  ],
  dance: moment => {
    // The sideways sway takes two beats, while the absolute sine lifts the actor once in each. It
    // therefore touches the ground in the middle and is highest at either side.
    const beat = moment.seconds * 2.2;
    return [
      ...audience(moment, 70),
      {
        actor: 0,
        x: 150 + sin(beat * PI) * 24,
        y: moment.floor - abs(sin(beat * PI)) * 16,
        size: 158,
        rotate: sin(beat * PI) * 8,
        pose: swing(beat),
        stretch: 0.97 + abs(sin(beat * PI)) * 0.06,
      },
    ];
  },
  // The tilt grows to 6 degrees just as the car stops at t = 0.55 and is gone by 0.7, like a car
  // that brakes. The fast, small shake goes on while it stands.
  drive: ({ t, seconds, floor }) => [
    {
      actor: 0,
      x: mix(390, 150, soft(part(t, 0, 0.55))),
      y: floor + 6 - abs(sin(seconds * 17)) * 3,
      size: 164,
      rotate: part(t, 0.42, 0.55) * (1 - part(t, 0.55, 0.7)) * 6,
    },
  ],
  parade: ({ t, seconds, cast, floor }) =>
    Array.from({ length: cast }, (_, i) => {
      // Each actor is a third of a leap ahead of the one before, so they don't land together. They
      // go on hopping in place after arriving.
      const { up, stretch } = hop(seconds * 2.1 + i * 0.33);
      // The row ends centred on 150, with its width shared out by the cast: three actors stand
      // about 77 apart, at 73, 150 and 227.
      return {
        actor: i,
        x: mix(370 + i * 84, 150 + (i - (cast - 1) / 2) * (230 / cast), part(t, 0, 0.58)),
        y: floor - up * 30,
        size: 210 / cast + 26,
        stretch,
      };
    }),
  sideways: moment => [
    ...audience(moment),
    {
      actor: 0,
      x: 140 + sin(moment.seconds * 2.4) * 74,
      y: moment.floor - abs(sin(moment.seconds * 9)) * 10,
      size: 124,
      rotate: sin(moment.seconds * 9) * 6,
    },
  ],
  juggle: ({ seconds, cast, floor }) => [
    {
      actor: 0,
      x: 150,
      y: floor,
      size: 158,
      pose: {
        left: { x: 22, y: 150 - 10 * sin(seconds * 9), bend: -10 },
        right: { x: 178, y: 150 + 10 * sin(seconds * 9), bend: 10 },
        eyes: 'up',
        mouth: 'open',
      },
    },
    ...Array.from({ length: cast - 1 }, (_, i) => {
      // The things are spread evenly over one round, which takes about 1.6 seconds. With a cast of
      // one the list is empty, so the division by zero is never reached.
      const p = (seconds * 0.62 + i / (cast - 1)) % 1;
      const over = p < 0.7;
      // Seven tenths of a round go through the air from left to right, the rest back below from
      // hand to hand. At p = 0.35, q is 0.5: the thing is at x = 150 and 188 above the floor, the
      // top of its arc.
      const q = over ? p / 0.7 : (p - 0.7) / 0.3;
      return {
        actor: i + 1,
        x: over ? mix(76, 224, q) : mix(224, 76, q),
        y: over ? floor - 56 - 4 * q * (1 - q) * 132 : floor - 56 + sin(q * PI) * 34,
        size: 44,
        rotate: p * 360,
      };
    }),
  ],
  // The leading actor springs up from 190 below the floor, overshoots it and settles, and begins
  // to hop after 2.2 seconds.
  peek: ({ t, seconds, cast, floor }) => [
    {
      actor: 0,
      x: 150,
      y: mix(floor + 190, floor, springy(part(t, 0.1, 0.5))) - abs(sin(max(0, seconds - 2.2) * 6)) * 16,
      size: 164,
      rotate: sin(seconds * 5) * 4,
    },
    ...Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: i ? 44 : 252,
      y: floor + 4,
      size: 66,
      rotate: sin(seconds * 3) * 5,
    })),
  ],
  // The slide ends at t = 0.6. The two parts multiplied then make one small bounce, which peaks 46
  // high at 0.72 and is over by 0.84, while the tilt has levelled out by 0.65.
  slide: ({ t, seconds, cast }) => [
    {
      actor: 0,
      x: mix(-80, 156, soft(part(t, 0, 0.6))),
      y: mix(120, 256, soft(part(t, 0, 0.6))) - part(t, 0.62, 0.72) * (1 - part(t, 0.72, 0.84)) * 46,
      size: 138,
      rotate: mix(22, 0, soft(part(t, 0.3, 0.65))),
      flip: true,
    },
    ...Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: 240,
      y: 92 + sin(seconds * 2) * 8,
      size: 46,
      rotate: seconds * 40,
    })),
  ],
  // 1080 degrees are three full turns, so the actor ends upright.
  spin: ({ t, seconds }) => [
    {
      actor: 0,
      x: 150 + sin(seconds * 2) * 8,
      y: 236 - abs(sin(seconds * 4)) * 10,
      size: mix(20, 184, springy(part(t, 0, 0.4))),
      rotate: soft(t) * 1080,
    },
  ],
  // The sideways swings narrow to 60 percent by the end, while the quick change in stretch looks
  // like beating wings.
  flutter: ({ t, seconds, cast, floor }) => [
    ...Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: 212 - i * 90,
      y: floor + 4,
      size: 112,
      rotate: sin(seconds * 2 + i) * 4,
    })),
    {
      actor: 0,
      x: mix(-40, 140, soft(part(t, 0, 0.7))) + sin(seconds * 4.4) * 28 * (1 - t * 0.4),
      y: 176 + sin(seconds * 6.2) * 30 - t * 24,
      size: 104,
      rotate: sin(seconds * 5) * 13,
      stretch: 1 + sin(seconds * 22) * 0.06,
      flip: true,
    },
  ],
  stack: ({ t, cast, floor }) =>
    Array.from({ length: cast }, (_, i) => {
      const size = 250 / cast + 8;
      // Each actor starts to fall 0.18 after the one below it. Squaring `fall` makes it gather
      // speed.
      const fall = part(t, i * 0.18, i * 0.18 + 0.16);
      // Starts shortly before the fall ends, so the squash to 0.84 at landing springs back at
      // once. The fourth actor needs until t = 0.94; a fifth would still be settling when the clip
      // ends.
      const landed = springy(part(t, i * 0.18 + 0.15, i * 0.18 + 0.4));
      return {
        actor: i,
        x: 150 + (i % 2 ? 5 : -5),
        y: mix(-30, floor - i * size * 0.84, fall * fall),
        size,
        stretch: fall < 1 ? 1.06 : 0.84 + landed * 0.16,
        rotate: i % 2 ? 2 : -2,
      };
    }),
  sail: ({ t, seconds, cast, floor }) => [
    ...Array.from({ length: cast - 1 }, (_, i) => {
      // The leap starts and ends 60 below the floor and peaks 52 above it. The rotation uses the
      // same phase, so the actor tips over as it passes the top.
      const { up } = hop(seconds * 0.8 + 0.3);
      return {
        actor: i + 1,
        x: mix(330, 190, t),
        y: floor + 60 - up * 112,
        size: 84,
        rotate: mix(36, -36, (seconds * 0.8 + 0.3) % 1),
      };
    }),
    {
      actor: 0,
      x: mix(390, 116, soft(part(t, 0, 0.75))),
      y: floor + 8 + sin(seconds * 3) * 6,
      size: 152,
      rotate: sin(seconds * 2.6) * 7,
    },
  ],
  // Each actor pops up 0.16 after the one before. The lower limit of 2 keeps the size from being 0
  // before its turn.
  popUp: ({ t, seconds, cast, floor }) =>
    Array.from({ length: cast }, (_, i) => ({
      actor: i,
      x: cast === 1 ? 150 : 96 + i * 112,
      y: floor - abs(sin(max(0, seconds - 1.8) * 6 + i)) * 13,
      size: max(2, 128 * springy(part(t, 0.06 + i * 0.16, 0.42 + i * 0.16))),
      rotate: sin(seconds * 5 + i * 2) * 6,
    })),
  /** The thing first stands still, as on its picture, and then leaps for joy. */
  greet: ({ seconds, floor }) => {
    // From 0.2 to 2.6 seconds there is time for exactly three leaps, so the last one ends on the
    // ground.
    const { up, stretch } = seconds < 0.2 || seconds > 2.6 ? { up: 0, stretch: 1 } : hop((seconds - 0.2) * 1.25);
    // The lean changes sides with each leap and is 0 at the landings.
    const turn = sin((seconds - 0.2) * 1.25 * PI) * 11 * part(seconds, 0.2, 0.4) * (1 - part(seconds, 2.4, 2.6));
    return [{ actor: 0, x: 150, y: floor - up * 46, size: 176, stretch, rotate: turn }];
  },
  /** The actors appear one after another, so that they can be counted. */
  count: ({ t, seconds, cast, floor }) => {
    // More than five actors stand in two rows, with the odd one in front: seven give four in front
    // and three behind, each 66 wide.
    const columns = cast > 5 ? Math.ceil(cast / 2) : cast;
    const size = min(112, 264 / columns);
    return Array.from({ length: cast }, (_, i) => {
      const isBack = cast > 5 && i < cast - columns;
      // Turns the index into a place within its own row, so that each row is centred by itself.
      // With seven actors, number 3 is the first of the front row.
      const [place, room] = isBack ? [i, cast - columns] : [i - (cast - columns), columns];
      // Starts are spread over the first 62 percent of the clip. The last of seven begins at 0.53
      // and is full size at 0.69, before the joint hopping.
      const start = (i * 0.62) / cast;
      return {
        actor: i,
        x: 150 + (place - (room - 1) / 2) * size,
        y: floor - (isBack ? size * 0.92 : 0) - abs(sin(max(0, seconds - 2.9) * 6 + i * 0.7)) * (t > 0.72 ? 12 : 0),
        size: max(1, size * 0.96 * springy(part(t, start, start + 0.16))),
      };
    });
  },
  grow: ({ t, seconds, floor }) => {
    // The first actor shakes, leaps up and turns into the second.
    const turned = t > 0.46;
    // Both actors use 0.46 as their limit, so one takes over in the frame in which the other goes.
    // The first swells from 128 to 144 and shakes harder and harder; the second springs up from
    // almost nothing.
    return turned
      ? [
          {
            actor: 1,
            x: 150,
            y: floor - abs(sin((seconds - 1.9) * 5)) * 22,
            size: max(2, 170 * springy(part(t, 0.46, 0.72))),
            rotate: sin(seconds * 5) * 5,
          },
        ]
      : [
          {
            actor: 0,
            x: 150 + sin(seconds * 30) * 5 * part(t, 0.14, 0.42),
            y: floor,
            size: 128 + part(t, 0.14, 0.46) * 16,
            rotate: sin(seconds * 26) * 8 * part(t, 0.14, 0.42),
          },
        ];
  },
  orbit: ({ seconds, cast }) => {
    // The angle on the orbit, with the companions spread evenly. `max` avoids a division by zero
    // when the leading actor is alone.
    const round = (i: number) => seconds * 2.1 + (i * 2 * PI) / max(1, cast - 1);
    const others = Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: 150 + cos(round(i)) * 108,
      y: 190 + sin(round(i)) * 38,
      size: 64 + sin(round(i)) * 12,
      rotate: cos(round(i)) * 18,
    }));
    const lead = { actor: 0, x: 150, y: 224 + sin(seconds * 3) * 6, size: 142, rotate: sin(seconds * 2) * 5 };
    // A positive sine means lower in the picture and larger, so nearer. The far ones are listed
    // before the leading actor and the near ones after it, and they change over as they circle.
    return [...others.filter((_, i) => sin(round(i)) < 0), lead, ...others.filter((_, i) => sin(round(i)) >= 0)];
  },
  rise: ({ t, seconds, cast, floor }) => [
    ...Array.from({ length: cast - 1 }, (_, i) => ({
      actor: i + 1,
      x: 98,
      y: floor - abs(sin(seconds * 5)) * 10,
      size: 140,
      pose: { right: { x: 186, y: 96 + sin(seconds * 8) * 10, bend: 16 }, eyes: 'up', mouth: 'open' } as MascotPose,
    })),
    {
      actor: 0,
      x: 214 + sin(seconds * 2.4) * 10,
      y: mix(floor, 136, soft(part(t, 0.05, 0.85))),
      size: 94,
      rotate: sin(seconds * 2.4) * 9,
    },
  ],
  bounceBall: ({ seconds, floor }) => {
    const { up, stretch } = hop(seconds * 1.3);
    // Half a leap apart from the ball, so the kicker is highest when the ball touches the ground.
    // This motion needs a cast of two.
    const kick = hop(seconds * 1.3 + 0.5);
    return [
      { actor: 1, x: 104, y: floor - kick.up * 16, size: 142, rotate: sin(seconds * 8) * 4, pose: CHEER },
      { actor: 0, x: 216, y: floor - up * 142, size: 66, stretch, rotate: seconds * 190 },
    ];
  },
  leap: ({ t, seconds, floor }) => {
    // The leap runs from t = 0.08 to 0.62. Halfway, the actor is at x = 87 and 156 above the
    // floor, with its tilt passing through 0 from nose up to nose down.
    const p = part(t, 0.08, 0.62);
    return [
      { actor: 1, x: 150, y: 168 + sin(seconds * 3) * 5, size: 96, rotate: sin(seconds * 3) * 4 },
      {
        actor: 0,
        x: mix(-40, 214, p),
        y:
          floor +
          60 * (1 - part(t, 0, 0.1)) -
          4 * p * (1 - p) * 156 -
          (p >= 1 ? abs(sin((seconds - 2.4) * 6)) * 16 : 0),
        size: 104,
        rotate: p < 1 ? mix(-34, 34, p) : 0,
        flip: true,
      },
    ];
  },
} satisfies Record<string, (moment: Moment) => Place[]>;

/**
 * `satisfies` checks the motions but keeps their keys, so a motion added above becomes a valid
 * name by itself.
 */
export type MotionName = keyof typeof MOTIONS;
