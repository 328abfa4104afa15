/*
 * Offers a fixed set of ages and grades as coloured buttons and stores the one that is pressed.
 * The `GRADES` table drives both the drawing and the choice: a press hands its whole row to
 * `changeGrade`, which stores the target lesson and the grade through `Choices` or leads to
 * another modal. The store supplies the present grade, whose button is dimmed.
 */
import { StyleSheet, View } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { TargetLesson } from '#/core/content/targetLessons';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { useAppSelector } from '#/core/store/appStore';
import { FramedModal } from '#/shared/FramedModal';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';

const { TL1, TL2, TL4, TL5 } = TargetLesson;

/**
 * The order here is the order on the screen. `grade` must differ in each row, as it's the React
 * key and marks the current button; `tl` may repeat, as it does for grades 1 and 2. `as const`
 * keeps the exact values in the type that `changeGrade` takes its row from.
 */
const GRADES = [
  { text: 'course:LogicComplexitiesScreen.tl4Age', tl: TL4, grade: 10, face: '#ffb726', edge: '#cc831e' },
  { text: 'course:LogicComplexitiesScreen.tl5Age', tl: TL5, grade: 6, face: '#ff8f40', edge: '#e56b2e' },
  { text: 'settings:SettingsScreen.modals.gradeSettings.grade1', tl: TL1, grade: 1, face: '#ff6759', edge: '#cd493e' },
  { text: 'settings:SettingsScreen.modals.gradeSettings.grade2', tl: TL1, grade: 2, face: '#e6457b', edge: '#bf275b' },
  { text: 'settings:SettingsScreen.modals.gradeSettings.grade3', tl: TL2, grade: 3, face: '#cc3dcc', edge: '#a521a5' },
] as const;

/**
 * Chooses the child's age or grade. The last grade has no puzzles here: `ChangeTLModal` offers our other app for it.
 */
export function GradeSettingsModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  // Without a user this is `undefined`, which matches no row, so no button is dimmed.
  const gradeId = useAppSelector(state => state.auth.user?.gradeId);

  const changeGrade = ({ tl, grade }: (typeof GRADES)[number]) => {
    // The present grade is neither stored again nor does it close the modal. Its button ignores
    // touches as well, through `styles.current`.
    if (grade === gradeId) return;
    // Only the row of grade 3 has `TL2`. It returns before `Choices` is called, so the child's
    // present age and grade stay as they are.
    if (tl === TL2) {
      ModalService.tryToActivateModal('ChangeTLModal');
      onClose();
      return;
    }
    // Both values are needed, as the lesson alone can't tell two rows apart: going from grade 1 to
    // grade 2 keeps `TL1` and changes only the grade.
    Choices.choose('age', tl);
    Choices.choose('grade', grade);
    onClose();
  };

  return (
    <FramedModal onClose={onClose}>
      <View style={styles.content}>
        <Text role="heading" style={styles.header}>
          {t('settings:SettingsScreen.modals.gradeSettings.header')}
        </Text>
        <View style={styles.grades}>
          {GRADES.map(row => {
            // Compared by `grade`, not by `tl`, or grades 1 and 2 would be dimmed together.
            const isCurrent = row.grade === gradeId;
            return (
              <View key={row.grade} aria-disabled={isCurrent} style={[styles.grade, isCurrent && styles.current]}>
                <ZButton
                  kind="large"
                  height={moderateScale(60)}
                  buttonColor={row.face}
                  borderColor={row.edge}
                  onPress={() => changeGrade(row)}
                >
                  <Text style={styles.label}>{t(row.text)}</Text>
                </ZButton>
              </View>
            );
          })}
        </View>
      </View>
    </FramedModal>
  );
}

/**
 * A width of 25% puts four buttons in the first line, and the fifth wraps to the middle of the
 * next one. `current` both dims a button and keeps touches from it.
 */
const styles = StyleSheet.create({
  content: {
    minHeight: moderateScale(260),
    justifyContent: 'center',
    gap: moderateScale(SPACING.medium),
    padding: moderateScale(SPACING.regular),
  },
  header: { ...textObject('bold', 'large', 'header'), color: 'white', textAlign: 'center' },
  grades: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  grade: { width: '25%', padding: moderateScale(SPACING.tiny) },
  current: { opacity: 0.4, pointerEvents: 'none' },
  /** Dark enough to be read on every colour in `GRADES`. */
  label: { ...textObject('bold', 'small', 'text'), color: '#160A33', textAlign: 'center' },
});
