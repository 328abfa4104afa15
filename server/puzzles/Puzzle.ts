import type { GraphicContent } from '../../contract/graphic';
import type { ComplexityId } from '../../contract/targetLessons';
import type { QuestionKey, RuleKey } from './questions/en';
import type { Random } from './Random';

/** What a generator makes. Pictures are whole svg documents. */
export interface Puzzle {
  question: QuestionKey;
  /** Names the explanation that is shown after solving. Without it, the question's own explanation is shown. */
  rule?: RuleKey;
  /** For the blanks of the explanation. */
  values?: Record<string, string | number>;
  /** The picture that the question is about. */
  scene?: string;
  answer: Answer;
  /** The scene again with what makes the answer right. */
  solved?: string;
}

export type Answer =
  | { form: 'choice'; cards: Card[] }
  | { form: 'number'; value: number }
  | { form: 'board'; board: GraphicContent; solution: BoardSolution };

export interface Card {
  picture?: string;
  text?: string;
  isRight: boolean;
}

/** What each node of the board must end up with. A board uses one of the three. */
export interface BoardSolution {
  /** What lies in each zone, in any order. Pieces with the same value are as good as each other. */
  zones?: Record<string, string[]>;
  /** Values of the draggable pieces. */
  pieces?: Record<string, string>;
  /** Chosen place in the list of pictures. */
  spots?: Record<string, number>;
  digits?: Record<string, string>;
}

/** What a generator is asked for. The age decides what a child can know, all the rest how hard the puzzle is. */
export interface Demand {
  /** Years of the youngest children of the level; 18 stands for grown-ups. */
  age: 4 | 6 | 7 | 9 | 18;
  complexity: ComplexityId;
  /** How far along the way of its complexity the lesson lies: 0 for the first, 1 for the last. */
  way: number;
  /** The one puzzle of its lesson that is harder than the rest. */
  isHarder: boolean;
  /**
   * How hard the puzzle is, from 0 to 9: each complexity has three steps, and the harder puzzle is one step further.
   */
  step: number;
}

export type Generator = (random: Random, demand: Demand) => Puzzle;
