import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { OptionWithCheckbox } from '#/shared/OptionWithCheckbox';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ContinueButton } from '../ContinueButton';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

const INTERESTS = [
  {
    image: require('../images/logic-58@opt.png'),
    text: 'start:Ob3Steps.Interests.interest1',
    analyticsName: 'logic_problems',
  },
  { image: require('../images/games-58@opt.png'), text: 'start:Ob3Steps.Interests.interest2', analyticsName: 'games' },
  {
    image: require('../images/printout-58@opt.png'),
    text: 'start:Ob3Steps.Interests.interest3',
    analyticsName: 'worksheets',
  },
  {
    image: require('../images/brainteasers-58@opt.png'),
    text: 'start:Ob3Steps.Interests.interest4',
    analyticsName: 'puzzles',
  },
  { image: require('../images/video-58@opt.png'), text: 'start:Ob3Steps.Interests.interest5', analyticsName: 'videos' },
  {
    image: require('../images/stories-58@opt.png'),
    text: 'start:Ob3Steps.Interests.interest6',
    analyticsName: 'stories',
  },
] as const;

const FADE_MS = 200;
const GAP = moderateScale(4);

/** The height of a row with which all interests fit in the list, but never too low for a finger. */
function getRowHeight(listHeight: number): number {
  const fitting = listHeight / INTERESTS.length - GAP;
  return Math.min(Math.max(fitting, 44), moderateScale(78));
}

export function InterestsStep({ next }: StepProps) {
  const { t } = useTranslation();
  /** In the order of choosing. */
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const [rowHeight, setRowHeight] = useState(moderateScale(62));
  const hasChosen = chosen.length > 0;
  // The button keeps its place while it is away, so that the list doesn't jump under the finger.
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(hasChosen ? 1 : 0, { duration: FADE_MS }) }));
  const toggle = (name: string) =>
    setChosen(names => (names.includes(name) ? names.filter(other => other !== name) : [...names, name]));

  return (
    <>
      <PageText title={t('start:Ob3Steps.Interests.title')} subtitle={t('start:Ob3Steps.Interests.subtitle')} />
      <ScrollView
        style={styles.list}
        showsVerticalScrollIndicator={false}
        onLayout={event => setRowHeight(getRowHeight(event.nativeEvent.layout.height))}
      >
        {INTERESTS.map(({ image, text, analyticsName }) => (
          <OptionWithCheckbox
            key={analyticsName}
            text={t(text)}
            image={image}
            isActive={chosen.includes(analyticsName)}
            style={[styles.interest, { minHeight: rowHeight }]}
            textStyles={styles.label}
            onPress={() => toggle(analyticsName)}
          />
        ))}
      </ScrollView>
      <Animated.View style={[styles.footer, !hasChosen && styles.absent, fade]} aria-hidden={!hasChosen}>
        <ContinueButton
          text={t('shared:continue')}
          onPress={() => {
            Analytics.reportEvent('onb_interest_selected', { interests: chosen });
            next();
          }}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  interest: { height: 'auto', marginBottom: GAP },
  label: { marginRight: moderateScale(SPACING.tiny) },
  footer: { marginTop: moderateScale(SPACING.small) },
  absent: { pointerEvents: 'none' },
});
