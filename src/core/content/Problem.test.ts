import { User } from '#/core/account/User';
import { registerAppParts } from '#/core/appParts';
import { setIdentityReaders } from '#/core/identity';
import { mediaCache } from './mediaCache';
import { Narration } from './Narration';
import { Problem } from './Problem';
import { ProblemSettings } from './ProblemSettings';
import { Variant } from './Variant';

test.each([
  [undefined, '#000000'],
  ['#000000', '#FAFBFF'],
  ['#747474', '#FAFBFF'],
  ['#757575', '#000000'],
])('writes on %s in the colour that reads best', (backgroundColor, color) => {
  const settings = new ProblemSettings({ view: { backgroundColor } });
  expect(new Problem({ settings: settings as never }).textDefaultColor()).toBe(color);
});

test('cleans the text of a variant and shows its prepared picture', () => {
  mediaCache.set('https://s/cat.svg?purpose=variant', 'https://s/proxy?cat');
  const variant = new Variant({
    content: '<b>3</b>&nbsp;cats<i',
    image: { id: 1, url: 'https://s/cat.svg' },
  });
  expect(variant).toMatchObject({ content: '3cats', image: { url: 'https://s/proxy?cat' } });
});

test('builds the parts of a problem', () => {
  const problem = new Problem({ id: 4, emoji: ':12: :7:', settings: { view: { preset: 'text-graphic-s' } } as never });
  expect(problem.emojis.map(({ url }) => url)).toEqual([
    expect.stringMatching(/\/2\.0\/emoji\/svg\/12\.svg$/),
    expect.stringMatching(/\/2\.0\/emoji\/svg\/7\.svg$/),
  ]);
  expect(problem.settings.getTextProportion()).toBe(3);
  expect(problem.isMultiSelection()).toBe(false);
});

test('a hand-built scene brings its own cards for children who get it', () => {
  registerAppParts({ sceneVariants: { 72721: [{ id: 1, content: 'scene' }] } });
  const record = { id: 72721, variants: [{ id: 2, content: 'server', image: null, backgroundColor: '' }] };
  expect(new Problem(record).variants).toMatchObject([{ content: 'server' }]);

  const user = new User({ userId: 1, experiments: { mobile: { quizzesV2: true } } });
  setIdentityReaders({ getUser: () => user, getDeviceId: async () => '' });
  expect(new Problem(record).variants).toMatchObject([{ content: 'scene' }]);
});

test('names the kept copy of a narration by its version', () => {
  expect(new Narration({ id: 31, audio: ['/v/file.mp3?h=abc'] }).getLocalFileName()).toBe('31-abc.mp3');
});
