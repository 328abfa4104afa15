type Params = Record<string, unknown>;

/** Brings events to our own analytics service. */
class AnalyticsSender {
  async configure(): Promise<void> {}

  async logEvent(
    _name: string,
    _params: Params,
    _userParams: Params,
    _storedBody?: object,
    _isReplay?: boolean,
  ): Promise<void> {}

  processQueue(): void {}

  async setDevicesIds(): Promise<void> {}
}

export const AnalyticsService = new AnalyticsSender();
