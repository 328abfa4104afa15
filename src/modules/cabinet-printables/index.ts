export { PrintablesScreen } from './PrintablesScreen';
