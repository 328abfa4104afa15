import { isPresentModeOn } from '#/core/collections/present';
import { storedRecord } from '#/core/collections/storedRecord';

/** What the child has done under the mentor's guidance: met him, and opened each section once. */
export interface TutorialSteps {
  enter: boolean;
  heroes: boolean;
  gifs: boolean;
  rewards: boolean;
  achievements: boolean;
}

export const tutorialRecord = storedRecord<TutorialSteps>('COLLECTION_MENTOR_STORAGE_KEY', ['collections-tutorial'], {
  enter: false,
  heroes: false,
  gifs: false,
  rewards: false,
  achievements: false,
});

export function markCompletedStep(step: keyof TutorialSteps): void {
  tutorialRecord
    .change(steps => (steps[step] ? undefined : { ...steps, [step]: true }))
    .catch(() => {
      // The step isn't saved, so that the mentor explains the section once more.
    });
}

export function isTutorialComplete({ heroes, ...others }: TutorialSteps): boolean {
  // The home doesn't offer the heroes to children who win presents: their tab leads there.
  return Object.values(others).every(Boolean) && (heroes || isPresentModeOn());
}
