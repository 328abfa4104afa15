import type { GraphicState } from '../../contract/graphic';
import { LOCALES } from '../../contract/locales';
import type { SolutionContent } from '../../contract/problem';
import { COMPLEXITY_IDS, TARGET_LESSON_IDS } from '../../contract/targetLessons';
import { drawPicture, type GeneratedProblem, getProblem, judge, makeProblemId, PUZZLE_KINDS } from '.';
import type { Figure } from './draw';
import { isRightAnswer } from './judge';
import { climbWall } from './kinds/completeWall';
import { findLoners } from './kinds/oddOneOut';
import { isClear } from './kinds/sortByFeature';
import { solveGrid } from './kinds/sudoku';
import { makePuzzle } from './makePuzzle';
import type { Answer } from './Puzzle';
import { QUESTION_KEYS } from './questions/theoryIds';
import { CARDS, findPeak, LESSONS, seedAt } from './way';

const give = (content: Partial<SolutionContent>): SolutionContent => ({
  selectedVariants: [],
  graphicState: {},
  autoValidateString: '',
  ...content,
});

/** Wrong answers that are nearly right: one card more or less, one piece, picture or digit changed. */
function makeWrongAnswers({ solution, problem, answer }: GeneratedProblem): SolutionContent[] {
  const { selectedVariants, graphicState, autoValidateString } = solution;
  if (answer.form === 'number') return [give({ autoValidateString: `${autoValidateString}0` }), give({})];
  if (answer.form === 'choice') {
    const wrong = problem.variants.filter(({ isRight }) => !isRight).map(({ id }) => id);
    return [
      ...wrong.map(id => give({ selectedVariants: [...selectedVariants.slice(1), id] })),
      give({ selectedVariants: [...selectedVariants, wrong[0]] }),
    ];
  }
  return Object.entries(graphicState).flatMap(([id, node]): SolutionContent[] => {
    const change = (changed: GraphicState[string]) => [give({ graphicState: { ...graphicState, [id]: changed } })];
    if ('droppable' in node) return change({ droppable: { items: node.droppable.items.slice(1) } });
    if ('replaceable' in node) return change({ replaceable: { index: (node.replaceable.index + 1) % 3 } });
    if ('inputable' in node) return change({ inputable: { text: `1${node.inputable.text}` } });
    return [];
  });
}

function checkCards({ problem }: GeneratedProblem): void {
  const faces = problem.variants.map(({ id, content }) => content ?? drawPicture(`${problem.id}-card${id}`));
  problem.variants.forEach(({ isRight }, at) => {
    if (isRight) expect(faces.filter(face => face === faces[at])).toHaveLength(1);
  });
  expect(problem.variants.filter(({ isRight }) => isRight)).toHaveLength(problem.correctVariantsCount);
}

function checkBoard({ graphic, solution, problem, answer }: GeneratedProblem): void {
  const { items, pictures, width, height } = graphic!;
  const heard = [...items.map(({ label = '' }) => label), ...pictures.map(({ name }) => name)].join('; ');
  const words = new Set(heard.split(/[,;] /).filter(Boolean));
  expect([...words].filter(word => !problem.graphic!.texts[word])).toEqual([]);
  if (answer.form === 'board' && problem.theory!.technicalName.startsWith('sort')) {
    // Pieces with the same name belong together, so that children who only hear the names can sort them, too.
    const places = Object.entries(answer.solution.pieces!).map(([id, zone]) => {
      const piece = items.find(item => item.id === id)!;
      return [pictures[piece.picture!].name, zone];
    });
    expect(new Set(places.map(String)).size).toBe(new Map(places as [string, string][]).size);
  }
  expect(new Set(items.map(({ id }) => id)).size).toBe(items.length);
  expect(Object.keys(solution.graphicState).length).toBeGreaterThan(0);
  for (const item of items) {
    // Ids are keys on the wire, whose case is changed on the way.
    expect(item.id).toMatch(/^[a-z0-9]+$/);
    expect(item.x >= 0 && item.y >= 0 && item.x + item.width <= width && item.y + item.height <= height).toBe(true);
    if (item.picture !== undefined) expect(pictures[item.picture].svg).toMatch(/^<svg /);
  }
}

