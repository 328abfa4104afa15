export { COLLECTION_CARD_ASSETS } from './collectionCardAssets';
export { SituationalCard } from './SituationalCard';
