import type { ComponentType } from 'react';

/** What the parent has answered so far; the other answers only go to analytics. */
export interface OnboardingSettings {
  name?: string;
  /** Age level. */
  tl?: number;
  grade?: number;
  goal?: number;
}

/** What every question and section page is given. */
export interface StepProps {
  /** Answers and moves on. */
  next: (answers?: OnboardingSettings) => void;
  settings: OnboardingSettings;
}

export interface OnboardingStep {
  id: string;
  // biome-ignore lint/suspicious/noExplicitAny: each page names the parameters that its row holds
  component: ComponentType<any>;
  params: object;
  analyticsParams: { pageName: string; pageIndex: number };
  /** Whether this installation has the step at all. */
  inCohort: () => boolean;
  isVisible: (settings: OnboardingSettings) => boolean;
  /** Nothing after the last step. */
  getNextStepId: () => string | null;
  /** What is left of the answers when the parent goes back from here. */
  onReset?: (settings: OnboardingSettings) => OnboardingSettings;
}

export interface Walk {
  settings: OnboardingSettings;
  stepId: string;
  /** The last step was answered. */
  isFinished: boolean;
}

const find = (steps: readonly OnboardingStep[], id: string | null) => steps.find(step => step.id === id);

/**
 * Goes on from the step `from` with the answers given there. A second tap on a page that is already leaving changes
 * nothing.
 */
export function goForward(
  steps: readonly OnboardingStep[],
  walk: Walk,
  from: string,
  answers: OnboardingSettings = {},
): Walk {
  if (walk.isFinished || from !== walk.stepId) return walk;
  const settings = { ...walk.settings, ...answers };
  let step = find(steps, find(steps, from)?.getNextStepId() ?? null);
  if (!step) return { ...walk, settings, isFinished: true };
  while (step && !(step.inCohort() && step.isVisible(settings))) step = find(steps, step.getNextStepId());
  return { ...walk, settings, stepId: step?.id ?? from };
}

/** To the step shown before, or nothing when this one is the first. */
export function goBack(steps: readonly OnboardingStep[], walk: Walk): Walk | undefined {
  const position = steps.findIndex(({ id }) => id === walk.stepId);
  const previous = steps.slice(0, position).findLast(step => step.inCohort() && step.isVisible(walk.settings));
  if (!previous) return undefined;
  const settings = steps[position].onReset?.(walk.settings) ?? walk.settings;
  return { ...walk, settings, stepId: previous.id };
}
