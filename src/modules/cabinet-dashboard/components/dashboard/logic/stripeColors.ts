/** One for each exercise in turn, all dark enough for white words. */
export const COLORS = [
  '#7446EE',
  '#1590B5',
  '#C85A22',
  '#2E9455',
  '#12858A',
  '#9A4BE8',
  '#43982F',
  '#C65387',
  '#4F74E8',
  '#D2523F',
] as const;
