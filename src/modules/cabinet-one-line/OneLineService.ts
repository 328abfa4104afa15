import { File } from '#/core/content/File';
import { getUnsavedPassed, ONE_LINE_PASSING_STORAGE_KEY, readPassed } from '#/core/launchers/oneLinePassed';
import { drawFigure } from './drawFigure';
import FIGURES from './figures.json';
import { BOX_STATE, Level } from './Level';

/** The levels of the one-line game, and which of them the child has passed. */
export const OneLineService = new (class OneLineService {
  /** New levels each time, in the order of play: the first that isn't passed is open, those behind it are locked. */
  async list(): Promise<Level[]> {
    const passed = await readPassed();
    const levels = Object.entries(FIGURES)
      .map(([id, lines]) => {
        // Each figure needs an address of its own, as files keep their texts by address.
        const figure = new File({ url: `one-line/${id}.svg`, content: drawFigure(lines) });
        return new Level(Number(id), figure, { completed: passed[id] === true });
      })
      .sort((a, b) => a.id - b.id);
    const next = levels.find(({ userStat }) => !userStat.completed);
    if (next) next.boxState = BOX_STATE.AVAILABLE;
    for (const [i, level] of levels.slice(0, -1).entries()) level.setNextLevel(levels[i + 1]);
    return levels;
  }

  async hasPassing(id: number): Promise<boolean> {
    return (await readPassed())[id] === true;
  }

  /** When all levels are passed, the child starts over. */
  async storeLocalPassing(id: number): Promise<void> {
    const passed = await readPassed();
    if (passed[id]) return;
    passed[id] = true;
    const unsaved = getUnsavedPassed();
    unsaved.set(String(id), true);
    if (Object.keys(FIGURES).every(level => passed[level])) await this.resetProgress();
    else await unsaved.save(ONE_LINE_PASSING_STORAGE_KEY, unsaved.applyToRecord);
  }

  async resetProgress(): Promise<void> {
    await getUnsavedPassed().save(ONE_LINE_PASSING_STORAGE_KEY, () => ({}));
  }
})();
