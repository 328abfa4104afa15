import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { clearStore } from '#/core/store/clearStore';
import type { TamagotchiStats } from '#/core/store/records';
import { keyValueStore } from '#/platform/keyValueStore';
import { getHeartLevel, welcomeBack } from './needs';
import { addToNeed, closePet, leaveOpenPet, openPet, readPets, setSleeping, welcomeOpenPetBack } from './petCare';

const NOW = Date.UTC(2030, 5, 1);
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const pet = (fields: Partial<TamagotchiStats> = {}): TamagotchiStats => ({
  food: 60,
  purity: 60,
  sleep: 60,
  education: null,
  isSleeping: false,
  lastAccrual: NOW,
  ...fields,
});
const getNeeds = () => {
  const { stats } = appStore.getState().tamagotchi;
  return stats && [stats.food, stats.purity, stats.sleep];
};

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  closePet();
  await Storage.removeItem('tamagotchi');
});

it.each<[string, Partial<TamagotchiStats> | undefined, number, Partial<TamagotchiStats>]>([
  ['a new pet', undefined, 0, { food: 49, purity: 49, sleep: 49, education: null, isSleeping: false }],
  ['25 minutes away', {}, 25 * MINUTE, { food: 54, purity: 56, sleep: 58 }],
  ['25 minutes asleep', { isSleeping: true }, 25 * MINUTE, { food: 54, purity: 56, sleep: 62 }],
  ['less than a step', {}, 4 * MINUTE - 1, { food: 60, purity: 60, sleep: 60 }],
  ['two days away', {}, 48 * HOUR, { food: 0, purity: 0, sleep: 0 }],
  ['a long sleep', { isSleeping: true, sleep: 95 }, 2 * HOUR, { sleep: 100 }],
  ['a clock set back by an hour', {}, -HOUR, { food: 45, purity: 50, sleep: 55 }],
  ['nothing learned yet', { education: 0 }, 0, { education: null }],
])('welcomes a pet back: %s', (_case, saved, away, expected) => {
  const now = NOW + away;
  expect(welcomeBack(saved && pet(saved), now)).toMatchObject({ ...expected, lastAccrual: now });
});

it.each([
  [pet({ education: 50 }), 1],
  [pet(), 1],
  [pet({ food: 49, purity: 49 }), 2],
  [welcomeBack(undefined, NOW), 3],
  [pet({ food: 0, purity: 0, sleep: 0 }), 4],
])('shows how well a pet is: %j', (stats, level) => {
  expect(getHeartLevel(stats)).toBe(level);
});

it('lets each need of the open pet fall at its own pace, and of no pet once it is closed', async () => {
  openPet('dog', pet({ food: 10, purity: 10, sleep: 1 }));
  jest.advanceTimersByTime(23_000);
  expect(getNeeds()).toEqual([10, 10, 1]);
  jest.advanceTimersByTime(49_000);
  expect(getNeeds()).toEqual([7, 8, 0]);
  jest.advanceTimersByTime(72_000);
  expect(getNeeds()).toEqual([4, 6, 0]);

  closePet();
  jest.advanceTimersByTime(HOUR);
  expect(getNeeds()).toBeNull();
  expect((await readPets()).dog).toMatchObject({ food: 4, purity: 6, sleep: 0 });
});

it('lets needs fall at one pace after the app has started anew with an open pet', () => {
  openPet('dog', pet());
  appStore.dispatch(clearStore());
  openPet('cat', pet());
  jest.advanceTimersByTime(24_000);
  expect(getNeeds()).toEqual([59, 60, 60]);
});

it('counts the time in the background once', async () => {
  openPet('dog', pet());
  leaveOpenPet();
  jest.advanceTimersByTime(25 * MINUTE);
  await Promise.all([welcomeOpenPetBack(), welcomeOpenPetBack()]);
  expect(getNeeds()).toEqual([54, 56, 58]);
});

it('shows, after the background, what another tab has done for the pet', async () => {
  openPet('dog', pet({ food: 10 }));
  leaveOpenPet();
  await readPets();
  jest.advanceTimersByTime(MINUTE);
  await Storage.setItem('tamagotchi', { dog: pet({ food: 90, lastAccrual: NOW + MINUTE }) });
  await welcomeOpenPetBack();
  expect(getNeeds()).toEqual([90, 60, 60]);
});

it('loses no care when the pet is closed at once, and keeps the pets apart', async () => {
  openPet('dog', pet({ food: 97 }));
  addToNeed('food', 6);
  closePet();
  openPet('cat', pet());
  addToNeed('education', 0);
  setSleeping(true);
  closePet();
  addToNeed('food', 6);
  expect(await readPets()).toEqual({
    dog: pet({ food: 100 }),
    cat: pet({ education: 0, isSleeping: true }),
  });
});

it('saves a pet with the next save when one has failed, though another pet was opened since', async () => {
  openPet('dog', pet({ food: 10 }));
  await readPets();
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The device is full'));
  addToNeed('food', 6);
  expect((await readPets()).dog).toMatchObject({ food: 16 });
  expect(await Storage.getItem('tamagotchi')).toMatchObject({ dog: { food: 10 } });
  openPet('cat', pet());
  await readPets();
  expect(await Storage.getItem('tamagotchi')).toMatchObject({ dog: { food: 16 }, cat: { food: 60 } });
});
