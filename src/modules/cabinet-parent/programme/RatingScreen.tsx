import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParentZoneTriggers } from '#/core/enums';
import { getApiUrl } from '#/core/http/ApiService';
import { useTranslation } from '#/core/language/i18n';
import { ServerPageView } from '#/platform/ServerPageView';
import { Waiting } from '#/shared/Waiting';
import { aTokenQuery } from '#/shell/useAppLinks';
import { ParentZoneHeader } from '../ParentZoneHeader';
import { ParentZoneTabBar } from '../ParentZoneTabBar';
import { useReportPage } from '../useReportPage';

/** Shows a page of the server, which tells the child's place among other children. */
export function RatingScreen() {
  const { t } = useTranslation();
  const token = useQuery(aTokenQuery);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  // The page is shown when it has loaded and has sent a message that it's ready.
  const [isLoaded, setIsLoaded] = useState(false);
  const [isReady, setIsReady] = useState(false);
  useReportPage(ParentZoneTriggers.RATING, ParentZoneTriggers.TAB);

  const retry = () => {
    setHasFailed(false);
    setAttempt(attempt + 1);
    // The page may have refused the token because it was too old.
    token.refetch();
  };

  return (
    <View style={styles.screen}>
      <View style={[styles.page, { paddingTop: headerHeight }]}>
        {token.data && !hasFailed && (
          <ServerPageView
            key={attempt}
            isForReading
            title={t('personal:BottomTabsNavigator.rating')}
            address={`${getApiUrl()}/2.0/webview/rating?a-token=${encodeURIComponent(token.data.token)}`}
            headers={NO_HEADERS}
            onLoad={() => setIsLoaded(true)}
            onError={() => setHasFailed(true)}
            onMessage={text => {
              if (isReadyMessage(text)) setIsReady(true);
            }}
          />
        )}
        {!(isLoaded && isReady) && (
          <Waiting
            hasFailed={hasFailed || token.isError}
            onRetry={retry}
            style={[styles.cover, { top: headerHeight }]}
          />
        )}
      </View>
      <ParentZoneHeader headerHeight={headerHeight} setHeaderHeight={setHeaderHeight} />
      <ParentZoneTabBar />
    </View>
  );
}

const NO_HEADERS = {};

function isReadyMessage(text: string): boolean {
  try {
    return JSON.parse(text)?.type === 'webview-load';
  } catch {
    // Not one of the page's messages.
    return false;
  }
}

const GROUND = '#F4F1FD';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: GROUND },
  page: { flex: 1 },
  cover: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: GROUND },
});
