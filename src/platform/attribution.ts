/**
 * The vendor who tells which advertisement an installation came from. That takes an account and the vendor's module;
 * this build has neither, so nothing is collected and nobody is told.
 */
export interface AttributionListener {
  /** What the vendor knows about the installation; any status but "success" carries a failure. */
  onConversion(status: string, data: object): void;
  onConversionFailure(data: object): void;
  onAppOpen(data: object): void;
  onAppOpenFailure(data: object): void;
  /** The app was opened, or installed, by a link. `deep_link_value` is what the link asks the app to do. */
  onDeepLink(data: { deep_link_value?: string }): void;
}

export function startAttribution(_listener: AttributionListener): void {}

export function logAttributionEvent(_name: string, _params: object): void {}

export function setAttributionUser(_userId: string): void {}

/** The vendor's id of this installation. */
export async function getAttributionId(): Promise<string | null> {
  return null;
}

/** What Apple's store tells about the advertisement behind this installation. */
export async function getStoreAttribution(): Promise<string | null> {
  return null;
}
