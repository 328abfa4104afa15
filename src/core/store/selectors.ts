import type { User } from '#/core/account/User';
import { getHeroCollections } from '#/core/collections/getHeroCollections';
import type { Course } from '#/core/content/Course';
import type { ExperimentRecord } from '#contract/appConfig';
import type { ExperimentName } from '#contract/experiments';
import { type AppState, appStore, useAppSelector } from './appStore';

const CLOSED_CARD = -1;

/** The signed-in user, or the one whose onboarding runs. */
export function getStoreUser(state: AppState = appStore.getState()): User | null {
  return state.auth.user ?? state.auth.onboardingUser;
}

/** Whether clicks, chimes and voices of games may be heard: until someone signs in, they always may. */
export function areSoundsWanted(): boolean {
  return appStore.getState().auth.user?.audio.sound ?? true;
}

function readExperiment(state: AppState, name: ExperimentName): ExperimentRecord['value'] {
  const experiment = state.global.appConfig?.experiments?.[name];
  return experiment?.inCohort ? experiment.value : false;
}

/** The value that this user's experiment has; false for everyone outside of it. */
export function getExperimentValue(name: ExperimentName): ExperimentRecord['value'] {
  return readExperiment(appStore.getState(), name);
}

export function useExperiment(name: ExperimentName): ExperimentRecord['value'] {
  return useAppSelector(state => readExperiment(state, name));
}

/** An item of the dashboard with the progress that the child has made by now. */
export function findCourse(id: Course['id'], state: AppState = appStore.getState()): Course | undefined {
  for (const { courses } of state.course.topics) {
    const found = courses.find(course => String(course.id) === String(id));
    if (found) return found;
  }
  return undefined;
}

/** Whether a present can still hold a sticker that the child hasn't got. */
export function hasAvailableCollectionCards(state: AppState = appStore.getState()): boolean {
  return getHeroCollections(state.global.collections).some(({ cards }) =>
    cards.some(card => card.state === CLOSED_CARD),
  );
}
