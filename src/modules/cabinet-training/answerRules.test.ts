import { User } from '#/core/account/User';
import { Passing } from '#/core/content/Passing';
import { Problem, type ProblemInput } from '#/core/content/Problem';
import { checkAnswer, getAutoAdvanceDelay } from './answerRules';

const DRAWING = { id: 1, fileKey: '', nodeId: '', texts: {}, url: '' };
const CARDS = [{ id: 1 }, { id: 2 }, { id: 3 }] as ProblemInput['variants'];

function makeProblem(variants: object, fields: ProblemInput = {}): Problem {
  return new Problem({ id: 7, settings: { variants } as ProblemInput['settings'], ...fields });
}

function makePassing(content: object, marks: Partial<Passing> = {}): Passing {
  const passing = Object.assign(new Passing(7), marks);
  Object.assign(passing.solution.content, content);
  return passing;
}

/** A drawing that has loaded. */
function withDrawing(isVerifiable?: boolean): Problem {
  const problem = makeProblem({}, { graphic: DRAWING });
  problem.settings.graphic = { isVerifiable };
  problem.graphic!.content = { width: 1, height: 1, pictures: [], items: [] };
  return problem;
}

const many = makeProblem({ isMultiSelection: true }, { variants: CARDS, correctVariantsCount: 2 });
const typed = makeProblem({ isAutoValidatingString: true }, { variants: CARDS });

test.each<[string, Problem | null, Passing, string | undefined]>([
  ['no problem', null, makePassing({}), 'NotValidAnswerError'],
  ['no card chosen', makeProblem({}, { variants: CARDS }), makePassing({}), 'NotValidAnswerError'],
  ['a card chosen', makeProblem({}, { variants: CARDS }), makePassing({ selectedVariants: [2] }), undefined],
  ['one card of two', many, makePassing({ selectedVariants: [1] }), 'NotAllVariantsSelectedError'],
  ['three cards of two', many, makePassing({ selectedVariants: [1, 2, 3] }), 'NotAllVariantsSelectedError'],
  ['both cards', many, makePassing({ selectedVariants: [1, 3] }), undefined],
  ['nothing typed', typed, makePassing({}), 'NotValidAnswerError'],
  ['something typed', typed, makePassing({ autoValidateString: '12' }), undefined],
  ['an untouched drawing', withDrawing(true), makePassing({}), 'NotValidAnswerError'],
  ['a half filled drawing', withDrawing(true), makePassing({}, { isDirty: true }), 'GraphicNotFilledError'],
  ['a filled drawing', withDrawing(true), makePassing({}, { isDirty: true, isFilled: true }), undefined],
  ['a drawing that may be left alone', withDrawing(false), makePassing({}), undefined],
  ['a drawing of which nothing is said', withDrawing(), makePassing({}), 'GraphicNotFilledError'],
])('an answer with %s', (_, problem, passing, refusal) => {
  let thrown: unknown;
  try {
    checkAnswer(problem, passing);
  } catch (error) {
    thrown = error;
  }
  expect((thrown as Error | undefined)?.name).toBe(refusal);
});

test('a solved problem goes on by itself, later when there is something to look at', () => {
  const problem = new Problem({ id: 7, settings: { autoAnswerSend: true } as ProblemInput['settings'] });
  const judged = new Passing(7, { isCorrect: true });
  const explained = new Passing(7, { problem: { explanationImage: { id: 1, url: '/a.png' }, solutionComment: '' } });
  const child = new User({});
  const quick = new User({ experiments: { mobile: { withAutoAnswer: true } } });
  const careful = new User({ webAutoAnswerEnabled: false });

  expect(getAutoAdvanceDelay(child, problem, judged)).toBe(5000);
  expect(getAutoAdvanceDelay(quick, problem, judged)).toBe(3000);
  expect(getAutoAdvanceDelay(quick, problem, explained)).toBe(4000);
  expect(getAutoAdvanceDelay(careful, problem, judged)).toBeUndefined();
  expect(getAutoAdvanceDelay(child, new Problem({ id: 7 }), judged)).toBeUndefined();
});
