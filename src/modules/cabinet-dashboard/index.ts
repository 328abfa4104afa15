export { AvatarWithBorder } from './components/AvatarWithBorder';
export { Background } from './components/Background';
export { ParentZoneButton } from './components/ParentZoneButton';
export { DashboardContext } from './DashboardContext';
export { DashboardScreen } from './DashboardScreen';
export { GAMES_CONFIG } from './gamesConfig';
export { LOCAL_CARD_IMAGES } from './localCardImages';
export { TOPIC_VIEWS } from './topicViews';
