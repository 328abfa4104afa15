import { registerAppParts } from '#/core/appParts';
import { Storage } from '#/core/storage/Storage';
import { SoundService } from '#/shared/SoundService';

/** Gives the storeys below what they need of those above them. */
export function handOver(): void {
  Storage.registerPerUserServices([]);
  registerAppParts({ playCabinetSound: line => SoundService.playCabinetSound(line) });
}
