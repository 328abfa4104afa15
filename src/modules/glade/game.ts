/** One file for both screens: what two separately loaded files share would come with every start of a browser. */
export { GladeScreen } from './GladeScreen';
export { GladesScreen } from './GladesScreen';
