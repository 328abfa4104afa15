import { User } from '#/core/account/User';
import { appStore } from '#/core/store/appStore';
import { setAppConfig } from '#/core/store/globalActions';
import { ThemeService } from './ThemeService';

const withTheme = (theme?: string) => new User({ userId: 1, experiments: { mobile: { theme } } });

function describeContours(user: User | null) {
  const contours = ThemeService.getThemeFieldByUser(user, 'art.contours');
  return [contours.length, contours[0].id, contours.at(-1)?.id];
}

const EVERY_DAY = [78, '00001', 99999];
const HALLOWEEN = [81, '00078', 99999];

test.each([
  ['halloween', HALLOWEEN],
  ['newYear', EVERY_DAY],
  ['unknown', EVERY_DAY],
  [undefined, EVERY_DAY],
])('contours of the theme %s', (theme, expected) => {
  expect(describeContours(withTheme(theme))).toEqual(expected);
});

test('the Halloween sale wins over every theme, the theme of the device over the user’s', () => {
  ThemeService.localTheme = 'newYear';
  expect(describeContours(withTheme('halloween'))).toEqual(EVERY_DAY);
  expect(ThemeService.isActiveTheme(withTheme('halloween'), 'halloween')).toBe(false);
  const halloweenSale = { inCohort: true, state: 'open', value: true } as const;
  appStore.dispatch(setAppConfig({ experiments: { halloweenSale } } as never));
  expect(describeContours(null)).toEqual(HALLOWEEN);
});
