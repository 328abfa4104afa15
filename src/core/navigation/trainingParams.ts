import type { TrainingRouteParams } from './routeParams';

const TENANTS = ['', 'side-courses', 'events'];

const toNumber = (value: unknown) => (/^\d{1,15}$/.test(String(value)) ? Number(value) : undefined);
const toFlag = (value: unknown) => value === true || value === 'true' || value === '1';

/**
 * Links and the server's pushes name training content from outside: each field is taken as what it should be or not at
 * all, for some of them become parts of addresses.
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
