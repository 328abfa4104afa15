import { COMPLEXITY_IDS, TARGET_LESSON_IDS } from '../../contract/targetLessons';
import { makeProblemId, PUZZLE_KINDS } from '.';
import { makePuzzle } from './makePuzzle';
import type { PuzzleName } from './questions/en';
import { CARDS, LESSONS, seedAt } from './way';

/** What a child sees: whole pictures of the cards, and the scene in which they may come again. */
interface Sight {
  cards: string[];
  scene: string;
}

const getParts = (picture: string) => new Set(picture.match(/<(path|rect|circle|ellipse)[^>]*|fill="[^"]*"/g));

/** How many traits each card shares with the others. Parts that always come together make one trait. */
function countLikeness({ cards }: Sight): number[] {
  const parts = cards.map(getParts);
  const traits = new Set(
    [...new Set(parts.flatMap(own => [...own]))].map(part => parts.map(own => +own.has(part)).join('')),
  );
  return cards.map((_, at) =>
    [...traits].reduce((sum, trait) => sum + [...trait].filter(value => value === trait[at]).length, 0),
  );
}

const countIn = (scene: string, card: string) => scene.split(card).length - 1;

/** Ways to choose without thinking: the card with the highest mark is taken, one of them when several have it. */
const HABITS = {
  'most like the others': countLikeness,
  'least like the others': sight => countLikeness(sight).map(likeness => -likeness),
  'most often in the scene': ({ cards, scene }) => cards.map(card => countIn(scene, card)),
  'least often in the scene': ({ cards, scene }) => cards.map(card => -countIn(scene, card)),
  'first in the scene': ({ cards, scene }) => cards.map(card => (scene.includes(card) ? -scene.indexOf(card) : -1e9)),
  'last in the scene': ({ cards, scene }) => cards.map(card => scene.lastIndexOf(card)),
  // Sticks are drawn twice: a line and its edge.
  'three dots or sticks': ({ cards }) =>
    cards.map(card => Number(countIn(card, ' r="8"') === 3 || countIn(card, 'M') === 6)),
} as const satisfies Record<string, (sight: Sight) => number[]>;
type Habit = keyof typeof HABITS;

/** How much more often than by chance a habit may be right. */
const MARGIN = 0.15;

/** Kinds with cards to choose from, and the habits that are no habits there but what the question asks for. */
const ASKED: [PuzzleName, Habit[]][] = [
  ['continueRow', []],
  ['oddOneOut', ['least like the others']],
  ['whatIsMissing', ['least often in the scene']],
  ['mirror', []],
  ['countAndCompare', []],
  ['findShadow', []],
  ['gridPattern', []],
  ['balance', []],
];

/** The drawing without its own frame, as it would stand in a scene. */
const getBody = (picture: string) =>
  picture.replace(/^<svg[^>]*>(<g transform="translate\(0 0\) scale\(1\)">)?/, '').replace(/(<\/g>)?<\/svg>$/, '');

test.each(ASKED)('%s: no habit finds the right card', (name, asked) => {
  const kind = PUZZLE_KINDS.find(({ key }) => key === name)!.id;
  const tooGood: string[] = [];
  for (const targetLesson of TARGET_LESSON_IDS) {
    for (const complexity of COMPLEXITY_IDS) {
      const gains = new Map<Habit, number>();
      let count = 0;
      for (let lesson = 1; lesson <= LESSONS; lesson++) {
        for (let card = 0; card < CARDS; card += 2) {
          const id = makeProblemId({ kind, targetLesson, complexity, seed: seedAt(lesson, card, lesson % 2) });
          const { answer, scene = '' } = makePuzzle(id)!.puzzle;
          if (answer.form !== 'choice' || !answer.cards[0].picture) continue;
          const right = answer.cards.map(({ isRight }) => isRight);
          const chance = right.filter(Boolean).length / right.length;
          const sight = { cards: answer.cards.map(({ picture }) => getBody(picture!)), scene };
          count++;
          for (const habit of Object.keys(HABITS) as Habit[]) {
            const marks = HABITS[habit](sight);
            const best = right.filter((_, at) => marks[at] === Math.max(...marks));
            gains.set(habit, (gains.get(habit) ?? 0) + best.filter(Boolean).length / best.length - chance);
          }
        }
      }
      // With so few puzzles the result would be chance.
      if (count < 20) continue;
      for (const [habit, gain] of gains) {
        if (gain / count > MARGIN && !asked.includes(habit))
          tooGood.push(`${targetLesson}.${complexity} ${habit}: +${(gain / count).toFixed(2)}`);
      }
    }
  }
  expect(tooGood).toEqual([]);
});
