import type { ExperimentRecord } from '../../contract/appConfig';

/** Experiments in the form that the app expects. Those that are off are sent, too, for the list that developers see. */
export const toExperiments = (values: Record<string, ExperimentRecord['value']>): Record<string, ExperimentRecord> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      { inCohort: Boolean(value), state: value ? 'open' : 'closed', value },
    ]),
  );
