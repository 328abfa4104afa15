export { PresentProgress } from './components/rewards/PresentProgress';
