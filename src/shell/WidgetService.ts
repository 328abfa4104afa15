import { isWidgetOnHomeScreen, isWidgetSupported } from '#/platform/widget';

/** Knows whether the home-screen widget can be offered. */
class HomeScreenWidget {
  pinAppWidgetSupported = false;
  isWidgetInstalled = false;

  init(): void {
    this.pinAppWidgetSupported = isWidgetSupported();
    isWidgetOnHomeScreen()
      .then(isInstalled => {
        this.isWidgetInstalled = isInstalled;
      })
      .catch(() => {
        // Unknown counts as not installed.
      });
  }
}

export const WidgetService = new HomeScreenWidget();
