import type { ExerciseRecord } from '#contract/exercise';
import { ExerciseItem } from './ExerciseItem';
import { fill } from './fill';

type ExerciseInput = Partial<Omit<ExerciseRecord, 'exercise'>> & {
  id?: string;
  isPredict?: boolean;
  exercise?: readonly ConstructorParameters<typeof ExerciseItem>[0][];
};

/** The boxes that a child of one age level and complexity solves before the next lesson begins. */
export class Exercise {
  complexity = 0;
  expireAt = '';
  isPredict = false;
  seqNumber = 0;
  solvedHere: number[] = [];
  exercise: ExerciseItem[] = [];
  /** `LogicRewardService` counts the child's presents on the device under this id, so its form must never change. */
  id?: string;

  constructor(record: ExerciseInput) {
    fill(this, record);
    if (!record.exercise?.length) return;
    const common = { isPredict: this.isPredict, exerciseComplexity: this.complexity };
    this.exercise = record.exercise.map((box, index) => new ExerciseItem({ ...common, index, ...box }));
    this.id = `:${this.exercise.map(({ id }) => `${id}:`).join('')}`;
  }
}
