import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { shuffle } from '#/core/utilities/shuffle';
import { moderateScale, SPACING } from '#/shared/scaling';
import { PeekingCub } from '../PeekingCub';
import { OptionSmall } from './OptionSmall';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

/** All goals, by the ids that the server knows. */
const GOALS = {
  1: { text: 'start:Type6.Goal.goal2', image: require('../images/type-6-goal-1@opt.png') },
  2: { text: 'start:Type6.Goal.goal1', image: require('../images/type-6-goal-2@opt.png') },
  3: { text: 'start:Type6.Goal.goal3', image: require('../images/type-6-goal-3@opt.png') },
  4: { text: 'start:Type6.Goal.goal4', image: require('../images/type-6-goal-4@opt.png') },
  5: { text: 'start:Type6.Goal.goal5', image: require('../images/type-6-goal-5@opt.png') },
} as const;

/** The goals that a child is offered, by age level and grade. */
const AGE_GOAL_MAP: Readonly<Record<string, readonly (keyof typeof GOALS)[]>> = {
  '4-10': [1, 2, 3],
  '5-6': [1, 2, 3],
  '1-1': [2, 3, 4, 5],
  '1-2': [2, 3, 4, 5],
};

export function GoalStep({ next, settings: { tl, grade } }: StepProps) {
  const { t } = useTranslation();
  // Shuffled, as the first goal would be chosen more often.
  const goals = useMemo(() => shuffle(AGE_GOAL_MAP[`${tl}-${grade}`] ?? []), [tl, grade]);

  return (
    <>
      <PageText title={t('start:Ob3Steps.Goal.title')} subtitle={t('start:Ob3Steps.Goal.subtitle')} />
      <View style={styles.answers}>
        {goals.map(goal => (
          <OptionSmall
            key={goal}
            text={t(GOALS[goal].text)}
            image={GOALS[goal].image}
            onPress={() => {
              Analytics.reportEvent('onb_goal_selected', { goal });
              next({ goal });
            }}
          />
        ))}
      </View>
      <PeekingCub image={require('../images/cub-thinks@opt.png')} />
    </>
  );
}

const styles = StyleSheet.create({ answers: { gap: moderateScale(SPACING.small) } });
