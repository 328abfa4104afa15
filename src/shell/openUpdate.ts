import { appStore } from '#/core/store/appStore';
import { openAddress } from '#/platform/openAddress';

/** Opens the new version's page, or the other one that the server names. */
export async function openUpdate(link?: string): Promise<void> {
  const { updateLink = '', updateFallbackLink = '' } = appStore.getState().global.appConfig?.versions ?? {};
  try {
    await openAddress(link ?? updateLink);
  } catch {
    await openAddress(updateFallbackLink).catch(() => {
      // Neither can be opened here: the screen stays, and the button can be pressed again.
    });
  }
}
