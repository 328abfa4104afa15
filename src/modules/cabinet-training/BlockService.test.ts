/*
 * Opens a card of two puzzles with a `fetch` that never settles, so that a puzzle without its own
 * picture can only get ready by giving up the wait.
 */
import { appStore } from '#/core/store/appStore';
import { ExerciseService } from '#/core/training/ExerciseService';
import { BlockService } from './BlockService';

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the first puzzle of a card opens before the others are ready, and they come in the end', async () => {
  jest.useFakeTimers();
  // No picture can be fetched. Only the first puzzle contains its own.
  globalThis.fetch = jest.fn(() => new Promise<never>(() => {}));
  const cardOf = (id: number, content?: string) => ({
    id,
    variants: [{ id: 1, image: { id: 0, url: `https://cdn.test/${id}.svg`, content } }],
  });
  jest.spyOn(ExerciseService, 'buy').mockResolvedValue({
    problems: [cardOf(1, '<svg/>'), cardOf(2)],
    progress: { finished: false, amountOfMistakes: 0, problems: {} },
    preloadHints: [{ id: 0, type: 'image', link: 'https://cdn.test/2.svg' }],
  } as never);

  // The fake clock hasn't moved yet, so this would hang if opening the card depended on a timeout.
  await BlockService.loadExerciseData(1, 1);
  expect(await BlockService.getRecommendedBlockProblem()).toMatchObject({ id: 1, isLoaded: true });

  const second = appStore.getState().training.block?.problemPromises[2];
  // Has to outlast all the waits that hold up the second puzzle, one after the other.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await second).toMatchObject({ id: 2, isLoaded: true });
});
