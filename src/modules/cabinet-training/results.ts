/**
 * The result screens are loaded as one file. Code that several files share would come with every start of a browser.
 */
export { BlockResult } from './BlockResult';
export { EventResultScreen } from './EventResultScreen';
export { QuizResult } from './QuizResult';
