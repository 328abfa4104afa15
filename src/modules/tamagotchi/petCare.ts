import { Storage } from '#/core/storage/Storage';
import { getUnsavedChanges } from '#/core/storage/UnsavedChanges';
import { appStore } from '#/core/store/appStore';
import type { PetKey, TamagotchiStats } from '#/core/store/records';
import { setStats } from '#/core/store/tamagotchiActions';
import { BEAT, FULL, letTimePass, type Need, welcomeBack } from './needs';

const STORAGE_KEY = 'tamagotchi';

/** Every pet that the child has ever opened. */
export type Pets = Partial<Record<PetKey, TamagotchiStats>>;

let beat: ReturnType<typeof setInterval> | undefined;
let lastSave: Promise<void> = Promise.resolve();

/** Keeps changes that a full device couldn't save, as long as the app stays open. */
const getUnsaved = () => getUnsavedChanges<TamagotchiStats>(STORAGE_KEY);

const getOpenPet = () => appStore.getState().tamagotchi;

function save(stats: TamagotchiStats): void {
  const { animal } = getOpenPet();
  if (!animal) return;
  const record = { ...stats, lastAccrual: Date.now() };
  appStore.dispatch(setStats(record));
  const unsaved = getUnsaved();
  unsaved.set(animal, record);
  lastSave = unsaved.save(STORAGE_KEY, unsaved.applyToRecord).catch(() => {
    // `unsaved` keeps the change, and the next save tries again.
  });
}

/** All pets as last saved, with changes that are still being written. */
export async function readPets(): Promise<Pets> {
  await lastSave;
  return getUnsaved().applyToRecord(await Storage.getItem(STORAGE_KEY));
}

export function openPet(animal: PetKey, saved?: TamagotchiStats): void {
  const stats = welcomeBack(saved, Date.now());
  appStore.dispatch(setStats(stats, animal));
  save(stats);

  let elapsed = 0;
  clearInterval(beat);
  beat = setInterval(() => {
    const before = getOpenPet().stats;
    if (!before) return;
    elapsed += BEAT;
    const after = letTimePass(before, elapsed);
    if (after !== before) save(after);
  }, BEAT);
}

/**
 * Stops the open pet's needs while the app is in the background. Another tab may care for the pet meanwhile, and a need
 * that falls here would be saved over that.
 */
export function leaveOpenPet(): void {
  clearInterval(beat);
}

/** Opens the pet again when the app comes back: its needs have fallen, or another tab has cared for it. */
export async function welcomeOpenPetBack(): Promise<void> {
  const pets = await readPets().catch((): Pets => ({}));
  const { animal, stats } = getOpenPet();
  if (!animal || !stats) return;
  const saved = pets[animal];
  openPet(animal, saved && saved.lastAccrual > stats.lastAccrual ? saved : stats);
}

export function closePet(): void {
  clearInterval(beat);
  appStore.dispatch(setStats(null));
}

/** Fills a need, and saves that at once, as the game may be closed the next moment. */
export function addToNeed(need: Need, amount: number): void {
  const { stats } = getOpenPet();
  if (!stats) return;
  const value = Math.min(FULL, (stats[need] ?? 0) + amount);
  if (value !== stats[need]) save({ ...stats, [need]: value });
}

export function setSleeping(isSleeping: boolean): void {
  const { stats } = getOpenPet();
  if (stats) save({ ...stats, isSleeping });
}
