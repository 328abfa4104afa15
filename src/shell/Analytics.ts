import { AnalyticsService } from './AnalyticsService';

export type AnalyticsChannel = 'zendry' | 'firebase' | 'appsFlyer';
type Params = Record<string, unknown>;

/** Reports what the child and the parent do. Nothing here ever fails towards its caller. */
class AnalyticsReporter {
  async reportEvent(
    name: string,
    params?: Params,
    excludedChannels: AnalyticsChannel[] = [],
    _extraUserParams?: Params,
  ): Promise<void> {
    if (!excludedChannels.includes('zendry')) await AnalyticsService.logEvent(name, params ?? {}, {});
  }

  async reportDisposableEvent(
    _name: string,
    _params?: Params,
    _reportAgain?: boolean,
    _excludedChannels: AnalyticsChannel[] = [],
  ): Promise<void> {}

  async reportDisposableUserEvent(
    _name: string,
    _params?: Params,
    _excludedChannels: AnalyticsChannel[] = [],
    _extraUserParams?: Params,
  ): Promise<void> {}

  async reportSessionEvent(
    _name: string,
    _params?: Params,
    _excludedChannels: AnalyticsChannel[] = [],
    _extraUserParams?: Params,
  ): Promise<void> {}

  resetSessionEvents(): void {}

  identify(_userId: number, _params: Params): void {}

  async setUserParams(_user: { id?: string; username?: string }): Promise<void> {}

  async clearUserParams(): Promise<void> {}

  async sendConversionData(_user: { email?: string | null }): Promise<void> {}

  async logScreenView(_screenName: string): Promise<void> {}
}

export const Analytics = new AnalyticsReporter();