/** Every other lesson of the way, and some of the harder puzzles. */
const SEEDS = Array.from({ length: LESSONS / 2 }, (_, at) => seedAt(2 * at + 1, at % CARDS, 0)).concat(
  [1, 7, 12, 17, 24].map(findPeak),
);

test('thousands of puzzles have exactly the answers they say', () => {
  const asked = new Set<string>();
  // Languages take turns.
  let turn = 0;
  for (const { id: kind } of PUZZLE_KINDS) {
    for (const targetLesson of TARGET_LESSON_IDS) {
      for (const complexity of COMPLEXITY_IDS) {
        for (const seed of SEEDS) {
          const id = makeProblemId({ kind, targetLesson, complexity, seed });
          const made = getProblem(id, LOCALES[turn++ % LOCALES.length])!;
          const wrong = makeWrongAnswers(made);
          if (!judge(made, made.solution) || !wrong.length || wrong.some(content => judge(made, content))) {
            throw new Error(`Problem ${id} is judged wrongly`);
          }
          if (!/^<p>[^{}]+<\/p>$/.test(made.solutionComment)) throw new Error(`Problem ${id} isn’t explained`);
          const sums = made.solutionComment.match(/[^\s:,][^:,]*\s=\s\d+/g) ?? [];
          if (new Set(sums).size < sums.length) throw new Error(`Problem ${id} tells a sum twice`);
          if (!made.problem.solutionNarration) throw new Error(`“${made.solutionComment}” isn’t spoken`);
          if (made.answer.form === 'choice') checkCards(made);
          if (made.answer.form === 'board') checkBoard(made);
          asked.add(made.problem.theory!.technicalName);
        }
      }
    }
  }
  expect([...asked].sort()).toEqual([...QUESTION_KEYS].sort());
});

test('no card of the youngest asks for the same sum twice', () => {
  const sums = PUZZLE_KINDS.find(({ key }) => key === 'sums')!.id;
  for (let lesson = 1; lesson <= LESSONS; lesson++) {
    for (let card = 0; card < CARDS; card++) {
      const asked = [0, 1].map(place => {
        const id = makeProblemId({ kind: sums, targetLesson: 4, complexity: 1, seed: seedAt(lesson, card, place) });
        const { question, values = {} } = makePuzzle(id)!.puzzle;
        return [question, ...Object.values(values).sort()].join(' ');
      });
      expect(asked[0]).not.toBe(asked[1]);
    }
  }
});

test('a riddle tells and shows only numbers that can be known', () => {
  // Two pictures make 8 together, and with a third one 9. Only the third is known; it stands in two lines.
  const { values, solved } = makePuzzle(14251253)!.puzzle;
  expect(values).toEqual({ answer: 1, steps: '9 − 8 = 1' });
  expect(solved!.match(/<circle [^>]*r="18"/g)).toHaveLength(2);
});

test('a number that stands for no puzzle gives none', () => {
  const id = makeProblemId({ kind: 1, targetLesson: 1, complexity: 2, seed: 5 });
  expect(getProblem(id)).not.toBeNull();
  expect([0, 1, -5, 80322, 1.5, Number.NaN, id + 5].map(other => getProblem(other))).toEqual(Array(7).fill(null));
});

/** Figures such as "red star circle": a red star with a circle inside. */
const readFigures = (...words: string[]) =>
  words.map(text => {
    const [color, shape, inner] = text.split(' ');
    return { color, shape, inner } as Figure;
  });

test('a second figure that could be called odd is found out', () => {
  const figures: Figure[] = ['red', 'red', 'blue', 'blue', 'blue'].map(color => ({ shape: 'star', color }) as Figure);
  const heart: Figure = { shape: 'heart', color: 'blue' };
  expect(findLoners([...figures, heart])).toEqual(new Set([heart]));
  expect(findLoners([...figures.slice(1), heart])).toEqual(new Set([heart, figures[1]]));

  // One breaks "red circles, yellow triangles", another "four dots on red, two on yellow".
  const linked = [
    { shape: 'circle', color: 'red', dots: 4 },
    { shape: 'circle', color: 'red', dots: 4 },
    { shape: 'circle', color: 'red', dots: 2 },
    { shape: 'circle', color: 'yellow', dots: 2 },
    { shape: 'triangle', color: 'yellow', dots: 2 },
    { shape: 'triangle', color: 'yellow', dots: 2 },
  ] as Figure[];
  expect(findLoners(linked)).toEqual(new Set([linked[2], linked[3]]));

  // The first has the same shape inside, the second is the only one without a triangle, big or small.
  const [same, other, ...rest] = readFigures(
    'red triangle triangle',
    'red square circle',
    'blue triangle square',
    'blue triangle circle',
    'yellow square triangle',
    'yellow triangle square',
  );
  expect(findLoners([same, other, ...rest])).toEqual(new Set([same, other]));
});

