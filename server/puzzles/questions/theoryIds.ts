import { en, type QuestionKey } from './en';

/** Wordings in the order of their hints' ids. New ones go to the end of the table. */
export const QUESTION_KEYS = Object.keys(en.questions) as QuestionKey[];

export const getTheoryId = (question: QuestionKey) => QUESTION_KEYS.indexOf(question) + 1;
