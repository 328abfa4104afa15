import type { ExercisePredictRecord } from '#contract/exercise';
import { Exercise } from './Exercise';
import { fill } from './fill';

/** A page of the exercises that will follow the current one. */
export class ExercisePredict {
  exercises: Exercise[] = [];
  isLast = false;
  lastSeqNumber = 0;
  total = 0;

  constructor(record: Partial<ExercisePredictRecord>) {
    fill(this, record);
    this.exercises = (record.exercises ?? []).map(exercise => new Exercise({ ...exercise, isPredict: true }));
  }
}
