import type { AppConfigRecord } from '../../contract/appConfig';

type Overlay = { [key: string]: unknown };

/** What tests lay over the app configuration that children get. */
export class AppConfigOverlay {
  private overlay: Overlay = {};

  /** Merges deeper; `null` takes a key away. */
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
