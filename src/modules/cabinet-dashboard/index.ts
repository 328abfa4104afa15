export { preloadExercise } from './components/logic/bringExercise';
export { Present } from './components/rewards/Present';
export { DashboardContext } from './DashboardContext';
export { DashboardScreen } from './DashboardScreen';
export { preloadTopics } from './useTopicList';
