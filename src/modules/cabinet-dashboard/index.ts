export { Present } from './components/rewards/Present';
export { DashboardContext } from './DashboardContext';
export { DashboardScreen } from './DashboardScreen';
export { preloadExercise } from './logic/bringExercise';
export { preloadTopics } from './useTopicList';
