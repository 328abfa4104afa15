import { EventEmitter } from '#/core/EventEmitter';
import { modifyUrl } from '#/core/http/modifyUrl';
import type { BoxRecord } from '#contract/exercise';
import { BOX_STATE, type BoxEvents, type BoxStateProps } from './boxState';
import { fill } from './fill';

/** One box of the logic track. It changes in place: views read it through `useEmitterValue`. */
export class ExerciseItem extends EventEmitter<BoxEvents> {
  static readonly BOX_STATE = BOX_STATE;

  complexity = 0;
  /** Complexity of the exercise that holds the box. The server is asked for the box's block with this one. */
  exerciseComplexity = 0;
  isCompleted = false;
  items: BoxRecord['items'] = [];
  name = '';
  preview = '';
  previewId = 0;
  threadId = 0;
  boxState: BoxStateProps = BOX_STATE.UNAVAILABLE;
  /** The box's block has just been completed and the track hasn't shown it yet. */
  shouldChangeState = false;
  /** Place in the exercise, from 0. */
  index = 0;
  id = '';
  /** The box belongs to a later exercise, so it can't be opened yet. */
  isPredict = false;
  disabled = false;
  /** When set, the box opens this block of the course. */
  blockId: number | null = null;

  constructor(record: Partial<ExerciseItem> | Partial<BoxRecord>) {
    super();
    fill(this, record);
    if (this.preview) this.preview = modifyUrl(this.preview);
    if (this.isCompleted) this.boxState = BOX_STATE.COMPLETED;
    this.generateId();
  }

  changeState(boxState: BoxStateProps): void {
    this.boxState = boxState;
    this.emit('state:change', boxState);
  }

  generateId(): void {
    this.id = ['0', ...this.items.map(({ problemId, theoryId }) => problemId ?? theoryId)].join('-');
  }
}
