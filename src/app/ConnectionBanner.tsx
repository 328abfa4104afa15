import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInUp, SlideOutUp } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

type Connection = 'fine' | 'lost' | 'restored';

const GOOD_NEWS_MS = 1200;
const SLIDE_MS = 200;

/** A strip over everything while the connection is lost, and for a moment when it is back. */
export function ConnectionBanner() {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const connection = useConnection();

  if (connection === 'fine') return null;
  const isLost = connection === 'lost';
  return (
    <Animated.View
      entering={SlideInUp.duration(SLIDE_MS)}
      exiting={SlideOutUp.duration(SLIDE_MS)}
      style={[styles.strip, { height: top + moderateScale(SPACING.big) }]}
      pointerEvents="none"
      role="status"
    >
      <Text style={[textObject('bold', 'small', 'header'), styles.text]}>
        {t(isLost ? 'shared:lostConnection' : 'shared:connectionRestored')}
      </Text>
      {isLost ? <Spinner size={moderateScale(SPACING.regular)} /> : null}
    </Animated.View>
  );
}

function useConnection(): Connection {
  const [connection, setConnection] = useState<Connection>('fine');
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const stops = [
      NetInfoWatcher.subscribe('show', () => {
        clearTimeout(hideTimer.current);
        setConnection('lost');
      }),
      NetInfoWatcher.subscribe('close', () => {
        setConnection(now => (now === 'fine' ? 'fine' : 'restored'));
        clearTimeout(hideTimer.current);
        hideTimer.current = setTimeout(() => setConnection('fine'), GOOD_NEWS_MS);
      }),
      NetInfoWatcher.subscribe('hide', () => setConnection('fine')),
    ];
    return () => {
      clearTimeout(hideTimer.current);
      for (const stop of stops) stop();
    };
  }, []);

  useEffect(() => {
    if (connection === 'fine') return;
    Analytics.reportEvent(`internet_connection_${connection}`, {
      screen_name: NavigationService.getCurrentRoute()?.name,
    });
  }, [connection]);

  return connection;
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingBottom: moderateScale(8),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  text: { flexShrink: 1, marginHorizontal: moderateScale(SPACING.tiny), color: 'white' },
});
