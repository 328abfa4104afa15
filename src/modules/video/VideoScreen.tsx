import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { CourseService } from '#/core/launchers/CourseService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { SoundService } from '#/shared/SoundService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { VimeoPlayer } from './VimeoPlayer';
import { YoutubePlayerComponent } from './YoutubePlayerComponent';

/** One film over the whole screen, which closes when it is over. */
export function VideoScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const {
    video,
    videoId,
    theme_id = 0,
    itemInternalId,
  } = useRoute<RouteProp<Pick<RouteParams, 'VideoScreen'>, 'VideoScreen'>>().params;
  const Player = video?.youtubeId ? YoutubePlayerComponent : VimeoPlayer;

  useEffect(() => {
    // Stops the music until this screen closes. If it were only paused, it would play into the film when it has loaded
    // or the app is opened again.
    SoundService.pauseBackground(true);
    return () => SoundService.playBackground(true);
  }, []);
  const reportClosing = useEffectEvent(() => {
    // For the child it makes no difference if the report is lost.
    CourseService.wasClosed('video', videoId, theme_id, { id: itemInternalId }).catch(() => {});
  });
  useEffect(() => navigation.addListener('blur', () => reportClosing()), [navigation]);

  const hasEnded = useRef(false);
  const handleEnd = () => {
    // A player may report the end more than once.
    if (hasEnded.current) return;
    hasEnded.current = true;
    Analytics.reportEvent('video_end_reached', { id: videoId, theme_id });
    goBack();
  };

  return (
    <View style={styles.screen}>
      <Player video={video} onEnd={handleEnd} />
      <SoundTouchable accessibilityLabel={t('shared:close')} usePanGesture style={styles.close} onPress={goBack}>
        <ZImage source={require('#/shared/images/close-36@opt.png')} style={styles.cross} />
      </SoundTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  close: {
    position: 'absolute',
    zIndex: 10,
    top: moderateScale(SPACING.xtiny),
    left: moderateScale(SPACING.xtiny),
    padding: moderateScale(SPACING.tiny + SPACING.xtiny),
  },
  cross: { width: moderateScale(36), height: moderateScale(36) },
});
