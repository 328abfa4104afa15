import { isWidgetOnHomeScreen, isWidgetSupported } from '#/platform/widget';

/** Knows whether the home-screen widget can be offered. */
export const WidgetService = new (class WidgetService {
  pinAppWidgetSupported = false;
  isWidgetInstalled = false;

  init(): void {
    this.checkRequestPinAppWidgetSupported();
    this.checkWidgetInstalled();
  }

  checkRequestPinAppWidgetSupported(): void {
    this.pinAppWidgetSupported = isWidgetSupported();
  }

  async checkWidgetInstalled(callback?: (isInstalled: boolean) => void): Promise<void> {
    try {
      this.isWidgetInstalled = await isWidgetOnHomeScreen();
    } catch {
      // The system can't tell: the last answer stays, at first "not installed".
      return;
    }
    callback?.(this.isWidgetInstalled);
  }
})();
