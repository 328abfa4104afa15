/*
 * Checks by tables which problem and which card come next. The problem rows share one block with
 * the ids 5, 6 and 7 and vary what is solved and which problem is current. The card rows build a
 * track from its box states alone.
 */
import { BOX_STATE, type BoxStateProps } from '#/core/content/boxState';
import { Problem } from '#/core/content/Problem';
import { findNextCard, findNextProblem } from './nextSteps';

const block = { problems: [5, 6, 7].map(id => new Problem({ id })) };

/**
 * Progress is keyed by problem id, and `isFinal` is what makes a problem count as solved:
 * `solved(5, 7)` leaves 6 open.
 */
const solved = (...ids: number[]) =>
  Object.fromEntries(ids.map(id => [id, { problemId: id, amountOfMistakes: 0, stars: 1, isFinal: true }]));

test.each([
  ['a new block', { finished: false, problems: {} }, null, 5],
  ['a gap in a begun block', { finished: false, problems: solved(5, 7) }, 7, 6],
  ['the end of a block', { finished: false, problems: solved(5, 6, 7) }, 7, undefined],
  ['a finished block opened again', { finished: true, problems: solved(5, 6, 7) }, null, 5],
  ['a finished block in the middle', { finished: true, problems: solved(5, 6, 7) }, 5, 6],
  ['a finished block at its end', { finished: true, problems: solved(5, 6, 7) }, 7, undefined],
])('%s', (_, progress, current, next) => {
  // Without a current problem the search in a finished block gives -1, and -1 + 1 is the first
  // place, so 5 comes up.
  expect(findNextProblem(block, progress, current ? { id: current } : null)?.id).toBe(next);
});

const { COMPLETED, CHANGE_STATE, AVAILABLE, UNAVAILABLE } = BOX_STATE;
/**
 * A card in `CHANGE_STATE` stands for the one just played, which is passed over.
 */
const makeTrack = (...states: BoxStateProps[]) =>
  states.map((boxState, index) => ({ index, boxState, shouldChangeState: boxState === CHANGE_STATE }));

test.each([
  ['the open card after the one just played', makeTrack(AVAILABLE, CHANGE_STATE, AVAILABLE), 2, false, 2],
  ['else an open card before it', makeTrack(AVAILABLE, CHANGE_STATE, UNAVAILABLE), 2, false, 0],
  ['no card that is still closed', makeTrack(COMPLETED, CHANGE_STATE, UNAVAILABLE), 2, false, undefined],
  ['in one go also a closed card', makeTrack(COMPLETED, CHANGE_STATE, UNAVAILABLE), 2, true, 2],
  ['nothing after the last', makeTrack(COMPLETED, COMPLETED, CHANGE_STATE), 3, true, undefined],
])('the track leads on to %s', (_, track, blockNumber, inOneGo, index) => {
  // The block number counts from 1 and the index from 0, so after card 2 the search begins at
  // index 2.
  expect(findNextCard(track, blockNumber, inOneGo)?.index).toBe(index);
});
