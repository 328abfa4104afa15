import { renderHook } from '@testing-library/react-native';
import { Exercise } from '#/core/content/Exercise';
import { deviceEvents } from '#/core/deviceEvents';
import { useSolvedCards } from './useSolvedCards';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));

test('a card that is solved elsewhere waits for its tick, unless the track was loaded with it', () => {
  const cards = [true, false].map((isCompleted, problemId) => ({ items: [{ problemId }], isCompleted }));
  const exercise = new Exercise({ exercise: cards } as never);
  renderHook(() => useSolvedCards(exercise, { onStart: () => {}, onEnd: () => {} }));
  for (const problemId of [0, 1]) deviceEvents.emit('card:solved-elsewhere', { problemId });
  expect(exercise.exercise.map(({ shouldChangeState }) => shouldChangeState)).toEqual([false, true]);
});
