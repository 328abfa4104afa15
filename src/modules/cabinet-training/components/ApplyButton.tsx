import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { DEEP_GREEN, GREEN } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { useToggleTooltip } from '#/shared/hooks/useToggleTooltip';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { ZTooltip } from '#/shared/ZTooltip';
import type { TextKey } from '#/translations/Translations';
import { GraphicNotFilledError, NotAllVariantsSelectedError, NotValidAnswerError } from '../answerErrors';
import { useProblemFlow } from '../useProblemFlow';

/** Three ever smaller hops, then a rest for the second half of the time. */
const BUTTON_EXTRAPOLATION = {
  progress: [0, 0.1, 0.2, 0.22, 0.27, 0.35, 0.4, 0.45, 0.5],
  offset: [0, 0, -8, -8, 0, -5, 0, -2, 0].map(offset => moderateScale(offset)),
};
const CYCLE = { duration: 2500, easing: Easing.inOut(Easing.ease) };
const PAUSE = 300;

const INVITING_EVENTS = ['variants:selected', 'graphic:filled', 'multi-variants:selected'] as const;
const CALMING_EVENTS = ['variants:deselected', 'multi-variants:deselected'] as const;

const POINTING_HAND = require('../images/pointing-hand@opt.png');
const MORE_CARDS = require('../images/more-cards@opt.png');

/** Why an answer doesn't go out yet, in words, and shown to those who can't read. */
const REFUSALS: { error: new () => Error; text: TextKey; icon: AnySource }[] = [
  { error: NotValidAnswerError, text: 'training:Tooltips.emptyAnswerTooltip', icon: POINTING_HAND },
  { error: GraphicNotFilledError, text: 'training:Tooltips.fillAllItemsTooltip', icon: POINTING_HAND },
  { error: NotAllVariantsSelectedError, text: 'training:Tooltips.findAllAnswersTooltip', icon: MORE_CARDS },
];

/** The green arrow: sends the answer, then goes on. It hops when there is something to send. */
export function ApplyButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const passing = useAppSelector(state => state.training.passing);
  const { applyAnswer, isLoading } = useProblemFlow(passing);
  const [refusal, setRefusal] = useState(REFUSALS[0]);
  const [isTooltipShown, showTooltip] = useToggleTooltip();
  const { hop, startHopping, stopHopping } = useHops();

  const isJudged = Boolean(passing?.id);
  const start = useEffectEvent(startHopping);
  const stop = useEffectEvent(stopHopping);
  useEffect(() => {
    void passing;
    if (isJudged) start();
    else stop();
    return () => stop();
  }, [passing, isJudged]);
  useEffect(() => {
    const unsubscribe = [
      ...INVITING_EVENTS.map(name => deviceEvents.subscribe(name, () => start())),
      ...CALMING_EVENTS.map(name => deviceEvents.subscribe(name, () => stop())),
    ];
    return () => {
      for (const end of unsubscribe) end();
    };
  }, []);

  if (!passing) return null;

  const onApply = async () => {
    stopHopping();
    try {
      await applyAnswer();
    } catch (error) {
      const reason = REFUSALS.find(known => error instanceof known.error);
      if (!reason) return;
      setRefusal(reason);
      showTooltip();
    }
  };

  return (
    <ZTooltip
      direction="top-left"
      width={BUBBLE_WIDTH}
      tooltipStyle={styles.bubble}
      show={isTooltipShown}
      style={style}
      content={<Refusal icon={refusal.icon}>{t(refusal.text)}</Refusal>}
    >
      <Animated.View style={[styles.button, hop]}>
        <ZButton
          accessibilityLabel={t(isJudged ? 'shared:continue' : 'shared:send')}
          kind="xhuge"
          height={moderateScale(102)}
          buttonColor={GREEN}
          borderColor={DEEP_GREEN}
          isLoading={isLoading}
          onPress={onApply}
        >
          <ZImage source={require('../images/arrow-right-36@opt.png')} style={styles.arrow} />
        </ZButton>
      </Animated.View>
    </ZTooltip>
  );
}

function useHops() {
  const animation = useSharedValue(0);
  const hop = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(animation.get(), BUTTON_EXTRAPOLATION.progress, BUTTON_EXTRAPOLATION.offset, 'clamp') },
    ],
  }));
  const stopHopping = () => {
    cancelAnimation(animation);
    animation.set(0);
  };
  const startHopping = () => {
    stopHopping();
    const cycle = withSequence(withTiming(0, { duration: 0 }), withDelay(PAUSE, withTiming(1, CYCLE)));
    animation.set(withRepeat(cycle, -1));
  };
  return { hop, startHopping, stopHopping };
}

function Refusal({ icon, children }: { icon: AnySource; children: ReactNode }) {
  return (
    <View style={styles.refusal}>
      <Animated.View style={styles.nudging}>
        <ZImage source={icon} style={styles.sign} />
      </Animated.View>
      <Text style={styles.refusalText}>{children}</Text>
    </View>
  );
}

const BUBBLE_WIDTH = moderateScale(92);

const styles = StyleSheet.create({
  button: { width: '100%' },
  arrow: { width: moderateScale(SPACING.large), height: moderateScale(SPACING.large) },
  // Above the arrow and no wider than its column: no card may be hidden.
  bubble: {
    marginRight: -moderateScale(10),
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.xtiny),
  },
  refusal: { alignItems: 'center' },
  sign: { width: moderateScale(60), height: moderateScale(60) },
  nudging: {
    animationName: {
      from: { transform: [{ translateX: moderateScale(5) }] },
      to: { transform: [{ translateX: moderateScale(-5) }] },
    },
    animationDuration: 300,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
  refusalText: { ...textObject('bold', 'tiny', 'text'), color: '#FFFFFF', textAlign: 'center' },
});
