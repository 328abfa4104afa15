/** Loaded as one: browsers would get with every start what two files share. */
export { OneLineGame } from './OneLineGame';
export { OneLineListScreen } from './OneLineListScreen';
export { OneLineService } from './OneLineService';
