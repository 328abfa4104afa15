import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { onBackButton } from '#/platform/backButton';
import { closeTopmost } from '#/shell/useCloseOnBack';

/** Back means: away with what lies on top, be it a modal or the screen. */
export function useBackButton(): void {
  useEffect(() => onBackButton(closeTopmost, goBack), []);
}

function goBack(): boolean {
  const canGoBack = NavigationService.canGoBack();
  NavigationService.goBack();
  return canGoBack;
}
