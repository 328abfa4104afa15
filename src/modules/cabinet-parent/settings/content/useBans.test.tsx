/*
 * Runs the hook against a server call that settles only when the test says so. This shows what is
 * sent while a request is still open, and which state a refusal restores.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ActivitiesApi } from '#/core/training/ActivitiesApi';
import * as alert from '#/platform/alert';
import { useBans } from './useBans';

const MEMORY = { id: 'game:memory', name: 'Memory' };

test('quick presses reach the server one after the other; a refused one puts the switch back', async () => {
  // Each request leaves its body here, with the functions that settle it.
  const answers: { body: object; end: () => void; fail: (error: Error) => void }[] = [];
  jest
    .spyOn(ActivitiesApi, 'setBannedActivity')
    .mockImplementation(body => new Promise((end, fail) => answers.push({ body, end, fail })));
  const showAlert = jest.spyOn(alert, 'showAlert').mockImplementation(() => {});
  const { result } = renderHook(useBans);
  const press = (isBanned: boolean) => act(() => result.current.setBanned('side-courses', MEMORY, isBanned));
  const isBanned = () => result.current.bans['side-courses'].has(MEMORY.id);

  press(true);
  press(false);
  // The second press has changed the switch but waits for the first answer.
  expect(answers).toHaveLength(1);
  expect(isBanned()).toBe(false);
  await act(async () => answers[0].end());
  expect(answers.map(({ body }) => body)).toEqual([
    { banned: [MEMORY.id], unbanned: [] },
    { banned: [], unbanned: [MEMORY.id] },
  ]);

  await act(async () => answers[1].fail(new Error('refused')));
  // The server had stored the ban before it refused to lift it, so banned is the state to return
  // to.
  expect(isBanned()).toBe(true);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