test('pieces that could be sorted in a second way are found out', () => {
  const star = (color: Figure['color'], dots: number): Figure => ({ shape: 'star', color, dots });
  const examples = [
    [star('red', 1), star('red', 3)],
    [star('blue', 2), star('blue', 3)],
  ];
  expect(isClear(examples, [[star('red', 3)], [star('blue', 1)]])).toBe(true);
  // By dots, a child would sort these pieces the other way round: examples with one dot are on the left only, those
  // with two on the right only.
  expect(isClear(examples, [[star('red', 2)], [star('blue', 1)]])).toBe(false);

  const insides = [
    readFigures('red square square', 'red triangle triangle', 'blue square square'),
    readFigures('green circle triangle', 'red square circle', 'blue circle square'),
  ];
  const same = readFigures('blue triangle triangle');
  expect(isClear(insides, [same, readFigures('blue square circle', 'red circle square')])).toBe(true);
  // There is a circle on all examples on the right and on none on the left, but none on this piece.
  expect(isClear(insides, [same, readFigures('blue square circle', 'red triangle square')])).toBe(false);
});

test('a grid with two ways to fill it is found out', () => {
  expect(solveGrid([0, 1, 2, -1, -1, 0, -1, -1, 1], 3)).toEqual([[0, 1, 2, 1, 2, 0, 2, 0, 1]]);
  expect(solveGrid([0, 1, 2, -1, -1, -1, -1, -1, -1], 3)).toHaveLength(2);
});

// Stones of three rows: 0 on top, 1 and 2 under it, 3 to 5 below. Each round needs what the round before it found.
test.each([
  ['upwards', [0, 1, 2], [[1, 2], [0]]],
  ['down one side', [1, 4, 5], [[1], [4], [5]]],
  ['nowhere, though only one set of numbers fits', [1, 2, 4], null],
])('a wall is solved stone by stone %s', (_, open, rounds) => {
  expect(climbWall(open, 3)).toEqual(rounds);
});

describe('judging', () => {
  const cards = [true, false, true].map(isRight => ({ text: '', isRight }));
  const twins = { zones: { a: ['cat', 'cat'], b: ['dog'] }, pieces: { p: 'cat', q: 'cat', r: 'dog', s: 'cat' } };
  const board = { form: 'board' as const, board: { width: 1, height: 1, pictures: [], items: [] } };
  const lie = (a: string[], b: string[]) =>
    give({ graphicState: { a: { droppable: { items: a } }, b: { droppable: { items: b } } } });

  test.each<[string, Answer, SolutionContent, boolean]>([
    ['several cards in any order', { form: 'choice', cards }, give({ selectedVariants: [3, 1] }), true],
    ['one card of two', { form: 'choice', cards }, give({ selectedVariants: [1] }), false],
    ['the same card twice', { form: 'choice', cards }, give({ selectedVariants: [1, 1] }), false],
    ['a number with a nought in front', { form: 'number', value: 7 }, give({ autoValidateString: '07' }), true],
    ['no number', { form: 'number', value: 0 }, give({}), false],
    ['pieces that are as good as each other', { ...board, solution: twins }, lie(['s', 'p'], ['r']), true],
    ['one piece in two places', { ...board, solution: twins }, lie(['p', 'p'], ['r']), false],
    ['an unknown piece', { ...board, solution: twins }, lie(['p', 'x'], ['r']), false],
    ['an untouched board', { ...board, solution: twins }, give({}), false],
  ])('%s', (_, answer, content, isRight) => {
    expect(isRightAnswer(answer, content)).toBe(isRight);
  });
});
