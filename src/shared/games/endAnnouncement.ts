import { SoundService } from '#/shared/SoundService';

/** Silences the voice that said which game opens. The music goes on, and so does the click that ended the game. */
export function endAnnouncement(): void {
  SoundService.stopSoundGroup('cabinetSounds', ['background', 'click']);
}
