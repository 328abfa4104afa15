import { appStore } from '#/core/store/appStore';
import { setAppConfig } from '#/core/store/globalActions';
import { OneSignal } from '#/shell/OneSignal';
import { goBack, goForward, type OnboardingSettings, type Walk } from './stepMachine';
import { STEPS } from './steps';

const START: Walk = { settings: {}, stepId: 'name-with-gender', isFinished: false };
const SKILLS = ['skill-1', 'skill-2', 'skill-3', 'skill-4', 'skill-5', 'skill-6'];

const next = (walk: Walk, answers?: OnboardingSettings) => goForward(STEPS, walk, walk.stepId, answers);

function setExperiments(names: string[]): void {
  const experiments = Object.fromEntries(names.map(name => [name, { inCohort: true, state: 'open', value: 1 }]));
  appStore.dispatch(setAppConfig({ experiments } as never));
}

/** All steps of a child of that age level, to the end. */
function walkThrough(tl: number): string[] {
  const seen: string[] = [];
  for (let walk = START; !walk.isFinished; walk = next(walk, walk.stepId === 'age' ? { tl } : {}))
    seen.push(walk.stepId);
  return seen;
}

interface Case {
  who: string;
  tl: number;
  push?: typeof OneSignal.status;
  experiments?: string[];
  steps: string[];
}

test.each<Case>([
  {
    who: 'a child of seven',
    tl: 1,
    steps: ['goal', 'interests', 'complete-1', ...SKILLS, 'complete-2', 'notification', 'SCHEDULE', 'complete-3'],
  },
  { who: 'a child of nine', tl: 2, steps: ['notification', 'SCHEDULE', 'complete-3'] },
  {
    who: 'a family that may be notified already',
    tl: 4,
    push: 'granted',
    steps: ['goal', 'interests', 'complete-1', ...SKILLS, 'complete-2', 'SCHEDULE', 'complete-3'],
  },
  {
    who: 'a child of nine in the experiment with questions about the device',
    tl: 2,
    experiments: ['kobQuestionsAboutDevice', 'enablepushOnStart', 'widgetAndroid'],
    steps: ['whose-device', 'use-device', 'SCHEDULE', 'complete-3'],
  },
])('$who is asked what fits', ({ tl, steps, push = 'denied', experiments = [] }) => {
  OneSignal.status = push;
  setExperiments(experiments);
  expect(walkThrough(tl)).toEqual(['name-with-gender', 'age', ...steps]);
});

test('going back leads over the steps that were shown, and forgets the age', () => {
  setExperiments([]);
  OneSignal.status = 'granted';
  const schedule = next(next(START, { name: 'Mia' }), { tl: 2, grade: 3 });
  expect(schedule.stepId).toBe('SCHEDULE');
  const age = goBack(STEPS, schedule);
  expect(age).toMatchObject({ stepId: 'age', settings: { tl: 2 } });
  const name = goBack(STEPS, age as Walk);
  expect(name).toEqual({ ...START, settings: { name: 'Mia', grade: 3 } });
  expect(goBack(STEPS, name as Walk)).toBeUndefined();
});

test('a second tap on a page that is leaving answers nothing', () => {
  const age = next(START);
  expect(goForward(STEPS, age, START.stepId, { name: 'late' })).toBe(age);
  const finished = { ...age, stepId: 'complete-3', isFinished: true };
  expect(next(finished)).toBe(finished);
});
