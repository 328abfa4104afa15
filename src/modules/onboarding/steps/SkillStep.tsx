/*
 * Shows one skill question, picked from SKILLS by the age level in the settings and by the step's
 * `index`. Each of the three answers is reported with the number of the question, and then the
 * walk moves on with an empty set of answers.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { SpokenTitle } from '../SpokenTitle';
import { OptionSmall } from './OptionSmall';
import { SKILLS } from './skills';
import type { StepProps } from './stepMachine';

interface Props extends StepProps {
  /** Which question of the age level. */
  index: number;
}

export function SkillStep({ next, settings: { tl }, index }: Props) {
  const { t } = useTranslation();
  // Without a level, 4 is used. If the level has no entry, or none at this index, the question at
  // the same index of level 4 stands in: `tl` undefined and index 2 give SKILLS[4][2]. Level 4
  // must therefore have a question for each index in use, as nothing catches a miss there.
  const { image, title, subtitle } = SKILLS[tl ?? 4]?.[index] ?? SKILLS[4][index];
  // Called while rendering, it returns the press handler for that value; nothing is reported until
  // the tap.
  const answer = (value: 'yes' | 'no' | 'maybe') => () => {
    // `index` counts from 0 and the reported page from 1, so index 0 becomes 'kid_skills_1'.
    Analytics.reportEvent('onb_skill_selected', { answer: value, page_name: `kid_skills_${index + 1}` });
    next({});
  };

  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <View style={styles.task}>
        <Text style={styles.title}>{t(title)}</Text>
        <View style={styles.question}>
          <SpokenTitle style={styles.subtitle}>{t(subtitle)}</SpokenTitle>
        </View>
        <ZImage source={image} style={styles.picture} />
      </View>
      <View style={styles.answers}>
        <View style={styles.pair}>
          <View style={styles.half}>
            <OptionSmall text={t('start:Type8.TasksQuestions.yes')} textAlign="center" onPress={answer('yes')} />
          </View>
          <View style={styles.half}>
            <OptionSmall text={t('start:Type8.TasksQuestions.no')} textAlign="center" onPress={answer('no')} />
          </View>
        </View>
        <OptionSmall text={t('start:Type8.TasksQuestions.notSure')} textAlign="center" onPress={answer('maybe')} />
      </View>
    </ScrollView>
  );
}

/**
 * `task` grows and thereby pushes the answers to the bottom. `question` reserves 90 before
 * scaling, so a short subtitle takes as much room as a longer one that still fits; beyond that it
 * grows. The two halves share the row equally.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  task: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...textObject('regular', 'small', 'text'), color: '#6B7486', textAlign: 'center' },
  question: { minHeight: moderateScale(90), justifyContent: 'center' },
  subtitle: { ...textObject('bold', 'medium', 'header'), color: TEXT, textAlign: 'center' },
  picture: { width: moderateScale(258), height: moderateScale(180) },
  // The answers have the same place in all six questions, so that the thumb needn't move.
  answers: { gap: moderateScale(SPACING.small), marginTop: moderateScale(SPACING.small) },
  pair: { flexDirection: 'row', gap: moderateScale(SPACING.small) },
  half: { flex: 1 },
});
