import type { ThingName } from './questions/en';

/** Things that nobody takes for one of another group. */
export const GROUPS = {
  animals: ['cat', 'cow', 'rabbit', 'duck', 'elephant', 'turtle', 'snail', 'penguin', 'frog', 'butterfly'],
  vehicles: ['car', 'bus', 'tractor', 'train', 'plane', 'rocket', 'bicycle', 'sailboat'],
  fruits: ['apple', 'pear', 'banana', 'strawberry', 'grapes', 'lemon'],
  clothes: ['tShirt', 'dress', 'trousers', 'socks', 'cap', 'boot'],
} as const satisfies Record<string, readonly ThingName[]>;
export type Group = keyof typeof GROUPS;
export const GROUP_NAMES = Object.keys(GROUPS) as Group[];

/** What belongs together across the groups, for children who look at the color or ask where things are found. */
export const BONDS: readonly (readonly string[])[] = [
  ['apple', 'strawberry', 'car'],
  ['pear', 'tShirt', 'frog', 'turtle', 'tractor'],
  ['banana', 'lemon', 'boot', 'bus'],
  ['butterfly', 'duck', 'plane', 'rocket'],
  ['duck', 'turtle', 'penguin', 'frog', 'sailboat'],
];

/** Animals and vehicles by the place where they are found. */
export const PLACES = {
  sky: { animals: ['butterfly', 'bee', 'bird', 'owl'], vehicles: ['plane', 'helicopter', 'rocket'] },
  water: { animals: ['fish', 'whale', 'octopus', 'dolphin'], vehicles: ['ship', 'sailboat'] },
  ground: {
    animals: ['cow', 'horse', 'elephant', 'rabbit', 'pig', 'cat'],
    vehicles: ['car', 'bus', 'tractor', 'train', 'bicycle'],
  },
} as const;

/** Far apart in shape and in colour, so that they can be told apart at a glance. */
export const DISTINCT = [
  'apple',
  'banana',
  'grapes',
  'rabbit',
  'duck',
  'turtle',
  'penguin',
  'frog',
  'butterfly',
  'car',
  'rocket',
  'sailboat',
  'sun',
  'moon',
  'tree',
  'flower',
  'mushroom',
  'house',
  'balloon',
  'teddy',
  'dress',
] as const satisfies readonly ThingName[];

/**
 * Things that are recognised by their outline alone. The outlines in a group are so alike that one has to look closely.
 */
export const OUTLINES: readonly (readonly string[])[] = [
  ['horse', 'goat', 'deer', 'cow', 'camel', 'giraffe', 'sheep', 'kangaroo', 'dinosaur'],
  ['duck', 'swan', 'rooster', 'chick', 'parrot', 'bird', 'penguin', 'owl'],
  ['car', 'truck', 'tractor', 'racingCar', 'motorcycle', 'policeCar', 'train'],
  ['flower', 'tulip', 'rose', 'tree', 'fir', 'palm', 'cactus', 'mushroom'],
  ['apple', 'pear', 'banana', 'strawberry', 'cherries', 'pineapple', 'grapes', 'carrot'],
  ['key', 'spoon', 'hammer', 'paintbrush', 'broom', 'toothbrush', 'scissors', 'magnifier'],
  ['cup', 'teapot', 'bucket', 'basket', 'handbag', 'bell', 'trophy', 'honey'],
  ['tShirt', 'dress', 'trousers', 'shorts', 'coat', 'cap', 'boot', 'umbrella'],
];

/** Animals that clearly look to one side. */
export const SIDED = [
  'duck',
  'snail',
  'horse',
  'cow',
  'camel',
  'dinosaur',
  'squirrel',
  'rooster',
  'swan',
  'kangaroo',
  'mouse',
  'hedgehog',
] as const;

/** Animals whose shadow, too, shows at a glance which way they look, even if it is small on a phone. */
export const CLEAR_SHADOWS = ['duck', 'horse', 'camel', 'kangaroo', 'giraffe', 'parrot', 'mouse', 'dinosaur'] as const;

/** Animals that are all drawn looking to the left. */
export const SIDED_ANIMALS = [
  ...SIDED,
  'cat',
  'dog',
  'rabbit',
  'pig',
  'elephant',
  'sheep',
  'goat',
  'zebra',
  'giraffe',
  'fish',
] as const;

/** Animals and vehicles that look to one side, and that boards can name in every language. */
export const NAMED_SIDED = [
  'duck',
  'snail',
  'cow',
  'elephant',
  'rabbit',
  'cat',
  'tractor',
  'train',
] as const satisfies readonly ThingName[];
