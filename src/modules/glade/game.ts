/** Loaded as one: browsers would get with every start what two files share. */
export { GladeScreen } from './GladeScreen';
export { GladesScreen } from './GladesScreen';
