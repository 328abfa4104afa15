import { act, renderHook } from '@testing-library/react-native';
import { BOX_STATE } from './content/boxState';
import { SideProblem } from './content/SideProblem';
import { useEmitterValue } from './useEmitterValue';

test('draws the latest state of a record that changes in place, also when it is given another record', () => {
  const first = new SideProblem({ id: 1 });
  const second = new SideProblem({ id: 2, boxState: BOX_STATE.COMPLETED });
  const { result, rerender } = renderHook(
    ({ box }: { box: SideProblem }) => useEmitterValue(box, 'state:change', ({ boxState }) => boxState),
    { initialProps: { box: first } },
  );
  act(() => first.changeState(BOX_STATE.AVAILABLE));
  expect(result.current).toBe(BOX_STATE.AVAILABLE);
  rerender({ box: second });
  act(() => second.changeState(BOX_STATE.CHANGE_STATE));
  expect(result.current).toBe(BOX_STATE.CHANGE_STATE);
});
