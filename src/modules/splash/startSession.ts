import { DeviceService } from '#/core/account/DeviceService';
import { LaidAsideSessions } from '#/core/account/LaidAsideSessions';
import { readAuthToken } from '#/core/account/readAuthToken';
import type { User } from '#/core/account/User';
import { UserService } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { AnalyticsService } from '#/core/analytics/AnalyticsService';
import { StoreRegionService } from '#/core/config/StoreRegionService';
import { deviceEvents } from '#/core/deviceEvents';
import { OtherTriggers } from '#/core/enums';
import { ApiClient } from '#/core/http/ApiClient';
import { queryClient } from '#/core/http/queryClient';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { noteOutage } from '#/core/http/serverState';
import { i18n } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { ModalService } from '#/core/modals/ModalService';
import { CabinetService } from '#/core/storage/CabinetService';
import { ServerTimeService } from '#/core/storage/ServerTimeService';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { syncStorage } from '#/core/storage/syncStorage';
import { appStore } from '#/core/store/appStore';
import { setOnboardingUser, setUser } from '#/core/store/authActions';
import { loadAnalyticsPreferences } from '#/core/store/authThunks';
import { clearStore } from '#/core/store/clearStore';
import { loadAppConfig, loadCollections, loadConfig } from '#/core/store/globalThunks';
import { getExperimentValue } from '#/core/store/selectors';
import { timeout } from '#/core/utilities/timeout';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { exitApp } from '#/platform/appExit';
import { openOutput } from '#/platform/audioEngine';
import { captureException } from '#/platform/crashReports';
import { findKeptSession, keepSession } from '#/platform/keptSession';
import { AttributionService } from '#/shell/AttributionService';
import { askForPush } from '#/shell/askForPush';
import { OneSignal } from '#/shell/OneSignal';
import { RateService } from '#/shell/RateService';
import { WidgetService } from '#/shell/WidgetService';

const STORE_COUNTRY_PATIENCE_MS = 1000;
/** How long the splash still stays when everything is loaded. */
const LAST_LOOK_MS = 1500;
/** A start without a network goes on without the server's settings, and without the texts of another language. */
const SETTINGS_PATIENCE_MS = 10_000;
/** A question that has no answer by then counts as failed. */
const LONGEST_SILENCE_MS = 10_000;
/** The pause before a failed step is tried again. */
const PAUSE_MS = 2000;
const SILENCE_BEFORE_ALERT_MS = 6000;

/** Forgets everything of the session before: the store, the tokens in memory, what screens had loaded. */
export function clearSession(): void {
  AnalyticsService.configure();
  WidgetService.init();
  appStore.dispatch(clearStore());
  ModalService.forgetWaiting();
  ApiClient.resetToken();
  queryClient.clear();
}

/**
 * Builds the session up again: language, device, child, the server's settings. Resolves when the splash may close.
 * `signal` ends it early, when the splash is gone.
 */
export async function startSession(signal: AbortSignal): Promise<void> {
  run(() => OneSignal.getDeviceNotificationsStatus());
  await Promise.all([
    LanguageService.setLocale(syncStorage.getItem('userLocale') ?? i18n.language),
    DeviceService.getDeviceId(),
  ]);
  const storeCountry = Promise.race([StoreRegionService.getStoreCountryCode(), timeout(STORE_COUNTRY_PATIENCE_MS)]);
  const authToken = await insist(signal, findSession);
  ApiClient.setToken(authToken);

  const child = authToken ? loadChild(signal) : Promise.resolve();
  const settings: Promise<unknown>[] = [
    run(() => RateService.configure()),
    run(() => ServerTimeService.configure()),
    // If this fails, it's tried again when the child is loaded: the server is back then.
    runAgainAfter(child, () => LanguageService.configure()),
  ];
  if (authToken) settings.push(waitAtMost(ANSWER_PATIENCE_MS, bringCollections(child)));

  // The app configuration is asked for with the child's number of launches and the store's country.
  await Promise.all([child, storeCountry]);
  const configuration = run(() => appStore.dispatch(loadAppConfig()));
  settings.push(
    configuration,
    run(() => appStore.dispatch(loadConfig())),
  );
  await Promise.race([Promise.all(settings), timeout(SETTINGS_PATIENCE_MS)]);
  // The track and what its cards win depend on the configuration.
  if (!appStore.getState().global.appConfig) configuration.then(() => deviceEvents.emit('refresh-course', undefined));

  const pause = timeout(LAST_LOOK_MS);
  openOutput();
  await pause;
  if (!signal.aborted) finishSession();
}

/**
 * Finds the child's refresh token: the stored one, or one that was laid aside, or the one in the browser's cookie.
 * Those in `refused` are left out. Fails if the server doesn't answer, as a family that is wrongly taken for new would
 * get a second account.
 */
