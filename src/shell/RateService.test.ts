/*
 * Checks when the rating question may come, on both platforms. `RateService` is one shared object,
 * so storage is replaced by a map and the flags are read anew from it before each test. `ask` sets
 * the platform and both counters, then puts the question to the service.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { deviceInfo } from '#/platform/deviceInfo';
import * as storePrompt from '#/platform/storePrompt';
import { RATE_TRIGGERS, RateService } from './RateService';

// `hasStore` is a plain property here, so that one test can switch it off.
jest.mock('#/platform/storePrompt', () => ({
  __esModule: true,
  hasStore: true,
  askForStoreReview: jest.fn(async () => {}),
}));

const stored = new Map<string, unknown>();

async function ask(trigger: string, state: { platform?: 'android' | 'ios'; tasks?: number; launches?: number }) {
  // The platform stays set after the call; every `ask` therefore sets it again, to Android unless
  // told otherwise.
  deviceInfo.platform = state.platform ?? 'android';
  jest.spyOn(CabinetService, 'getCompletedTasksCount').mockResolvedValue(state.tasks ?? 0);
  jest.spyOn(CabinetService, 'getSessionsCount').mockResolvedValue(state.launches ?? 0);
  return RateService.isAllowToShowRateModal({ trigger });
}

beforeEach(async () => {
  stored.clear();
  jest.spyOn(Storage, 'getItem').mockImplementation(async key => (stored.get(key) ?? null) as never);
  // The map is written as soon as `setItem` is called, so a value that the service stores without
  // waiting is there for the next `ask`.
  jest.spyOn(Storage, 'setItem').mockImplementation(async (key, value) => void stored.set(key, value));
  // Reading the emptied map turns the three stored flags back to false. The fakes above have to be
  // in place by then.
  await RateService.configure();
});

test('Android asks after 8 tasks, then every 12 as long as the family only closes the question', async () => {
  const { COMPLETED_TASKS_COUNT } = RATE_TRIGGERS;
  expect(await ask(COMPLETED_TASKS_COUNT, { tasks: 7 })).toBe(false);
  // This check also stores 8 as the last prompted count, so the next question is due at 8 + 12 =
  // 20.
  expect(await ask(COMPLETED_TASKS_COUNT, { tasks: 8 })).toBe(true);
  RateService.setHasPrompted();
  RateService.setIsCancelled();
  expect(await ask(COMPLETED_TASKS_COUNT, { tasks: 19 })).toBe(false);
  expect(await ask(COMPLETED_TASKS_COUNT, { tasks: 20 })).toBe(true);
  RateService.setIsItemSelected();
  // 32 is due again, as 20 + 12, but agreeing to rate has cleared the cancelled flag, and that
  // stops the question.
  expect(await ask(COMPLETED_TASKS_COUNT, { tasks: 32 })).toBe(false);
});

test('iOS asks at even launches, first with our question, then with the one of the store', async () => {
  const { EVEN_SESSION, COMPLETED_TASKS_COUNT } = RATE_TRIGGERS;
  expect(await ask(COMPLETED_TASKS_COUNT, { platform: 'ios', launches: 4 })).toBe(false);
  expect(await ask(EVEN_SESSION, { platform: 'ios', launches: 3 })).toBe(false);
  expect(await ask(EVEN_SESSION, { platform: 'ios', launches: 4 })).toBe(true);
  RateService.setHasPrompted();
  // After the first question an even launch opens the store's prompt instead, and the answer for
  // our own modal is false.
  expect(await ask(EVEN_SESSION, { platform: 'ios', launches: 6 })).toBe(false);
  expect(storePrompt.askForStoreReview).toHaveBeenCalledTimes(1);
});

test('nobody is asked over a puzzle that a link has just opened', async () => {
  // The route is read twice: before the counters are loaded, when no puzzle is open, and after,
  // when "Training" is. With 8 tasks the question would otherwise be due.
  const route = jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValueOnce(undefined);
  route.mockReturnValueOnce({ key: 'puzzle', name: 'Training' });
  expect(await ask(RATE_TRIGGERS.COMPLETED_TASKS_COUNT, { tasks: 8 })).toBe(false);
});

test('nobody is asked where no store could take the rating', async () => {
  const { restore } = jest.replaceProperty(storePrompt, 'hasStore', false);
  expect(await ask(RATE_TRIGGERS.COMPLETED_TASKS_COUNT, { tasks: 8 })).toBe(false);
  restore();
});

test("nobody is asked on the grown-ups' upright screens", async () => {
  jest.spyOn(NavigationService, 'getCurrentOptions').mockReturnValue({ orientationLock: 'portrait' });
  expect(await ask(RATE_TRIGGERS.COMPLETED_TASKS_COUNT, { tasks: 8 })).toBe(false);
});
