import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { setTheory } from '#/core/store/trainingActions';
import { CloseIcon } from '#/shared/CloseIcon';
import { DEEP_GREEN, GREEN } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { useTrainingParams } from '../useTrainingParams';
import { SoundButton } from './SoundButton';

/** The only age level with a button for hints, as its children can read them. */
const READER_TL = 2;

/** The column with the close button, the hint and the voice. */
export function ProblemLeftPanel({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const problem = useAppSelector(state => state.training.problem);
  const theory = useAppSelector(state => state.training.theory);
  const closeTheory = () => dispatch(setTheory(null));

  return (
    <View style={[styles.panel, style]}>
      <View style={styles.close}>
        <CloseIcon withoutContainerStyle onClose={theory ? closeTheory : goBack} />
      </View>
      {theory ? (
        <ZButton
          accessibilityLabel={t('shared:gotIt')}
          kind="xhuge"
          height={moderateScale(102)}
          buttonColor={GREEN}
          borderColor={DEEP_GREEN}
          style={styles.check}
          onPress={closeTheory}
        >
          <ZImage source={require('../images/check-36@opt.png')} style={styles.checkPicture} />
        </ZButton>
      ) : (
        problem && (
          <View>
            <TheoryButton />
            <SoundButton />
          </View>
        )
      )}
    </View>
  );
}

function TheoryButton() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { tenant } = useTrainingParams();
  const theory = useAppSelector(state => state.training.problem?.theory);
  const tl = useAppSelector(state => state.course.tl);
  if (!theory || tenant || tl !== READER_TL) return null;
  return (
    <SoundOpacityTouchable
      accessibilityLabel={t('training:Theory.title')}
      style={styles.theory}
      onPress={() => dispatch(setTheory(theory))}
    >
      <ZImage source={require('../images/theory-72@opt.png')} style={styles.theoryPicture} />
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  panel: {
    zIndex: 10,
    width: moderateScale(96),
    padding: moderateScale(SPACING.small),
    justifyContent: 'space-between',
  },
  close: { alignSelf: 'center' },
  check: { width: '100%' },
  checkPicture: { width: moderateScale(36), height: moderateScale(36) },
  theory: { position: 'absolute', bottom: moderateScale(72) },
  theoryPicture: { width: moderateScale(72), height: moderateScale(72) },
});
