/*
 * Checks that the catalogue hands out independent records and that their names are translated
 * late.
 */
import { i18n, loadLanguage } from '#/core/language/i18n';
import { GAMES_CONFIG } from './gamesConfig';

test('builds a record of its own at every call', () => {
  const music = GAMES_CONFIG['game:music']();
  expect(music).toMatchObject({
    screen: 'Music',
    screenParams: { mode: 'free', instrument: 'piano', game_name: 'game:music', topicId: 33 },
  });
  // If records were shared, this 0 would show up in the next call.
  music.topicId = 0;
  expect(GAMES_CONFIG['game:music']().topicId).toBe(33);
});

test('a game of the web site has a name and a picture only', () => {
  expect(Object.keys(GAMES_CONFIG['game:schulte']())).toEqual(['view', 'name']);
});

test('names follow the language', async () => {
  // Taken once, before the language changes: the same function has to give both texts.
  const { name } = GAMES_CONFIG['game:art']();
  expect(name()).toBe('Coloring');
  await loadLanguage('de');
  await i18n.changeLanguage('de');
  expect(name()).toBe(i18n.t('course:dashboardV3.art'));
  expect(name()).not.toBe('Coloring');
});
