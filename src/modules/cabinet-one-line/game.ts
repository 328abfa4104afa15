/** One file for both: what two separately loaded files share would come with every start of a browser. */
export { OneLineGame } from './OneLineGame';
export { OneLineListScreen } from './OneLineListScreen';
