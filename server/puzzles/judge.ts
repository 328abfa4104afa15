import type { GraphicState } from '../../contract/graphic';
import type { SolutionContent } from '../../contract/problem';
import type { Answer, BoardSolution } from './Puzzle';

const toText = (values: (string | undefined)[]) => values.map(String).sort().join();

function isBoardSolved(
  { zones = {}, pieces = {}, spots = {}, digits = {} }: BoardSolution,
  state: GraphicState,
): boolean {
  const lying = Object.keys(zones).flatMap(zone => {
    const node = state[zone];
    return node && 'droppable' in node ? node.droppable.items : [];
  });
  // A piece can't lie in two zones at once: the app never sends such an answer.
  if (new Set(lying).size < lying.length) return false;
  return (
    Object.entries(zones).every(([id, wanted]) => {
      const node = state[id];
      const items = node && 'droppable' in node ? node.droppable.items : [];
      return toText(items.map(item => pieces[item])) === toText(wanted);
    }) &&
    Object.entries(spots).every(([id, wanted]) => {
      const node = state[id];
      return node && 'replaceable' in node && node.replaceable.index === wanted;
    }) &&
    Object.entries(digits).every(([id, wanted]) => {
      const node = state[id];
      return node && 'inputable' in node && isSameNumber(node.inputable.text, wanted);
    })
  );
}

const isSameNumber = (typed: string, wanted: string) => /^\d+$/.test(typed.trim()) && Number(typed) === Number(wanted);

export function isRightAnswer(answer: Answer, content: SolutionContent): boolean {
  if (answer.form === 'number') return isSameNumber(content.autoValidateString, String(answer.value));
  if (answer.form === 'board') return isBoardSolved(answer.solution, content.graphicState);
  const wanted = answer.cards.flatMap((card, at) => (card.isRight ? [String(at + 1)] : []));
  return toText(content.selectedVariants.map(String)) === toText(wanted);
}

/** The right answer in the form in which a child would give it. */
export function solve(answer: Answer): SolutionContent {
  const content: SolutionContent = { selectedVariants: [], graphicState: {}, autoValidateString: '' };
  if (answer.form === 'number') return { ...content, autoValidateString: String(answer.value) };
  if (answer.form === 'choice') {
    return { ...content, selectedVariants: answer.cards.flatMap((card, at) => (card.isRight ? [at + 1] : [])) };
  }
  const { zones = {}, pieces = {}, spots = {}, digits = {} } = answer.solution;
  const state: GraphicState = {};
  const free = Object.entries(pieces);
  for (const [zone, wanted] of Object.entries(zones)) {
    const items = wanted.map(value => {
      const [[id]] = free.splice(
        free.findIndex(piece => piece[1] === value),
        1,
      );
      state[id] = { draggable: { target: zone } };
      return id;
    });
    state[zone] = { droppable: { items } };
  }
  for (const [id, index] of Object.entries(spots)) state[id] = { replaceable: { index } };
  for (const [id, text] of Object.entries(digits)) state[id] = { inputable: { text } };
  return { ...content, graphicState: state };
}
