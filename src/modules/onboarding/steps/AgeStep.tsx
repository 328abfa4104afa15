import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { TargetLesson } from '#/core/content/targetLessons';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale, SPACING } from '#/shared/scaling';
import { PeekingCub } from '../PeekingCub';
import { OptionSmall } from './OptionSmall';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

/** `grade` is the server's id, no school year. */
const AGES = [
  { text: 'start:Type8.Age.tl4', tl: TargetLesson.TL4, grade: 10, analyticsAge: '4-5' },
  { text: 'start:Type8.Age.tl5', tl: TargetLesson.TL5, grade: 6, analyticsAge: '6' },
  { text: 'start:Type8.Age.tl1_grade1', tl: TargetLesson.TL1, grade: 1, analyticsAge: '7' },
  { text: 'start:Type8.Age.tl1_grade2', tl: TargetLesson.TL1, grade: 2, analyticsAge: '8' },
  { text: 'start:Type8.Age.tl2_grade3', tl: TargetLesson.TL2, grade: 3, analyticsAge: '9-15' },
] as const;

export function AgeStep({ next }: StepProps) {
  const { t, i18n } = useTranslation();
  const levels = useAppSelector(state => state.global.config?.targetLessons);
  // Some languages have no puzzles for some ages.
  const ages = AGES.filter(({ tl }) => !levels?.[tl]?.excludeForLocales?.includes(i18n.language));

  return (
    <>
      <PageText title={t('start:Ob3Steps.Age.title')} subtitle={t('start:Ob3Steps.Age.subtitle')} />
      <View style={styles.answers}>
        {ages.map(({ text, tl, grade, analyticsAge }) => (
          <OptionSmall
            key={text}
            text={t(text)}
            textAlign="center"
            onPress={() => {
              Analytics.reportEvent('onb_age_selected', { tl, age: analyticsAge });
              next({ tl, grade });
            }}
          />
        ))}
      </View>
      <PeekingCub image={require('../images/cub-looks-up@opt.png')} />
    </>
  );
}

const styles = StyleSheet.create({ answers: { gap: moderateScale(SPACING.small) } });
