import type { GraphicContent } from '../../contract/graphic';
import type { QuestionKey } from './questions/en';
import type { Random } from './Random';

/** What a generator makes. Pictures are whole svg documents. */
export interface Puzzle {
  question: QuestionKey;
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

/** `level`: 0 for the easiest of the youngest up to 6. */
export type Generator = (random: Random, level: number) => Puzzle;
