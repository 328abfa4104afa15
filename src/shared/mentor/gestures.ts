/** Where a part moves to, and in how many milliseconds. Arms and head turn by degrees, a jump counts in points. */
export type Step = readonly [to: number, duration: number];

export interface Gesture {
  /** Arms are raised sideways: at 0 they hang down. */
  leftArm?: readonly Step[];
  rightArm?: readonly Step[];
  head?: readonly Step[];
  jump?: readonly Step[];
  /** Rings spread from behind him, which invites the child to touch him. */
  invites?: boolean;
  /** He laughs with his eyes. */
  isHappy?: boolean;
  /** Repeats all steps but the first until the next gesture. The last step leads back to where the first one ended. */
  isEndless?: boolean;
}

const HANGING = 24;

const again = (times: number, steps: readonly Step[]) => Array.from({ length: times }, () => steps).flat();

/** Paws that go up and down for as long as three jumps and the rest after them last. */
const PAWS_UP = again(5, [
  [108, 260],
  [130, 260],
]);

/** What the figure does at each input of `fire`. A part that a gesture doesn't name goes back to its resting place. */
export const GESTURES: Readonly<Record<string, Gesture>> = {
  'idle 2': {},
  // Explains something, with movements of one hand.
  'inactive 2': {
    rightArm: [
      [96, 350],
      ...again(3, [
        [70, 420],
        [104, 460],
        [84, 380],
      ]),
      [HANGING, 500],
    ],
    leftArm: [
      [HANGING, 1200],
      [58, 400],
      [40, 500],
      [62, 500],
      [HANGING, 500],
    ],
    head: [
      ...again(2, [
        [-4, 500],
        [3, 700],
        [0, 500],
      ]),
      [4, 500],
      [0, 400],
    ],
  },
  // Holds up a paw, so that the child claps it.
  pulse_start: {
    rightArm: [
      [128, 450],
      [114, 350],
      [128, 350],
      [128, 900],
    ],
    head: [
      [5, 500],
      [5, 1550],
    ],
    invites: true,
    isEndless: true,
  },
  // Proud: both paws up, and a jump.
  'onClick 3': {
    leftArm: [
      [126, 350],
      ...again(2, [
        [112, 250],
        [126, 250],
      ]),
      [126, 500],
      [HANGING, 500],
    ],
    rightArm: [
      [126, 350],
      ...again(2, [
        [112, 250],
        [126, 250],
      ]),
      [126, 500],
      [HANGING, 500],
    ],
    jump: again(3, [
      [-16, 260],
      [0, 260],
    ]),
    isHappy: true,
  },
  // Dances: a paw up on each side in turn.
  'customNo 3': {
    leftArm: again(3, [
      [112, 380],
      [34, 380],
    ]),
    rightArm: [
      ...again(3, [
        [34, 380],
        [112, 380],
      ]),
      [HANGING, 300],
    ],
    head: [
      ...again(3, [
        [-7, 380],
        [7, 380],
      ]),
      [0, 300],
    ],
    jump: again(6, [
      [-7, 190],
      [0, 190],
    ]),
    isHappy: true,
  },
  // Something great is done: up in the air with both paws, a rest, and again.
  cheer: {
    leftArm: [[130, 300], ...PAWS_UP],
    rightArm: [[130, 300], ...PAWS_UP],
    head: [
      [0, 300],
      [-5, 400],
      [5, 500],
      [-4, 500],
      [0, 1200],
    ],
    jump: [
      [0, 300],
      ...again(3, [
        [-26, 230],
        [0, 230],
      ]),
      [0, 1220],
    ],
    isHappy: true,
    isEndless: true,
  },
};

export const AT_REST = { leftArm: HANGING, rightArm: HANGING, head: 0, jump: 0 } as const;
