/** Draws bodies for animals whose borrowed drawing is only a head. The lines are added later. */
import { optimize } from 'svgo';
import { shade } from '../../art/style';

/**
 * The drawing is a string of SVG elements painted in order, so what comes later covers what comes
 * before: tail, feet, trunk, belly, arms, a shadow at the neck, and the head last. Left out, arms
 * becomes a slightly changed fur colour, tail an empty string, size 0.66 and chin 29.
 */
interface Body {
  /**
   * Also the base of the shadow under the head, which is shade(fur, -0.25).
   */
  fur: string;
  belly: string;
  /**
   * Two ovals painted before the trunk, so the trunk covers part of them.
   */
  feet: string;
  /**
   * Given only where the limbs differ clearly from the fur, as for the panda.
   */
  arms?: string;
  /** Behind the body. */
  tail?: string;
  /** The size of the head on the body's neck. */
  size?: number;
  /** The lower edge of the head in its own drawing. */
  chin?: number;
}

/**
 * Both values go into the markup unescaped, so they must not contain double quotes.
 */
const shape = (fill: string, d: string): string => `<path fill="${fill}" d="${d}"/>`;
const oval = (fill: string, x: number, y: number, rx: number, ry: number): string =>
  `<ellipse fill="${fill}" cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"/>`;

