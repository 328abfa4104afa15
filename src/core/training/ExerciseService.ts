import { BOX_STATE } from '#/core/content/boxState';
import { Exercise } from '#/core/content/Exercise';
import { ExerciseItem } from '#/core/content/ExerciseItem';
import { ExercisePredict } from '#/core/content/ExercisePredict';
import { appStore } from '#/core/store/appStore';
import type { OpenedBoxRecord } from '#contract/exercise';
import { ExerciseApi } from './ExerciseApi';

const findChanging = ({ exercise }: Exercise) => exercise.find(box => box.boxState === BOX_STATE.CHANGE_STATE);

export const ExerciseService = new (class ExerciseService {
  async loadExercise(tl: number, complexity: number, params: object = {}): Promise<Exercise> {
    return new Exercise(await ExerciseApi.show(tl, complexity, params));
  }

  async loadExercisePredict(tl: number, complexity: number, params: object = {}): Promise<ExercisePredict> {
    return new ExercisePredict(await ExerciseApi.coursePredict(tl, complexity, params));
  }

  /** Opens the block of a box; its number is the box's index plus 1. */
  buy(tl: number, complexity: number, blockNumber: number, params: object = {}): Promise<OpenedBoxRecord> {
    return ExerciseApi.buy(tl, complexity, blockNumber, params);
  }

  forceComplete(tl: number, complexity: number, blockNumber: number): Promise<unknown> {
    return ExerciseApi.forceComplete(tl, complexity, blockNumber);
  }

  /** A copy of the exercise in which the active box (`activeExerciseItem`) has just been solved. */
  generateNewExercise(exercise: Exercise): Exercise {
    this.resetExercise(exercise);
    const { activeExerciseItem } = appStore.getState().course;
    const boxes = exercise.exercise.map(box =>
      box.index === activeExerciseItem?.index
        ? new ExerciseItem({ ...activeExerciseItem, boxState: BOX_STATE.CHANGE_STATE })
        : box,
    );
    return new Exercise({ ...exercise, exercise: boxes });
  }

  /** Marks the box that was shown as just solved (`CHANGE_STATE`) as completed. */
  resetExercise(exercise: Exercise): void {
    const changing = findChanging(exercise);
    if (changing) changing.boxState = BOX_STATE.COMPLETED;
  }

  /** For an exercise that was loaded again: shows the same box as just solved (`CHANGE_STATE`) as `previous` does. */
  processExistedExercise(exercise: Exercise, previous: Exercise): void {
    const changing = findChanging(previous);
    const same = exercise.exercise.find(
      ({ index, threadId }) => index === changing?.index && threadId === changing.threadId,
    );
    if (same) same.boxState = BOX_STATE.CHANGE_STATE;
  }
})();
