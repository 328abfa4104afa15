import type { File } from '#/core/content/File';
import { EventEmitter } from '#/core/EventEmitter';
import type { Level as LevelRecord } from '#/core/store/records';

/** A level's state on its tile. The tracks of the courses count theirs otherwise. */
export const BOX_STATE = {
  LOCKED: -1,
  AVAILABLE: 0,
  /** Passed just now; the tick comes with the next list. */
  CHANGE_STATE: 1,
  COMPLETED: 111,
} as const;

/** One figure of the one-line game. */
export class Level extends EventEmitter<{ 'state:change': number }> implements LevelRecord {
  index = 0;
  boxState: number;
  nextLevel?: Level;

  constructor(
    readonly id: number,
    readonly path: File,
    readonly userStat: { completed: boolean },
  ) {
    super();
    this.boxState = userStat.completed ? BOX_STATE.COMPLETED : BOX_STATE.LOCKED;
  }

  /** The tile shows the figure itself. */
  get preview(): File {
    return this.path;
  }

  changeState(state: number): void {
    if (state === BOX_STATE.COMPLETED) this.userStat.completed = true;
    this.boxState = state;
    this.emit('state:change', state);
  }

  setIndex(index: number): void {
    this.index = index;
  }

  setNextLevel(level: Level): void {
    this.nextLevel = level;
  }
}
