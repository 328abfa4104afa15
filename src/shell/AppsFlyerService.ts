import { Analytics } from '#/core/analytics/Analytics';
import { type AttributionListener, startAttribution } from '#/platform/attribution';
import { captureException } from '#/platform/crashReports';
import { keyValueStore } from '#/platform/keyValueStore';
import { DeepLinkService } from './DeepLinkService';

const REPORTED_STORAGE_KEY = 'CONVERSION_DATA_STORAGE_KEY';

/** Tells our own analytics which advertisement an installation came from. */
export const AppsFlyerService = new (class AppsFlyerService implements AttributionListener {
  init(): void {
    startAttribution(this);
  }

  async onConversion(status: string, data: object): Promise<void> {
    if (status !== 'success') {
      report('af_conversion_data_failure', data);
      return;
    }
    if (await keyValueStore.getItem(REPORTED_STORAGE_KEY)) return;
    await keyValueStore.setItem(REPORTED_STORAGE_KEY, '1');
    report('af_conversion_data', data);
  }

  onConversionFailure(data: object): void {
    report('af_install_conversion_data_failure', data);
  }

  onAppOpen(data: object): void {
    report('af_app_open_attribution', data);
  }

  onAppOpenFailure(data: object): void {
    report('af_app_open_attribution_failure', data);
  }

  onDeepLink({ deep_link_value }: { deep_link_value?: string }): void {
    if (deep_link_value) DeepLinkService.processLinkQuery(deep_link_value).catch(captureException);
  }
})();

function report(name: string, data: object): void {
  Analytics.reportEvent(name, { ...data }, ['firebase', 'appsFlyer']);
}
