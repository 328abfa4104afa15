export { TamagotchiStackScreen } from './TamagotchiStackScreen';
