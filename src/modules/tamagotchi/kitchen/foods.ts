/*
 * Lists what can lie on a plate, each picture with its own width and height in unscaled points,
 * and picks from the list at random.
 */
import { PICTURES } from '../petPack';

const food = (picture: number, width: number, height: number) => ({ picture, width, height });
export type Food = ReturnType<typeof food>;

const FOODS: readonly Food[] = [
  food(PICTURES['food-apple'], 55, 66),
  food(PICTURES['food-eggplant'], 105, 70),
  food(PICTURES['food-banana'], 84, 66),
  food(PICTURES['food-bacon'], 100, 44),
  food(PICTURES['food-bread'], 88, 72),
  food(PICTURES['food-broccoli'], 70, 64),
  food(PICTURES['food-carrot'], 104, 60),
  food(PICTURES['food-cherry'], 57, 64),
  food(PICTURES['food-chicken'], 98, 56),
  food(PICTURES['food-grapes'], 98, 62),
  food(PICTURES['food-meat'], 78, 70),
  food(PICTURES['food-mushroom'], 64, 56),
  food(PICTURES['food-pear'], 58, 70),
  food(PICTURES['food-plum'], 58, 66),
  food(PICTURES['food-salad'], 76, 68),
  food(PICTURES['food-sausage'], 88, 52),
  food(PICTURES['food-cheese'], 70, 64),
  food(PICTURES['food-tomato'], 64, 66),
];

/**
 * The random number stays below 1, so the index stays within the list: 0.5 * 18 gives 9, the
 * grapes. The same food can come twice in a row.
 */
export const chooseFood = (): Food => FOODS[Math.floor(Math.random() * FOODS.length)];
