import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';

/**
 * Calls `onSuccess` once a parent has passed the parental gate. Anybody can make a link and any child can press it, so
 * whatever only a parent may do by a link goes through here.
 */
export function askParentForLink(onSuccess: () => void): void {
  NavigationService.whenReady(() => {
    const isPortrait = NavigationService.getCurrentOptions()?.orientationLock === 'portrait';
    const type = isPortrait ? 'vertical' : 'horizontal';
    ModalService.tryToActivateModal('ParentGateModal', { type, trigger: 'link', onSuccess });
  });
}
