import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Analytics } from '#/core/analytics/Analytics';

/** Reports each time that parents come to a tab. */
export function useReportPage(pageName: string, trigger: string | undefined): void {
  useFocusEffect(
    useCallback(() => {
      Analytics.reportEvent('parent_zone_showed', { page_name: pageName, trigger }, ['appsFlyer']);
    }, [pageName, trigger]),
  );
}
