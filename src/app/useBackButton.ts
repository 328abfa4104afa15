import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { onBackButton } from '#/platform/backButton';
import { closeTopmost } from '#/shell/useCloseOnBack';

/** The back button closes the modal that lies on top, or, without one, leaves the screen. */
export function useBackButton(): void {
  useEffect(() => onBackButton(closeTopmost, goBack), []);
}

function goBack(): boolean {
  const canGoBack = NavigationService.canGoBack();
  NavigationService.goBack();
  return canGoBack;
}