async function findSession(refused: readonly string[] = []): Promise<string | null> {
  const stored = await readAuthToken();
  if (stored && !refused.includes(stored)) {
    keepSession(stored);
    return stored;
  }
  const laidAside = await answerOf(LaidAsideSessions.bringBack(refused));
  if (laidAside) return laidAside;
  const kept = await answerOf(findKeptSession());
  if (!kept || refused.includes(kept)) return null;
  await run(() => Storage.setItem(AUTH_TOKEN_STORAGE_KEY, kept));
  return kept;
}

/** Asks until the server says who the signed-in child is, or that it knows none that was ever signed in here. */
async function loadChild(signal: AbortSignal): Promise<void> {
  const refused: string[] = [];
  await insist(signal, async () => {
    // After a refusal, the next session of this device is tried.
    while (ApiClient.getRefreshToken() || (await findAnother(refused))) {
      try {
        const user = await answerOf(UserService.loadUser());
        if (!signal.aborted) await takeIn(user);
        return;
      } catch (error) {
        if ((error as { response?: { status?: number } }).response?.status !== 403) throw error;
        if (signal.aborted) return;
        refused.push(ApiClient.getRefreshToken());
        await UserService.layAside();
      }
    }
  });
}

async function findAnother(refused: readonly string[]): Promise<boolean> {
  const session = await findSession(refused);
  ApiClient.setToken(session);
  return Boolean(session);
}

/** Gives the answer, or fails if there is none after `LONGEST_SILENCE_MS`. */
async function answerOf<Answer>(question: Promise<Answer>): Promise<Answer> {
  if (!(await waitAtMost(LONGEST_SILENCE_MS, question))) throw new Error('The server doesn’t answer');
  return question;
}

/**
 * Repeats a step that the start can't do without, until it works or the splash is gone. If that takes long, it is told.
 */
async function insist<Result>(signal: AbortSignal, step: () => Promise<Result>): Promise<Result | undefined> {
  const start = Date.now();
  while (!signal.aborted) {
    try {
      return await step();
    } catch {
      // The step is tried again after a pause.
    }
    if (Date.now() - start >= SILENCE_BEFORE_ALERT_MS) noteOutage();
    await timeout(PAUSE_MS);
  }
}

async function takeIn(user: User): Promise<void> {
  await Promise.race([followLocale(user.locale), timeout(SETTINGS_PATIENCE_MS)]);
  const wasAppShown = await CabinetService.isCabinetShown();
  appStore.dispatch(isBackToOnboarding(user, wasAppShown) ? setOnboardingUser(user) : setUser(user));
  run(() => appStore.dispatch(loadAnalyticsPreferences(user.userId)));
}

async function followLocale(locale: string): Promise<void> {
  if (!LanguageService.needToRestart(locale)) {
    await LanguageService.setLocale(locale);
    return;
  }
  LanguageService.showAlert(async () => {
    await LanguageService.setLocale(locale);
    exitApp();
  });
}

/** A child who never got past the onboarding, and would lose nothing, sees it again. */
function isBackToOnboarding(user: User, wasAppShown: boolean): boolean {
  const { returnToOnboarding } = user.experiments.mobile ?? {};
  return Boolean(returnToOnboarding) && !user.isFromWeb() && !user.isAccountSaved() && !wasAppShown && user.stars === 0;
}

function finishSession(): void {
  run(() => OneSignal.init());
  const { auth, global } = appStore.getState();
  if (auth.onboardingUser && global.appConfig?.userProperties?.onboardingCompleted) {
    appStore.dispatch(setUser(auth.onboardingUser));
  }
  if (getExperimentValue('appleAttribution')) run(() => AttributionService.processAttribution());
  if (OneSignal.status === 'denied') {
    if (getExperimentValue('enablepushOnStart')) run(() => askForPush(OtherTriggers.ONBOARDING));
    else if (appStore.getState().auth.user) run(() => askForPush(OtherTriggers.DASHBOARD));
  }
  Analytics.resetSessionEvents();
  if (getExperimentValue('zhCnLocale')) offerLanguage('zh-cn');
  if (getExperimentValue('itLocale')) offerLanguage('it');
}

function offerLanguage(code: string): void {
  const language = LanguageService.languagesConfig.find(other => other.code === code);
  if (language) language.enabled = true;
}

/** Runs a step that the start can do without: a failure is only reported. Tells whether the step has worked. */
async function run(step: () => Promise<unknown>): Promise<boolean> {
  try {
    await step();
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}

/**
 * Loads the sticker collections at once, and again if the child turns out to be another one, or to speak another
 * language.
 */
async function bringCollections(child: Promise<void>): Promise<boolean> {
  const bring = () => run(() => appStore.dispatch(loadCollections()));
  const getOwner = () => ApiClient.getRefreshToken() + i18n.language;
  const owner = getOwner();
  const hasCome = await bring();
  await child;
  return hasCome && getOwner() === owner ? true : bring();
}

async function runAgainAfter(event: Promise<void>, step: () => Promise<unknown>): Promise<boolean> {
  if (await run(step)) return true;
  await event;
  return run(step);
}
