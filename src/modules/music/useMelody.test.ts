/*
 * Walks `useMelody` through a song on jest's fake clock, so pauses pass exactly when the test
 * moves the time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useMelody } from './useMelody';

jest.useFakeTimers();

it('lights key after key, in the time of the song', () => {
  const { result, rerender } = renderHook(({ song }: { song?: string }) => useMelody(song), {
    initialProps: { song: 'twinkleStar' },
  });
  const press = (key: Parameters<typeof result.current.follow>[0], wait = 0) => {
    act(() => result.current.follow(key));
    act(() => jest.advanceTimersByTime(wait));
    return result.current.next.get();
  };

  expect(result.current.next.get()).toBe('C');
  expect(press('D')).toBe('C');
  const lit = (['C', 'C', 'G', 'G', 'A', 'A'] as const).map(key => press(key));
  expect(lit).toEqual(['C', 'G', 'G', 'A', 'A', 'G']);
  expect(press('G', 590)).toBeNull();
  // Too early: it only sounds.
  expect(press('F')).toBeNull();
  act(() => jest.advanceTimersByTime(10));
  expect(result.current.next.get()).toBe('F');

  // Another song begins at once, also while the old one waits.
  press('F');
  // The clock stands still after this press, so a timeout is pending when the song changes. Left
  // uncleared, it would light the old song's second note, 'C', instead of 'E'.
  act(() => result.current.follow('F'));
  rerender({ song: 'littleLamb' });
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current.next.get()).toBe('E');

  // Every object inherits `constructor`, so this name has to count as no song.
  rerender({ song: 'constructor' });
  expect(press('E', 2000)).toBeNull();
});
