import { useEffect } from 'react';
import { onBackButton } from '#/platform/backButton';
import { NavigationService } from '../NavigationService';
import { closeTopmost } from '../useCloseOnBack';

/** Back means: away with what lies on top, be it a modal or the screen. */
export function useBackButton(): void {
  useEffect(() => onBackButton(closeTopmost, goBack), []);
}

function goBack(): boolean {
  const canGoBack = NavigationService.canGoBack();
  NavigationService.goBack();
  return canGoBack;
}
