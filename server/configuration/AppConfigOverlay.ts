import type { AppConfigRecord } from '../../contract/appConfig';

type Overlay = { [key: string]: unknown };

/** Changes that tests make to the app configuration. */
export class AppConfigOverlay {
  private overlay: Overlay = {};

  /** Adds to the changes so far. Nested objects are merged, and `null` removes a key from the configuration. */
  add(changes: Overlay): void {
    this.overlay = merge(this.overlay, changes, false);
  }

  clear(): void {
    this.overlay = {};
  }

  apply(config: AppConfigRecord): AppConfigRecord {
    return merge(config as unknown as Overlay, this.overlay, true) as unknown as AppConfigRecord;
  }
}

const isMap = (value: unknown): value is Overlay =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

function merge(base: Overlay, changes: Overlay, dropNulls: boolean): Overlay {
  const result = { ...base };
  for (const [key, value] of Object.entries(changes)) {
    if (value === null && dropNulls) delete result[key];
    else if (isMap(value)) result[key] = merge(isMap(result[key]) ? result[key] : {}, value, dropNulls);
    else result[key] = value;
  }
  return result;
}
