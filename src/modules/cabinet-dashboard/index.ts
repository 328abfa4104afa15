export { Present } from './components/rewards/Present';
