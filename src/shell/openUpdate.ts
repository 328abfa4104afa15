import { appStore } from '#/core/store/appStore';
import { openAddress } from '#/platform/openAddress';

/** Opens the page of the new version. If that fails, opens the server's `updateFallbackLink`. */
export async function openUpdate(link?: string): Promise<void> {
  const { updateLink = '', updateFallbackLink = '' } = appStore.getState().global.appConfig?.versions ?? {};
  try {
    await openAddress(link ?? updateLink);
  } catch {
    await openAddress(updateFallbackLink).catch(() => {
      // This device can't open either page. The button can be pressed again.
    });
  }
}
