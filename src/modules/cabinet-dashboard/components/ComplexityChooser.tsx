/*
 * Shows a sheet with the complexities that the current age level offers and marks the one in the
 * store. A choice goes to the store together with the unchanged age level, is reported, and closes
 * the sheet. The component doesn't hide itself: the backdrop, the cross, the back action and a
 * choice all call `onClose`, and the parent then stops rendering it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { setTl } from '#/core/store/courseThunks';
import { BottomSheet } from '#/shared/BottomSheet';
import { LIGHT_GREEN, TEXT } from '#/shared/colors';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { COMPLEXITIES, useOfferedComplexities } from '../complexities';

/**
 * Created once for the module, as the animations are the same for each opening. With the delay,
 * the sheet is fully visible after 600 ms.
 */
const FADE_IN = FadeIn.duration(500).delay(100);
/**
 * Reanimated keeps the view on the screen until this has ended, so the sheet can fade although the
 * parent has already removed it.
 */
const FADE_OUT = FadeOut.duration(500).delay(100);

/** Lets the child choose how hard the logic course is. */
export function ComplexityChooser({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const frame = useModalFrame();
  const { left } = useSafeArea();
  const dispatch = useAppDispatch();
  const tl = useAppSelector(state => state.course.tl);
  const current = useAppSelector(state => state.course.complexity);
  // Undefined while the configuration is missing. The filter below then lets no row through, and
  // the sheet shows just its title and the cross.
  const offered = useOfferedComplexities(tl);
  useCloseOnBack(onClose);

  // The empty list of dependencies makes this one report for each opening, however often the sheet
  // renders.
  useEffect(() => {
    Analytics.reportEvent('change_level_showed', { trigger: OtherTriggers.DASHBOARD });
  }, []);

  // `level` is the row's fixed analytics name and not its title, so that reports don't depend on
  // the child's language. The sheet closes without waiting for the dispatched change. Pressing the
  // row that is already chosen takes the same path.
  const choose = (complexity: number, level: string) => {
    dispatch(setTl(tl, complexity));
    Analytics.reportEvent('level_changed', { trigger: OtherTriggers.MENU_EDIT_PROFILE_BUTTON, level });
    onClose();
  };

  // The touchable fills the backdrop and comes before the sheet, so it gets the presses beside the
  // sheet, and those on the sheet don't reach it. It's kept from screen readers and the keyboard,
  // which have the labelled cross for the same purpose. `frame` is spread first, so the props
  // after it win over its own.
  return (
    <Animated.View {...frame} entering={FADE_IN} exiting={FADE_OUT} style={styles.backdrop}>
      <SoundTouchable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
      <BottomSheet style={styles.sheet}>
        <View style={styles.content}>
          <Text role="heading" style={styles.title}>
            {t('settings:Settings.chooseComplexity')}
          </Text>
          <View role="radiogroup" style={styles.options}>
            {COMPLEXITIES.filter(({ complexity }) => offered?.includes(complexity)).map(row => {
              // Rows follow the order of `COMPLEXITIES`, not that of the configuration: if [3, 1]
              // is offered, 1 still comes first. If the stored complexity isn't among the offered
              // ones, no row is marked.
              const isCurrent = row.complexity === current;
              return (
                <SoundOpacityTouchable
                  key={row.complexity}
                  role="radio"
                  aria-checked={isCurrent}
                  onPress={() => choose(row.complexity, row.analyticsName)}
                >
                  <View style={[styles.option, isCurrent && styles.current]}>
                    <ZImage source={row.icon} style={styles.icon} />
                    <Text style={styles.label}>{row.title(t)}</Text>
                    {isCurrent && <ZImage source={require('../images/check-24@opt.png')} style={styles.icon} />}
                  </View>
                </SoundOpacityTouchable>
              );
            })}
          </View>
        </View>
        <SoundOpacityTouchable
          accessibilityLabel={t('shared:close')}
          style={[styles.close, { left: moderateScale(SPACING.regular) + left }]}
          onPress={onClose}
        >
          <ZImage source={require('#/shared/images/close-30@opt.png')} style={styles.cross} />
        </SoundOpacityTouchable>
      </BottomSheet>
    </Animated.View>
  );
}

/**
 * Each option has a border of the same width and the current one changes just its colours, so the
 * rows don't move when the mark does. The label's `flex: 1` takes the free width and thereby
 * pushes the check to the right end.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, zIndex: 200, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: { borderTopLeftRadius: moderateScale(24), borderTopRightRadius: moderateScale(24) },
  content: { height: moderateScale(290), alignItems: 'center' },
  title: { ...textObject('bold', 'medium', 'header'), marginVertical: moderateScale(SPACING.medium), color: TEXT },
  options: { width: moderateScale(264), gap: moderateScale(SPACING.small) },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    height: moderateScale(50),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderWidth: moderateScale(2),
    borderColor: '#DFE4F3',
    borderRadius: moderateScale(16),
  },
  current: { borderColor: LIGHT_GREEN, backgroundColor: '#EDF9F0' },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  label: { ...textObject('bold', 'small', 'header'), flex: 1, color: TEXT },
  close: { position: 'absolute', top: moderateScale(SPACING.regular) },
  cross: { width: moderateScale(30), height: moderateScale(30) },
});
