import type { ExperimentRecord } from '../../contract/appConfig';

/** Experiments as the app is told of them, also those that are off: developers find them all on their screen. */
export const toExperiments = (values: Record<string, ExperimentRecord['value']>): Record<string, ExperimentRecord> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      { inCohort: Boolean(value), state: value ? 'open' : 'closed', value },
    ]),
  );
