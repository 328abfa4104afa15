import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import type { AnySource } from '#/shared/getSource';
import { useToggleTooltip } from '#/shared/hooks/useToggleTooltip';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ZTooltip } from '#/shared/ZTooltip';
import type { TextKey } from '#/translations/Translations';
import { GraphicNotFilledError, NotAllVariantsSelectedError, NotValidAnswerError } from '../answerErrors';
import { useHops } from '../useHops';
import { useProblemFlow } from '../useProblemFlow';
import { ArrowButton } from './ArrowButton';

const INVITING_EVENTS = ['variants:selected', 'graphic:filled', 'multi-variants:selected'] as const;
const CALMING_EVENTS = ['variants:deselected', 'multi-variants:deselected'] as const;

const POINTING_HAND = require('../images/pointing-hand@opt.png');
const MORE_CARDS = require('../images/more-cards@opt.png');

/** What the tooltip says when an answer can't be sent yet, with a picture for children who can't read. */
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
        <ArrowButton
          accessibilityLabel={t(isJudged ? 'shared:continue' : 'shared:send')}
          isLoading={isLoading}
          onPress={onApply}
        />
      </Animated.View>
    </ZTooltip>
  );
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
  // The tooltip stands above the arrow and is no wider than the arrow's column, so that it hides no answer card.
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
