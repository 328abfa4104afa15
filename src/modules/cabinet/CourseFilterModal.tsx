import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { CONFIG, findNextAge } from '#/core/config/ageLevels';
import { TargetLesson, TL_GRADE } from '#/core/content/targetLessons';
import { OtherTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { setTl } from '#/core/store/courseThunks';
import { GoalService } from '#/core/training/GoalService';
import { showAlert } from '#/platform/alert';
import { BottomSheet } from '#/shared/BottomSheet';
import { TEXT } from '#/shared/colors';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { OptionWithCheckbox } from '#/shared/OptionWithCheckbox';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { useModalData } from '#/shell/useModalData';
import { AgeSelectButton, ComplexitySelectButton } from './CourseFilterButtons';

const FADE_IN = FadeIn.duration(500).delay(100);
const FADE_OUT = FadeOut.duration(500).delay(100);

/** Goals that suit an age. */
const getGoals = (tl: number) =>
  GoalService.goals.filter(({ grades }) => grades.some(grade => TL_GRADE[tl]?.includes(grade)));

/**
 * Chooses the child's age, how hard the puzzles are, and what the child learns for. Pressing a goal saves all three.
 */
export function CourseFilterModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { left, right, bottom } = useSafeArea();
  const { trigger } = useModalData<'CourseFilterModal'>();
  const course = useAppSelector(state => state.course);
  const profileGoal = useAppSelector(state => state.auth.user?.goal);
  const goal = profileGoal || course.goal;
  // Holds only what was chosen here. The rest comes from the store, as another device may still change it.
  const [chosen, setChosen] = useState<{ tl?: number; complexity?: number }>({});
  /** The age for which the child has solved everything. The next one is shown then, and chosen when a goal is pressed. */
  const [finishedAge] = useState(trigger === OtherTriggers.COMPLETE_LEVEL ? course.tl : undefined);
  const next = course.tl === finishedAge ? findNextAge(course.tl) : undefined;
  const isClosed = useRef(false);
  const shown = next ? { tl: next.tl, complexity: 1 } : { tl: course.tl, complexity: course.complexity || 1 };
  const { tl, complexity } = { ...shown, ...chosen };
  const goals = getGoals(tl);
  const complexities = CONFIG.find(row => row.tl === tl)?.complexities;

  const reportOpening = useEffectEvent(() => Analytics.reportEvent('change_age_showed', { trigger }, ['appsFlyer']));
  useEffect(() => {
    reportOpening();
  }, []);

  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    onClose();
  };

  const apply = (chosenGoal: number) => {
    if (isClosed.current) return;
    const hasNewAge = tl !== course.tl;
    // Only for `TL1` the family chooses how hard the puzzles are. Any other age begins with the easiest when it's new,
    // and keeps its difficulty otherwise.
    const own = hasNewAge ? 1 : course.complexity;
    appStore.dispatch(setTl(tl, tl === TargetLesson.TL1 ? complexity : own, chosenGoal));
    const hasNewGoal = chosenGoal !== goal;
    if (hasNewGoal) Choices.choose('goal', chosenGoal);
    if (hasNewAge) report('age_changed', { start_age: course.tl, end_age: tl });
    if (hasNewGoal) report('goal_changed', { start_goal: goal, end_goal: chosenGoal });
    close();
  };
  const report = (name: string, change: object) => Analytics.reportEvent(name, { trigger, ...change }, ['appsFlyer']);

  const leave = () => {
    const isTouched = Object.keys(chosen).length > 0;
    const offered = isTouched ? goals : getGoals(course.tl);
    if (goal !== undefined && offered.some(({ id }) => id === goal)) {
      if (isTouched) apply(goal);
      else close();
      return;
    }
    showAlert(
      t('course:LogicComplexitiesScreen.chooseMainGoal'),
      t('course:LogicComplexitiesScreen.yourAgeWillNotChange'),
      [
        { text: t('course:LogicComplexitiesScreen.chooseButton') },
        { text: t('course:LogicComplexitiesScreen.notToChooseButton'), onPress: close },
      ],
    );
  };
  useCloseOnBack(leave);
  const frame = useModalFrame();

  return (
    <Animated.View {...frame} entering={FADE_IN} exiting={FADE_OUT} style={styles.backdrop}>
      <SoundTouchable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={leave} />
      <BottomSheet style={[styles.sheet, { paddingLeft: left, paddingRight: right }]}>
        <Text role="heading" style={styles.title}>
          {t('cabinet:CourseFilterModal.title')}
        </Text>
        <View role="tablist" style={styles.ages}>
          {CONFIG.filter(row => row.isVisible()).map(row => (
            <AgeSelectButton
              key={row.tl}
              text={row.title(t)}
              isActive={row.tl === tl}
              onPress={() => setChosen({ ...chosen, tl: row.tl })}
            />
          ))}
        </View>
        <View style={[styles.panel, { paddingBottom: moderateScale(SPACING.small) + bottom }]}>
          {complexities && (
            <View role="radiogroup" style={styles.complexities}>
              {complexities.map(row => (
                <ComplexitySelectButton
                  key={row.complexity}
                  text={row.title(t)}
                  isActive={row.complexity === complexity}
                  onPress={() => setChosen({ ...chosen, complexity: row.complexity })}
                />
              ))}
            </View>
          )}
          <View style={complexities ? styles.columns : styles.column}>
            {goals.map(({ id, name }) => (
              <View key={id} style={complexities ? styles.narrowGoal : styles.goal}>
                <OptionWithCheckbox
                  text={name}
                  isActive={id === goal}
                  style={styles.goalBox}
                  textStyles={styles.goalText}
                  onPress={() => apply(id)}
                />
              </View>
            ))}
          </View>
        </View>
        <SoundOpacityTouchable
          accessibilityLabel={t('shared:close')}
          style={[styles.close, { right: moderateScale(SPACING.small) + right }]}
          onPress={leave}
        >
          <ZImage source={require('#/shared/images/close-36@opt.png')} style={styles.cross} />
        </SoundOpacityTouchable>
      </BottomSheet>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, zIndex: 10, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: {
    paddingBottom: 0,
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
    backgroundColor: '#EEF2FB',
  },
  title: {
    ...textObject('bold', 'regular', 'header'),
    marginVertical: moderateScale(SPACING.regular),
    color: TEXT,
  },
  ages: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    width: '100%',
    paddingHorizontal: moderateScale(SPACING.small),
  },
  panel: { width: '100%', alignItems: 'center', paddingTop: moderateScale(SPACING.small), backgroundColor: 'white' },
  complexities: { flexDirection: 'row', gap: moderateScale(SPACING.small), marginBottom: moderateScale(SPACING.small) },
  column: { alignItems: 'center' },
  // Two goals stand one above the other, the next two beside them.
  columns: {
    flexWrap: 'wrap',
    alignContent: 'center',
    width: '100%',
    height: moderateScale(2 * (48 + SPACING.tiny)),
    columnGap: moderateScale(SPACING.small),
  },
  goal: { width: moderateScale(336) },
  // Three columns fit on the smallest phone, too.
  narrowGoal: { width: moderateScale(230), maxWidth: '31%' },
  goalBox: { height: moderateScale(48), marginBottom: moderateScale(SPACING.tiny) },
  goalText: { ...textObject('bold', 'tiny', 'header'), marginRight: moderateScale(SPACING.tiny) },
  close: { position: 'absolute', top: moderateScale(13) },
  cross: { width: moderateScale(36), height: moderateScale(36) },
});
