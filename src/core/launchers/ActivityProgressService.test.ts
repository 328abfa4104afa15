import { ActivityProgressService } from './ActivityProgressService';

test('a game that is opened while the stored marks are read stays marked', async () => {
  const open = (id: string) => ActivityProgressService.markActivityAsComplete({ id }, 'game', id);
  await open('game:music');
  await Promise.all([ActivityProgressService.configure(), open('game:memory')]);
  await open('game:art');
  await ActivityProgressService.configure();
  expect(Object.keys(ActivityProgressService.progress)).toEqual(['game:music', 'game:memory', 'game:art']);
});
