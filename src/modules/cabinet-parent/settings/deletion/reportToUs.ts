import { Analytics } from '#/core/analytics/Analytics';

/** Reports why a family leaves to our own server only, not to other companies' services. */
export function reportToUs(name: string, params?: Record<string, unknown>): void {
  Analytics.reportEvent(name, params, ['appsFlyer', 'firebase']);
}
