import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { CourseService } from '#/core/launchers/CourseService';
import type { RouteParams } from '#/core/navigation/routeParams';
import type { Level } from '#/core/store/records';
import { useExperiment } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { tapLightly } from '#/platform/haptics';
import { CloseIcon } from '#/shared/CloseIcon';
import { DeveloperInfo } from '#/shared/DeveloperInfo';
import { endAnnouncement } from '#/shared/games/endAnnouncement';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useDimming } from '#/shared/games/useDimming';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { GAMES_TOPIC_ID } from '#contract/ids';
import type { OneLinePageInput, OneLinePageOutput } from '#contract/pageMessages';
import { CornerPictures } from './CornerPictures';
import { BOX_STATE } from './Level';
import { OneLineService } from './OneLineService';
import { loadOneLineLevels, useLevels } from './useLevels';

const GAME_ID = 'game:oneLine';
/** Milliseconds in which the child sees and hears whether it was right, before the next figure comes. */
const PAUSE = 1000;

/** A figure to draw in one line, level after level. */
export function OneLineGame() {
  const { t } = useTranslation();
  const { id } = useRoute<RouteProp<Pick<RouteParams, 'OneLineGame'>, 'OneLineGame'>>().params;
  const { setParams } = useNavigation();
  const { bottom } = useSafeArea();
  const isDeveloper = useExperiment('developerMode');
  const close = useCloseGame();
  const page = useRef<PageHandle<OneLinePageInput>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { opacity, dim } = useDimming();
  const level = useLevel(id);
  const reportAnswer = useAnswerReport(level);
  useOfflineGame();

  const figure = level?.path.content;
  const state = useMemo(
    (): OneLinePageInput[] | undefined =>
      figure ? [{ type: 'destroy' }, { type: 'config', data: figure }] : undefined,
    [figure],
  );

  useEffect(() => () => clearTimeout(timer.current), []);
  const goOn = (step: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, PAUSE);
  };

  const pass = () => {
    endAnnouncement();
    SoundService.playCompliment();
    tapLightly();
    if (!level) return;
    if (level.boxState !== BOX_STATE.COMPLETED) {
      level.changeState(BOX_STATE.CHANGE_STATE);
      OneLineService.storeLocalPassing(level.id).catch(captureException);
    }
    const { nextLevel } = level;
    goOn(() => {
      if (!nextLevel) {
        close();
        return;
      }
      if (nextLevel.boxState === BOX_STATE.LOCKED) nextLevel.changeState(BOX_STATE.AVAILABLE);
      dim(() => setParams({ id: nextLevel.id }));
    });
  };

  const fail = () => {
    endAnnouncement();
    SoundService.playEncouragement();
    tapLightly();
    goOn(() => dim(() => page.current?.send({ type: 'reset' })));
  };

  const receive = ({ type }: OneLinePageOutput) => {
    if (type === 'webview-load') return;
    const isCorrect = type === 'success';
    reportAnswer(isCorrect);
    if (isCorrect) pass();
    else fail();
  };

  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <View style={[styles.screen, { paddingBottom: moderateScale(SPACING.big) + bottom }]}>
      <View style={styles.pill}>
        <Text style={styles.title}>{t('cabinet:CourseScreen.level', { level: id })}</Text>
      </View>
      <Animated.View key={id} style={[StyleSheet.absoluteFill, styles.corners, fading]}>
        <CornerPictures level={id} />
      </Animated.View>
      <Animated.View style={[styles.page, fading]}>
        <PageHost<OneLinePageInput, OneLinePageOutput>
          ref={page}
          page="one-line"
          name={GAME_ID}
          state={state}
          onMessage={receive}
        />
      </Animated.View>
      <CloseIcon onClose={close} />
      {Boolean(isDeveloper) && <DeveloperInfo onDone={pass} />}
    </View>
  );
}

/** The level with this id. When the child leaves the game, all levels are built anew. */
function useLevel(id: number): Level | undefined {
  const level = useLevels().find(each => each.id === id);
  const leave = useEffectEvent(() => {
    CourseService.wasClosed('game', GAME_ID, GAMES_TOPIC_ID, { level_number: id }).catch(captureException);
    loadOneLineLevels();
  });
  useEffect(() => () => leave(), []);
  return level;
}

/** Reports how each try ended. The tries are counted anew for each level. */
function useAnswerReport(level: Level | undefined): (isCorrect: boolean) => void {
  const attempts = useRef({ id: 0, count: 0 });
  return async isCorrect => {
    if (!level) return;
    const count = attempts.current.id === level.id ? attempts.current.count + 1 : 1;
    attempts.current = { id: level.id, count };
    // Asked before this very answer is stored.
    const wasPassed = await OneLineService.hasPassing(level.id).catch(() => false);
    Analytics.reportEvent('content_passed', {
      content_type: 'game',
      id: GAME_ID,
      level_number: level.id,
      is_correct: isCorrect,
      is_final: isCorrect && !wasPassed,
      attempt_number: count,
    });
  };
}

const TITLE = textObject('bold', 'small', 'header');

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: moderateScale(SPACING.small), backgroundColor: '#6852C2' },
  pill: {
    alignSelf: 'center',
    paddingHorizontal: moderateScale(SPACING.regular),
    paddingVertical: moderateScale(SPACING.tiny),
    borderRadius: moderateScale(SPACING.regular),
    backgroundColor: 'rgba(32, 37, 82, 0.35)',
  },
  title: { ...TITLE, color: '#FFFFFF' },
  corners: { pointerEvents: 'none' },
  page: { flex: 1 },
});
