import { UserAnimationService } from '#/core/account/UserAnimationService';
import { Animation } from '#/core/content/Animation';
import { Storage } from '#/core/storage/Storage';
import type { AnimationSectionRecord } from '#contract/collection';
import type { AnimationRecord } from '#contract/problem';
import { REWARD_CLIPS } from '#contract/rewardClips';

const SHOWN_STORAGE_KEY = 'alreadyShowedGifs';

/** Chooses the clip that rewards a finished block: each child sees all of them once, in their order. */
export const GifsService = new (class GifsService {
  currentGif: Animation | null = null;
  gifsAnimationsToShow: AnimationRecord[] = [];
  /** Null until read from the device. */
  alreadyShowedIds: number[] | null = null;

  async configure(sections: Pick<AnimationSectionRecord, 'animations'>[]): Promise<void> {
    const records = sections.flatMap(({ animations }) => animations);
    this.gifsAnimationsToShow = REWARD_CLIPS.flatMap(clip => records.find(({ id }) => id === clip.id) ?? []);
    this.alreadyShowedIds ??= await this.getShowedIds();
  }

  getGifsAnimationsToShow(): AnimationRecord[] {
    return this.gifsAnimationsToShow;
  }

  /** The next clip to show. It stays the same until `showGif` is called. */
  async getCurrentGif(): Promise<Animation | null> {
    if (this.currentGif) return this.currentGif;
    const next = this.gifsAnimationsToShow.find(({ id }) => !this.alreadyShowedIds?.includes(id));
    this.currentGif = next ? new Animation(next) : null;
    return this.currentGif;
  }

  async showGif(id: number): Promise<void> {
    const shown = await this.getShowedIds();
    if (!shown.includes(id)) shown.push(id);
    const clip = REWARD_CLIPS.find(other => other.id === id);
    if (clip) await UserAnimationService.store(clip.encodeId);
    this.alreadyShowedIds = shown;
    this.currentGif = null;
    // If this fails, the clip is shown a second time after the next start.
    Storage.setItem(SHOWN_STORAGE_KEY, shown).catch(() => {});
  }

  async getShowedIds(): Promise<number[]> {
    return (await Storage.getItem<number[]>(SHOWN_STORAGE_KEY)) ?? [];
  }

  /** Reads which clips the child on this device has seen. To call when another child may have signed in. */
  async followUser(): Promise<void> {
    this.alreadyShowedIds = await this.getShowedIds();
  }

  reset(): void {
    this.alreadyShowedIds = null;
    this.currentGif = null;
    this.gifsAnimationsToShow = [];
  }
})();
