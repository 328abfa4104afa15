import type { TrainingRouteParams } from './routeParams';

const TENANTS = ['', 'side-courses', 'events'];

const toNumber = (value: unknown) => (/^\d{1,15}$/.test(String(value)) ? Number(value) : undefined);
const toFlag = (value: unknown) => value === true || value === 'true' || value === '1';

/**
 * Check the parameters that come from outside, in links and in the server's socket messages. A value of the wrong form
 * becomes undefined, since some parameters become parts of request addresses.
 */
export const TRAINING_PARAM_READERS: {
  [Name in keyof Required<TrainingRouteParams>]: (value: unknown) => TrainingRouteParams[Name];
} = {
  blockId: toNumber,
  eventId: toNumber,
  topicId: toNumber,
  problemId: toNumber,
  threadId: toNumber,
  exerciseBlockNumber: toNumber,
  complexity: toNumber,
  tenant: value => TENANTS.find(tenant => tenant === value),
  fromPersonal: toFlag,
  trigger: String,
  autoExerciseItemChange: toFlag,
  updatedAt: toNumber,
};

export function readTrainingParams(fields: object): TrainingRouteParams {
  const known = Object.entries(fields).filter(([name]) => Object.hasOwn(TRAINING_PARAM_READERS, name));
  return Object.fromEntries(
    known.map(([name, value]) => [name, TRAINING_PARAM_READERS[name as keyof TrainingRouteParams](value)]),
  );
}
