import { act, renderHook } from '@testing-library/react-native';
import { Passing } from '#/core/content/Passing';
import { Problem } from '#/core/content/Problem';
import { Thread } from '#/core/content/Thread';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { setThread } from '#/core/store/trainingActions';
import type { ProblemRecord } from '#contract/problem';
import { useVariantSelection } from './useVariantSelection';

const EVENTS = ['variants:selected', 'multi-variants:selected', 'multi-variants:deselected'] as const;
const VARIANTS = [1, 2, 3].map(id => ({
  id,
  content: String(id),
  image: null,
  backgroundColor: '',
  isRight: id === 3,
}));

function choose(isMultiSelection: boolean, presses: number[]) {
  const problem = new Problem({
    id: 7,
    variants: VARIANTS,
    settings: { variants: { isMultiSelection } } as ProblemRecord['settings'],
  });
  const told: string[] = [];
  const unsubscribe = EVENTS.map(name => deviceEvents.subscribe(name, () => told.push(name)));
  const first = new Passing(7);
  const { result, rerender } = renderHook(
    ({ passing }: { passing: Passing }) => useVariantSelection(problem, passing),
    {
      initialProps: { passing: first },
    },
  );
  const press = (id: number) => act(() => result.current.choose(problem.variants[id - 1]));
  for (const id of presses) press(id);
  for (const end of unsubscribe) end();
  return { told, sent: first.solution.content.selectedVariants, result, rerender, press };
}

it('tells with each press whether the answer invites to be sent', () => {
  expect(choose(false, [1, 2, 2])).toMatchObject({
    sent: [2],
    told: ['variants:selected', 'variants:selected', 'variants:selected'],
  });
  expect(choose(true, [1, 2, 1, 2])).toMatchObject({
    sent: [],
    told: ['multi-variants:selected', 'multi-variants:deselected', 'multi-variants:deselected'],
  });
});

it('shows the right card beside the wrong one in a quiz, and takes no further choice', () => {
  appStore.dispatch(setThread(new Thread({ isQuiz: true })));
  const { result, rerender, press } = choose(false, [1]);
  const judged = new Passing(7, { id: 55, isCorrect: false });
  rerender({ passing: judged });
  expect(result.current.selectedIds).toEqual([1, 3]);
  press(2);
  expect(result.current.selectedIds).toEqual([1, 3]);

  rerender({ passing: new Passing(7) });
  expect(result.current.selectedIds).toEqual([]);
});
