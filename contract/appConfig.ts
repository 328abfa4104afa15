export interface ExperimentRecord {
  inCohort: boolean;
  state: 'prepared' | 'open' | 'closed';
  value: boolean | number | string;
}

/** A message of the server, shown once on each device. */
export interface ServerMessageRecord {
  id: number;
  title: string;
  description: string;
  button: string;
  poll?: { options: { text: string }[] };
}

export interface AppConfigRecord {
  messages: ServerMessageRecord[];
  experiments: Record<string, ExperimentRecord>;
  versions: {
    minVersion?: string;
    suggestedVersion?: string;
    updateScreen?: string;
    updateLink?: string;
    updateFallbackLink?: string;
  };
  userProperties: Record<string, unknown>;
  countryTier: number;
}
