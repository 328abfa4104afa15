import type { FileRecord } from '../../contract/file';
import type { GraphicContent, GraphicDecoratorName } from '../../contract/graphic';
import type { ProblemRecord, SolutionContent } from '../../contract/problem';
import { explain } from './explain';
import { findNarration } from './findNarration';
import { getTheory } from './getTheory';
import { isRightAnswer, solve } from './judge';
import { makePuzzle } from './makePuzzle';
import type { Answer } from './Puzzle';
import { PUZZLE_KINDS } from './puzzleKinds';
import { getTexts } from './questions/getTexts';
import { getTheoryId } from './questions/theoryIds';
import { findReason } from './reasons';

export interface GeneratedProblem {
  /** The problem as the app gets it, but with `isRight` in all variants, which the app gets for quizzes only. */
  problem: ProblemRecord;
  solution: SolutionContent;
  /** Shown after solving. */
  solutionComment: string;
  graphic: GraphicContent | null;
  answer: Answer;
}

/** `content` is the drawing itself, for what the child sees first. Otherwise a card would take a dozen requests. */
const picture = (id: number, part: string, content?: string): FileRecord => ({
  id: 0,
  url: `/media/puzzles/${id}-${part}.svg`,
  content,
});

/** Lines break between sums, not within one. */
const keepSumsWhole = (text: string) => text.replace(/\d[\d +−×=]*(?=,|$)/g, sum => sum.replaceAll(' ', '\u00A0'));

export function getProblem(id: number, locale = 'en'): GeneratedProblem | null {
  const made = makePuzzle(id);
  if (!made) return null;
  const { plan, puzzle } = made;
  const { answer, question } = puzzle;
  const texts = getTexts(locale);
  const isTyped = answer.form === 'number';
  const cards = answer.form === 'choice' ? answer.cards : [];
  const rightCount = cards.filter(card => card.isRight).length;
  const board = answer.form === 'board' ? answer.board : null;
  const has = (decorator: GraphicDecoratorName) =>
    board?.items.some(item => item.decorators.some(({ name }) => name === decorator)) ?? false;

  const explanation = explain(puzzle, locale);
  const theoryId = getTheoryId(question);
  const spoken = { itemId: theoryId, itemType: 'problem' };
  const solutionNarration = findReason(id, explanation, locale, spoken);

  const problem: ProblemRecord = {
    id,
    name: texts.names[PUZZLE_KINDS.find(kind => kind.id === plan.kind)!.key],
    content: `<p>${texts.questions[question].question}</p>`,
    contentImage: puzzle.scene ? picture(id, 'scene', puzzle.scene) : null,
    // Without a solved picture of its own, the explanation speaks of the scene, which has come as the content's
    // picture.
    explanationImage: puzzle.solved || board ? picture(id, 'solved') : puzzle.scene ? picture(id, 'scene') : null,
    preview: picture(id, 'preview'),
    emoji: '',
    confettiPattern: '',
    graphic: board && {
      id,
      fileKey: String(id),
      nodeId: 'board',
      texts: texts.things,
      url: `/media/puzzles/graphic/${id}.json`,
      content: board,
    },
    theory: getTheory(theoryId, locale),
    blockTheory: null,
    // A typed answer has one variant too: without any the app shows no place to type.
    variants: isTyped
      ? [{ id: 1, content: null, image: null, backgroundColor: '', isRight: true }]
      : cards.map((card, at) => ({
          id: at + 1,
          content: card.text ?? null,
          image: card.picture ? picture(id, `card${at + 1}`, card.picture) : null,
          backgroundColor: '',
          isRight: card.isRight,
        })),
    narration: findNarration(texts.questions[question].question, locale, spoken),
    ...(solutionNarration && { solutionNarration }),
    settings: {
      // Typed answers aren't sent by themselves, as nothing tells when the child has finished typing.
      autoAnswerSend: !isTyped && !has('Inputable'),
      variants: {
        anyIsRight: false,
        noBorder: false,
        isAutoValidatingString: isTyped,
        isMultiSelection: rightCount > 1,
        ...(isTyped && { autoValidatingParams: { type: 'number' as const, characterLimit: 3 } }),
      },
      graphic: { isVerifiable: board !== null },
      view: {
        // Pictures to choose from need the room below such a drawing: a text above it would leave it too little.
        preset: has('Replaceable') ? 'text-graphic-m' : 'multiline-text-graphic-l',
        variantsInContent: cards.length > 0 && !puzzle.scene,
      },
    },
    correctVariantsCount: Math.max(1, rightCount),
  };
  return {
    problem,
    solution: solve(answer),
    solutionComment: `<p>${keepSumsWhole(explanation)}</p>`,
    graphic: board,
    answer,
  };
}

export const judge = ({ answer }: GeneratedProblem, content: SolutionContent): boolean =>
  isRightAnswer(answer, content);
