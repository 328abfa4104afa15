import { cancelAnimation, makeMutable } from 'react-native-reanimated';
import { parallelSpring } from './parallelSpring';

jest.useFakeTimers();

const config = { stiffness: 100, damping: 20, mass: 1 };

it('ends once, when the last spring has come to rest, and never when one was stopped', () => {
  const [head, arm] = [makeMutable(0), makeMutable(0)];
  const springs = [
    { value: head, toValue: 5, config },
    { value: arm, toValue: -90, config: { ...config, stiffness: 10 } },
  ];
  const onEnd = jest.fn(() => expect([head.get(), arm.get()]).toEqual([5, -90]));
  parallelSpring(springs, onEnd);
  jest.runAllTimers();
  expect(onEnd).toHaveBeenCalledTimes(1);

  parallelSpring(
    [
      { value: head, toValue: 0, config },
      { value: arm, toValue: 0, config },
    ],
    onEnd,
  );
  jest.advanceTimersByTime(50);
  cancelAnimation(arm);
  jest.runAllTimers();
  expect(head.get()).toBe(0);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
