import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';

/** Anybody can make a link, and any child can follow it: what needs a grown-up happens only behind the gate. */
export function askParentForLink(onSuccess: () => void): void {
  NavigationService.whenReady(() => {
    const isPortrait = NavigationService.getCurrentOptions()?.orientationLock === 'portrait';
    const type = isPortrait ? 'vertical' : 'horizontal';
    ModalService.tryToActivateModal('ParentGateModal', { type, trigger: 'link', onSuccess });
  });
}
