import { Exercise } from './Exercise';
import { ExerciseItem } from './ExerciseItem';
import { ExercisePredict } from './ExercisePredict';
import { SideProblem } from './SideProblem';

const { AVAILABLE, CHANGE_STATE, COMPLETED, UNAVAILABLE } = ExerciseItem.BOX_STATE;

const EXERCISE = {
  complexity: 2,
  exercise: [
    {
      items: [
        { problemId: 82078, threadId: 1 },
        { theoryId: 82079, threadId: 1 },
      ],
      isCompleted: true,
    },
    { items: [{ problemId: 82099, threadId: 1 }], index: 7 },
    {},
  ],
};

test('numbers and names its boxes', () => {
  const exercise = new Exercise(EXERCISE);
  expect(exercise.id).toBe(':0-82078-82079:0-82099:0:');
  expect(exercise.exercise.map(({ index, boxState }) => [index, boxState])).toEqual([
    [0, COMPLETED],
    [7, UNAVAILABLE],
    [2, UNAVAILABLE],
  ]);
  expect(exercise.exercise[0].exerciseComplexity).toBe(2);
});

test('boxes of exercises to come are marked', () => {
  const { exercises } = new ExercisePredict({ exercises: [EXERCISE as never], isLast: true });
  expect(exercises[0].exercise.every(({ isPredict }) => isPredict)).toBe(true);
});

test('a solved box of a side course opens the next one, and both tell', () => {
  const next = new SideProblem({ id: 2 });
  const box = new SideProblem({ id: 1, boxState: AVAILABLE, nextSideProblem: next });
  const heard: [number, number][] = [];
  for (const one of [box, next]) one.subscribe('state:change', state => heard.push([one.id, state]));
  box.changeState(CHANGE_STATE);
  next.changeState(CHANGE_STATE);
  expect(heard).toEqual([
    [1, CHANGE_STATE],
    [2, AVAILABLE],
    [2, CHANGE_STATE],
  ]);
});
