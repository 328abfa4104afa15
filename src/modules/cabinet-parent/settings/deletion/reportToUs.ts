import { Analytics } from '#/core/analytics/Analytics';

/** Why families leave is told to our own server alone. */
export function reportToUs(name: string, params?: Record<string, unknown>): void {
  Analytics.reportEvent(name, params, ['appsFlyer', 'firebase']);
}
