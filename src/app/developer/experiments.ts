import type { ExperimentRecord } from '#contract/appConfig';

export type Experiments = Record<string, ExperimentRecord>;

const isPrepared = ({ state }: ExperimentRecord) => state === 'prepared';

export const isOn = ({ inCohort, value }: ExperimentRecord) => inCohort && value === true;

/** Also true when no experiment is prepared. */
export function areAllPreparedOn(experiments: Experiments): boolean {
  return Object.values(experiments).filter(isPrepared).every(isOn);
}

export function switchPrepared(experiments: Experiments, isActive: boolean): Experiments {
  const change = (experiment: ExperimentRecord) =>
    isPrepared(experiment) ? { ...experiment, inCohort: isActive, value: isActive } : experiment;
  return Object.fromEntries(Object.entries(experiments).map(([name, experiment]) => [name, change(experiment)]));
}

export function setValue(experiments: Experiments, name: string, value: ExperimentRecord['value']): Experiments {
  return { ...experiments, [name]: { ...experiments[name], value, inCohort: true } };
}

export function findNames(experiments: Experiments, filter: string): string[] {
  const text = filter.toLowerCase();
  return Object.keys(experiments).filter(
    name =>
      ['boolean', 'number', 'string'].includes(typeof experiments[name].value) && name.toLowerCase().includes(text),
  );
}

/** The typed number. Any other text, and also 0, gives an empty value. */
export const readTyped = (text: string): number | string => Number(text) || '';
