export { GAMES_CONFIG } from './gamesConfig';
