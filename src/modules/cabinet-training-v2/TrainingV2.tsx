/*
 * Wraps a scene in everything that is the same for all of them, from the background to the
 * confetti. useProblemFlow supplies the function that applies an answer along with the animated
 * styles, and ProblemContext passes that function and the loading flag down to the scene and its
 * buttons. When the store's passing turns out to be right, the praise is laid over the scene,
 * which stays mounted beneath it.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import {
  AnswerFeedback,
  ApplyButton,
  Confetti,
  fetchVerdict,
  isAutoAnswerMode,
  ProblemContext,
  ResultMedia,
  SoundButton,
  useProblemFlow,
} from '#/modules/cabinet-training';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import type { TrainingV2ProblemConfig } from './sceneConfigs';
import { sceneScale } from './sceneScale';

interface Props {
  config: TrainingV2ProblemConfig;
  children: ReactNode;
  /**
   * The scene has a row of pictures at the bottom. On an upright screen the buttons lie above it, as there is no room
   * beside it.
   */
  hasWideTray?: boolean;
  /** The style of the column that holds the scene. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Also part of the side padding of the screen, so the column's buttons stand another GAP in from
 * its edges.
 */
const GAP = moderateScale(SPACING.small);
/** The buttons' distance from the lower edge when they lie above the largest picture of a row. */
const OVER_TRAY = sceneScale(112);

/**
 * What all scenes share: the background, the buttons to close, to answer and to hear the task, and the praise for a
 * right answer.
 */
export function TrainingV2({ config, children, hasWideTray = false, style }: Props) {
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const user = useAppSelector(getStoreUser);
  const { applyAnswer, isLoading, containerStyles, reactionStyles, giveWayToClip, gif } = useProblemFlow(passing);
  const { left, right, bottom } = useSafeArea();
  const { width, height } = useWindowDimensions();
  // The raised style comes last in the buttons' style lists and so replaces their own bottom: GAP.
  // On a window of 400 by 800 with a tray it is OVER_TRAY plus the inset; on 800 by 400, or on a
  // square one, it's false and the buttons stay down beside the tray.
  const raised = hasWideTray && height > width && { bottom: OVER_TRAY + bottom };

  const problemId = problem?.id;
  // Depends on the id alone, so a new problem object with the same id doesn't emit the event
  // again.
  useEffect(() => {
    if (problemId) deviceEvents.emit('problem:opened', { problemId });
  }, [problemId]);
  // The function is the effect itself: it runs once per mount, and React would take a function
  // returned by it as the cleanup.
  useEffect(fetchVerdict, []);

  // A right answer counts only when its passing also has an id.
  const isSolved = Boolean(passing?.id && passing.isCorrect);

  // Only applyAnswer and isLoading are live here. The theory fields are fixed, with a setter that
  // does nothing, to satisfy the context's shape.
  return (
    <ProblemContext
      value={{ showExplanation: false, activeTheoryId: 0, setActiveTheoryId: () => {}, applyAnswer, isLoading }}
    >
      <View
        style={[
          styles.screen,
          { backgroundColor: config.backgroundColor, paddingLeft: GAP + left, paddingRight: GAP + right },
        ]}
      >
        {config.bg && <ZImage source={config.bg} resizeMode="cover" style={styles.background} />}
        <TrainingV2CloseButton />
        <Animated.View style={[styles.column, containerStyles, style]}>
          {children}
          {!isAutoAnswerMode(user, problem) && <ApplyButton style={[styles.apply, raised]} />}
          <SoundButton style={[styles.sound, raised]} />
        </Animated.View>
        {isSolved && <AnswerFeedback />}
        {isSolved && <ResultMedia style={reactionStyles} media={gif} onShow={giveWayToClip} />}
        {isSolved && <Confetti style={styles.confetti} />}
      </View>
    </ProblemContext>
  );
}

export function TrainingV2CloseButton() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  // The button is placed absolutely, so the padding of the screen doesn't move it and it has to
  // add the inset itself.
  const { left } = useSafeArea();
  return (
    <View style={[styles.close, { left: moderateScale(SPACING.regular) + left }]}>
      <SoundTouchable accessibilityLabel={t('shared:close')} onPress={goBack}>
        <ZImage source={require('./images/close-54@opt.png')} style={styles.cross} />
      </SoundTouchable>
    </View>
  );
}

/**
 * Confetti covers the whole screen but lets touches through, so the buttons beneath still work.
 * The close button has the highest zIndex and stays on top of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', paddingTop: GAP },
  background: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  column: { flex: 1, alignItems: 'center' },
  apply: { position: 'absolute', right: GAP, bottom: GAP, zIndex: 1, width: moderateScale(72) },
  sound: { position: 'absolute', left: GAP, bottom: GAP },
  confetti: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'none' },
  close: { position: 'absolute', top: GAP, zIndex: 3 },
  cross: { width: moderateScale(60), height: moderateScale(60) },
});
