/** Loaded as one: browsers would get with every start what two files share. */
export { BlockResult } from './BlockResult';
export { EventResultScreen } from './EventResultScreen';
export { QuizResult } from './QuizResult';