/** Moves and scales a drawing by changing its coordinates, without a group around it. */
function place(art: string, size: number, x: number, y: number): string {
  // The scale applies first and then the shift, so a point (px, py) lands at (x + size * px, y +
  // size * py). With size 0.66 and chin 29, withBody passes x 5.44 and y 0.46, which brings the
  // head's point (16, 29) to (16, 19.6), the centre of the neck shadow. The plugins depend on
  // their order: shapes become paths, the group's transform moves onto them, the bare group goes,
  // and the path coordinates take up the transform.
  const { data } = optimize(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><g transform="translate(${x} ${y}) scale(${size})">${art}</g></svg>`,
    {
      plugins: [
        { name: 'convertShapeToPath', params: { convertArcs: true } },
        'moveGroupAttrsToElems',
        'collapseGroups',
        'convertPathData',
      ],
    },
  );
  // The g flag is needed to remove both the opening and the closing tag of the wrapper.
  const placed = data.replace(/^<svg[^>]*>|<\/svg>$/g, '');
  // A group or transform that is left over means the coordinates were not fully rewritten, so the
  // run stops instead of returning such a head.
  if (/<g|transform/.test(placed)) throw new Error('The head could not be placed');
  return placed;
}

/** The animal sits and looks at us, like the cub. */
const withBody =
  ({ fur, belly, feet, arms = shade(fur, -0.09), tail = '', size = 0.66, chin = 29 }: Body) =>
  (head: string): string =>
    tail +
    oval(feet, 12.2, 29.4, 3.1, 1.9) +
    oval(feet, 19.8, 29.4, 3.1, 1.9) +
    shape(
      fur,
      'M16 16C20.500 16 22 20.500 22 24.500C22 28.500 19.500 30.200 16 30.200C12.500 30.200 10 28.500 10 24.500C10 20.500 11.500 16 16 16Z',
    ) +
    oval(belly, 16, 25, 3.7, 4.2) +
    shape(arms, 'M11.500 19C8.600 21 7.600 24.500 8.800 26.200C9.800 27.200 11.300 26.400 11.800 24.500Z') +
    shape(arms, 'M20.500 19C23.400 21 24.400 24.500 23.200 26.200C22.200 27.200 20.700 26.400 20.200 24.500Z') +
    oval(shade(fur, -0.25), 16, 19.6, 4.6, 1.7) +
    place(head.replace(/^<g fill="none">|<\/g>$/g, ''), size, 16 - 16 * size, 19.6 - chin * size);

/** A unicorn from the side, as its head is drawn. The body hides where the borrowed neck and mane end. */
function unicorn(head: string): string {
  const [fur, far, hoof] = ['#efd5ff', '#d3b4ec', '#8d65c5'];
  // x is the left edge at the top, y 21. The leg narrows from 3.6 to 3 units, and the hoof widens
  // to 4. The hoof starts 0.4 above the leg's end, so no gap shows: with foot 31.6 the leg ends at
  // 29.6 and the hoof begins at 29.2.
  const leg = (color: string, x: number, foot: number) =>
    shape(color, `M${x} 21H${x + 3.6}L${x + 3.3} ${foot - 2}H${x + 0.3}Z`) +
    shape(hoof, `M${x + 0.3} ${foot - 2.4}H${x + 3.3}L${x + 3.8} ${foot}H${x - 0.2}Z`);
  // The order gives the depth: tail and far legs first, then the head, then the trunk over their
  // ends, and the near legs on top. The near hooves stand at 32.4, lower than the far ones at
  // 31.6.
  return (
    shape(
      '#ff6dc6',
      'M25 17.500C29 14.500 33 17 32.500 21.500C32.200 24 33 25.500 34.500 26.500C30 28.500 27.500 25.500 28 22Z',
    ) +
    shape(
      '#5092ff',
      'M25 17.500C28.500 15.800 30.800 18 30 21.500C29.400 24.200 30 26 31 27.200C27.500 27.200 25.800 24.500 26.500 21Z',
    ) +
    leg(far, 12.4, 31.6) +
    leg(far, 19.2, 31.6) +
    place(head.replace(/^<g fill="none">|<\/g>$/g, ''), 0.66, -0.5, -0.5) +
    shape(
      fur,
      'M6.400 19.200C6.800 17.500 9.500 16.600 12 16.600H22C26 16.600 28 18.800 28 21.800C28 24.800 26.500 26 23 26H12C8 26 6 23.500 6.400 19.200Z',
    ) +
    leg(fur, 7.6, 32.4) +
    leg(fur, 24, 32.4)
  );
}

/** Animals with a head only, by their names in the borrowed drawings. */
export const BODIES: Record<string, (head: string) => string> = {
  bear: withBody({ fur: '#a56953', belly: '#f3ad61', feet: '#8c5543' }),
  fox: withBody({
    fur: '#ff822d',
    belly: '#ffdea7',
    feet: '#6d3a2d',
    tail:
      shape(
        '#ff822d',
        'M20 29.500C24 30.500 30.500 29 30 22.500C29.800 19.500 28 17.500 26.500 17C26.500 21 25 24.500 20 25.500Z',
      ) +
      shape(
        '#ffdea7',
        'M26.500 17C28 17.500 29.800 19.500 30 22.500C28.600 21.700 27.300 21.600 26 22.200C26.500 20.600 26.600 18.800 26.500 17Z',
      ),
    chin: 28,
  }),
  lion: withBody({
    fur: '#ffb02e',
    belly: '#ffdea7',
    feet: '#e59a1c',
    tail:
      shape('#e59a1c', 'M21 27C24.500 28 27 26.500 26.800 22.500L28.400 22.300C29 27.800 25.500 30.300 20.500 29Z') +
      shape(
        '#6d4534',
        'M27.600 17.500C29.800 19.200 30.300 21.500 29.200 23.200C28.300 24.300 26.700 24.200 26 23.200C25.100 21.600 25.900 19.200 27.600 17.500Z',
      ),
    chin: 29.5,
  }),
  'tiger-face': withBody({
    fur: '#ff822d',
    belly: '#f3eef8',
    feet: '#ff6723',
    tail:
      shape(
        '#ff822d',
        'M21 27C24.500 28 26.600 26 26.300 21C26.200 19 28.900 18.700 29.200 20.800C30 27.500 26 31 20.500 29.500Z',
      ) + shape('#402a32', 'M26.300 21C26.200 19 28.900 18.700 29.200 20.800L29.300 22.200L26.400 22.500Z'),
  }),
  'monkey-face': withBody({
    fur: '#7d4533',
    belly: '#e39d89',
    feet: '#e39d89',
    tail: shape(
      '#7d4533',
      'M21 27.500C25 28.500 27.500 26.500 27 22.800C26.700 20.700 24.300 21 24.600 22.800L22.900 23.100C22.300 18.800 28.300 18.300 28.800 22.500C29.400 28 25.500 30.500 20.500 29.300Z',
    ),
    chin: 29,
  }),
  panda: withBody({ fur: '#f4f4f4', belly: '#ffffff', feet: '#433b6b', arms: '#433b6b' }),
  koala: withBody({ fur: '#9b9b9b', belly: '#d9d9d9', feet: '#636363', chin: 27 }),
  unicorn,
  frog: withBody({ fur: '#00d26a', belly: '#fcd53f', feet: '#00b35a', chin: 28.5 }),
};
