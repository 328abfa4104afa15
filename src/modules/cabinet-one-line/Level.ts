import type { File } from '#/core/content/File';
import { EventEmitter } from '#/core/EventEmitter';
import type { Level as LevelRecord } from '#/core/store/records';

/** The states of a level. The tracks of the courses have other numbers for theirs. */
export const BOX_STATE = {
  LOCKED: -1,
  AVAILABLE: 0,
  /** The level was just passed. Its tile gets the tick when the list is loaded again. */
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
