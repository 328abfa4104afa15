export { CategoriesStackScreen } from './CategoriesStackScreen';
