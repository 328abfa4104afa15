import { EventEmitter } from '#/core/EventEmitter';
import { BOX_STATE, type BoxEvents, type BoxStateProps } from './boxState';
import { File, type FileInput } from './File';
import { fill } from './fill';

type SideProblemInput = Partial<Omit<SideProblem, 'preview'>> & { preview?: FileInput | null; pivot?: object };

/** One box of a side-course track. It changes in place: views read it through `useEmitterValue`. */
export class SideProblem extends EventEmitter<BoxEvents> {
  static readonly BOX_STATE = BOX_STATE;

  /** The problem's id. */
  id = 0;
  preview: File | null = null;
  complexity = 0;
  isCompleted = false;
  /** A right answer leads straight on to the next problem. */
  connected = false;
  pos = 0;
  targetLessonId = 0;
  theoryId: number | null = null;
  threadId = 0;
  boxState: BoxStateProps = BOX_STATE.UNAVAILABLE;
  /** Whether the child has solved the problem, as its answers tell (`SideCourseService`). */
  completed = false;
  skipped = false;
  hasMistakes = false;
  shouldChangeState = false;
  index = 0;
  nextSideProblem: SideProblem | null = null;
  nextConnectedSideProblem: SideProblem | null = null;

  constructor(record: SideProblemInput) {
    super();
    fill(this, record);
    fill(this, record.pivot);
    if (record.preview) this.preview = new File(record.preview);
  }

  /** Changes the state of the box. When the box has just been solved, this also opens the next one. */
  changeState(boxState: BoxStateProps): void {
    this.boxState = boxState;
    this.emit('state:change', boxState);
    const next = this.nextSideProblem;
    if (boxState === BOX_STATE.CHANGE_STATE && next?.boxState === BOX_STATE.UNAVAILABLE) {
      next.changeState(BOX_STATE.AVAILABLE);
    }
  }
}
