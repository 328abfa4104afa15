import { checkArrayNumberContains } from './checkArrayNumberContains';
import { durationSecondsConverter } from './durationSecondsConverter';
import { getColorsContrastRatio } from './getColorsContrastRatio';
import { humanizeNumber } from './humanizeNumber';
import { modifyHtmlSpaces } from './modifyHtmlSpaces';
import { pickScale } from './pickScale';
import { createTimeId, getAge } from './timeId';

it.each<[unknown, unknown]>([
  [pickScale([1, 2, 3], 1.5), 2],
  [pickScale([1, 2, 3], 4), 3],
  [pickScale([], 2), 1],
  [humanizeNumber(12345), '12\u202F345'],
  [humanizeNumber(1234567), '1\u202F234\u202F567'],
  [humanizeNumber(999), '999'],
  [modifyHtmlSpaces('<p>a</p>\n<p>b</p> <i>c&nbsp;d</i>'), '<p>a</p><p>b</p>&shy; <i>c&shy; d</i>'],
  [checkArrayNumberContains([1, 2], [2, 3, 1]), true],
  [checkArrayNumberContains([4], [1, 2]), false],
  [checkArrayNumberContains([], [1]), true],
  [durationSecondsConverter(59), '59 sec.'],
  [durationSecondsConverter(60), '1 min.'],
  [durationSecondsConverter(3599), '59 min.'],
  [durationSecondsConverter(3600), '1 hr.'],
  [durationSecondsConverter(7199), '1 hr 59 min.'],
  [getColorsContrastRatio('#fff', '#000000'), 0.05 / 1.05],
  [getColorsContrastRatio('abc', 'AABBCC'), 1],
  [getColorsContrastRatio('none', '#ffffff'), 1],
])('%j is %j', (result, expected) => {
  expect(result).toEqual(expected);
});

it('time ids sort by the time they were made', () => {
  const [older, newer] = [Date.UTC(2029, 11, 31), Date.UTC(2030, 0, 1)].map(createTimeId);
  expect(newer).toMatch(/^de488000-62b3-11f5-[89ab]/);
  expect(getAge(older) < getAge(newer)).toBe(true);
});
