export { SituationalCard } from './SituationalCard';
