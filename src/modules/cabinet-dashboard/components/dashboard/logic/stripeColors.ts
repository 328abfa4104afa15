/** The exercises have these colours in turn. All are dark enough for white text. */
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
