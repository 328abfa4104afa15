/** Loaded as one: browsers would get with every start what two files share. */
export { SpellWordScreen } from './spelling/SpellWordScreen';
export { SPELL_WORDS } from './spelling/spellWords';
export { TraceScreen } from './TraceScreen';
export { TracesListScreen } from './TracesListScreen';
export { getTraces } from './traces';
