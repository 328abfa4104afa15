/** One file for all screens: what two separately loaded files share would come with every start of a browser. */
export { SpellWordScreen } from './spelling/SpellWordScreen';
export { TraceScreen } from './TraceScreen';
export { TracesListScreen } from './TracesListScreen';
export { getTraces } from './traces';
