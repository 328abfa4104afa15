import type { ImageRequireSource } from 'react-native';
import { registerAppParts } from '#/core/appParts';
import { connectCore } from '#/core/connectCore';
import { LanguageService } from '#/core/language/LanguageService';
import { Storage } from '#/core/storage/Storage';
import { LEVEL_PICTURES } from '#/shared/levelPictures';
import { RegionService } from '#/shared/RegionService';
import { SoundService } from '#/shared/SoundService';
import { CHILD_SERVICES } from './childServices';
import { prepareDashboard } from './prepareDashboard';

/** Gives the storeys below what they need of those above them. */
export function handOver(): void {
  connectCore();
  Storage.registerPerUserServices(CHILD_SERVICES);
  LanguageService.registerFlags(
    // Flags are files of the app, which the bundler gives by number.
    (code, size) => RegionService.getFlagByRegionCountryCode(code, size) as ImageRequireSource,
  );
  registerAppParts({
    levelPictures: LEVEL_PICTURES,
    prepareDashboard,
    playCabinetSound: line => SoundService.playCabinetSound(line),
    // The splash loads the collections already, and cards without artwork are left out.
    loadCardArtwork: async () =>
      (await import('#/modules/cabinet-collections/collectionCardAssets')).COLLECTION_CARD_ASSETS,
  });
}
