export { COLLECTION_CARD_ASSETS } from './collectionCardAssets';
