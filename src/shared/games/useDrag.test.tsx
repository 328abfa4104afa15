import { render } from '@testing-library/react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { type Drag, type Offset, useDrag } from './useDrag';

jest.useFakeTimers();

let x: SharedValue<number>;
const drops: Drag[] = [];

function Thing({ decide }: { decide: (drag: Drag) => Offset | undefined }) {
  const drag = useDrag({
    onDrop: place => {
      'worklet';
      drops.push(place);
      return decide(place);
    },
  });
  x = drag.x;
  return (
    <GestureDetector gesture={drag.gesture.withTestId('thing')}>
      <Animated.View style={drag.style} />
    </GestureDetector>
  );
}

const dragBy = (...ways: number[]) =>
  fireGestureHandler(getByGestureTestId('thing'), [
    { state: State.BEGAN, absoluteX: 100 },
    { state: State.ACTIVE, translationX: 0 },
    ...ways.map(translationX => ({ translationX, absoluteX: 100 + translationX })),
    { state: State.END, absoluteX: 100 + (ways.at(-1) ?? 0) },
  ]);

it.each<[string, (drag: Drag) => Offset | undefined, number]>([
  ['home when the drop means nothing', () => undefined, 0],
  ['into the place it is sent to', () => ({ x: 80, y: 0 }), 80],
  ['nowhere when it is left where it is', drag => drag, 60],
])('a dropped thing goes %s', (_, decide, end) => {
  render(<Thing decide={decide} />);
  dragBy(20, 60);
  expect(drops.pop()).toMatchObject({ x: 60, fingerX: 160 });
  jest.runAllTimers();
  expect(x.get()).toBeCloseTo(end);
  // The next drag begins where the last one ended.
  dragBy(-5);
  expect(drops.pop()?.x).toBeCloseTo(end - 5);
});

function Wrong() {
  useDrag({ onDrop: Object });
  return null;
}

it('refuses a function that is no worklet, which a phone could not run during a drag', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Wrong />)).toThrow('worklet');
});
