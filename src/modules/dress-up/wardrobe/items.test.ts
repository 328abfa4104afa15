/*
 * Checks the built tables of `DRESS_UP_ITEMS` from outside: that ids run without gaps, that
 * sampled measures reach the right items, and that drawings take the colour they are given. The
 * expected numbers are written out here, so a list that grows or a measure that moves must be
 * changed in this test too.
 */
import { moderateScale } from '#/shared/scaling';
import { CORE_Y, HEAD_Y } from './geometry';
import { DRESS_UP_ITEMS } from './items';

const { hat, beard, hair, scarf, shoes, pants, background } = DRESS_UP_ITEMS;

it.each([
  ['hat', 33],
  ['glasses', 12],
  ['shoes', 51],
  ['pants', 39],
  ['scarf', 5],
  ['bag', 5],
  ['beard', 9],
  ['background', 27],
] as const)('offers every %s by an id from 1 to %i, with a picture', (kind, count) => {
  // `Object.entries` gives whole-number keys in rising order, so a gap or an extra id shows up as
  // a different list.
  const items = Object.entries(DRESS_UP_ITEMS[kind]);
  expect(items.map(([id]) => Number(id))).toEqual(Array.from({ length: count }, (_, i) => i + 1));
  expect(items.filter(([, { image }]) => !image)).toEqual([]);
});

it('places things where the figure carries them', () => {
  expect(hat[20].style).toEqual({ bottom: moderateScale(122) });
  expect(hat[8].style).toEqual({ bottom: moderateScale(-24) });
  expect(Object.entries(hat).filter(([, { hideHair }]) => !hideHair)).toEqual([['33', hat[33]]]);
  expect(scarf[5].style).toEqual({ top: moderateScale(-60), width: moderateScale(116), height: moderateScale(142) });
  // Shoe 42 is measured as [96, 42] with no place: the size stays unscaled and the missing place
  // becomes 0.
  expect(shoes[42]).toMatchObject({ imageStyle: { width: 96, height: 42 }, style: { bottom: 0 } });
  expect([pants[1], pants[18], pants[31], pants[39]].map(({ imageStyle }) => imageStyle.width)).toEqual([
    70, 84, 56, 62,
  ]);
  expect([background[7].animated, background[8].animated]).toEqual([true, false]);
  expect(HEAD_Y).toBeCloseTo(moderateScale(49));
  expect(CORE_Y).toBeCloseTo(moderateScale(97));
});

it('paints all hair and every beard in the chosen colour', () => {
  const layers = [...Object.values(beard), ...Object.values(hair).flatMap(({ front, back }) => [front, back])];
  const shapes = layers.filter(layer => layer !== undefined).map(({ svg }) => svg('#123456'));
  expect(shapes.length).toBeGreaterThan(30);
  // A shape fails if it lacks the colour as a quoted value, or if a missing or miscalculated value
  // got into its markup as text.
  expect(shapes.filter(shape => !shape.includes('"#123456"') || /HAIR|undefined|NaN/.test(shape))).toEqual([]);
  // A strap round the chin, and a hole for the mouth.
  expect(beard[6].svg('#123456')).not.toContain('fill="#123456"');
  expect(beard[3].svg('#123456')).toContain('fill-rule="evenodd"');
});
