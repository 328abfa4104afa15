import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { setTl } from '#/core/store/courseThunks';
import { TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { COMPLEXITIES, useOfferedComplexities } from '../complexities';
import { ACTIVE_TAB_SIZE } from '../tabSizes';

const CUB_WIDTH = moderateScale(190);
const TEXT_WIDTH = moderateScale(264);
const GAP = moderateScale(SPACING.medium);

/** Shown when the child has finished all lessons of a complexity. Leads on to the next one. */
export function LevelFinishBlock() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tl = useAppSelector(state => state.course.tl);
  const complexity = useAppSelector(state => state.course.complexity);
  const offered = useOfferedComplexities(tl);
  /** An upright window has no room for the cub and the text side by side. */
  const isUpright = useWindowDimensions().width < CUB_WIDTH + GAP + TEXT_WIDTH;

  useEffect(() => {
    Analytics.reportEvent('level_complete_screen_showed', undefined, ['appsFlyer']);
  }, []);

  const handleButtonPress = () => {
    const next = offered?.[offered.indexOf(complexity) + 1];
    if (!next) {
      ModalService.tryToActivateModal('CourseFilterModal', { trigger: OtherTriggers.COMPLETE_LEVEL });
      return;
    }
    dispatch(setTl(tl, next));
    const level = COMPLEXITIES.find(row => row.complexity === next)?.analyticsName;
    Analytics.reportEvent('level_changed', { trigger: OtherTriggers.LEVEL_COMPLETE, level });
  };

  return (
    <View style={isUpright ? styles.pile : styles.row}>
      <ZImage source={require('../images/finish-shadow@opt.png')} style={styles.shadow} />
      <Animated.View style={[styles.leaping, isUpright && styles.shrinking]}>
        <ZImage
          source={require('../images/cheering-cub@opt.png')}
          resizeMode="contain"
          style={[styles.cub, isUpright && styles.shrinking]}
        />
      </Animated.View>
      <View style={[styles.column, isUpright && styles.middle]}>
        <Text style={[styles.title, isUpright && styles.centered]}>{t('course:dashboardV3.finish.title')}</Text>
        <Text style={[styles.subtitle, isUpright && styles.centered]}>{t('course:dashboardV3.finish.subtitle')}</Text>
        <SoundOpacityTouchable style={styles.button} onPress={handleButtonPress}>
          <Text style={styles.label}>{t('course:dashboardV3.finish.buttonText')}</Text>
          <ZImage source={require('../images/arrow-right-green-30@opt.png')} style={styles.arrow} />
        </SoundOpacityTouchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: GAP },
  /** Fills the room between the topic's name and the tabs. */
  pile: {
    position: 'absolute',
    top: '50%',
    bottom: ACTIVE_TAB_SIZE + moderateScale(SPACING.small),
    alignItems: 'center',
    gap: moderateScale(SPACING.tiny),
    marginTop: -roomScale(90),
  },
  shadow: { position: 'absolute', width: moderateScale(576), height: moderateScale(276) },
  cub: { width: CUB_WIDTH, height: moderateScale(196) },
  shrinking: { flexShrink: 1, minHeight: 0 },
  leaping: {
    transformOrigin: '50% 100%',
    animationName: {
      '0%': { transform: [{ translateY: 0 }, { scaleY: 1 }] },
      '6%': { transform: [{ translateY: 0 }, { scaleY: 0.93 }] },
      '16%': { transform: [{ translateY: moderateScale(-16) }, { scaleY: 1.02 }] },
      '26%': { transform: [{ translateY: 0 }, { scaleY: 0.95 }] },
      '36%': { transform: [{ translateY: moderateScale(-9) }, { scaleY: 1.01 }] },
      '46%': { transform: [{ translateY: 0 }, { scaleY: 0.98 }] },
      '52%': { transform: [{ translateY: 0 }, { scaleY: 1 }] },
      '100%': { transform: [{ translateY: 0 }, { scaleY: 1 }] },
    },
    animationDuration: 2200,
    animationIterationCount: 'infinite',
  },
  column: { alignItems: 'flex-start', maxWidth: TEXT_WIDTH, gap: moderateScale(SPACING.small) },
  middle: { alignItems: 'center' },
  centered: { textAlign: 'center' },
  title: { ...textObject('black', 'large', 'header'), color: 'white' },
  subtitle: { ...textObject('bold', 'small', 'text'), color: 'white' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    height: moderateScale(54),
    paddingHorizontal: moderateScale(SPACING.medium),
    borderRadius: moderateScale(27),
    backgroundColor: 'white',
  },
  label: { ...textObject('bold', 'regular', 'header'), flexShrink: 1, color: TEXT },
  arrow: { width: moderateScale(30), height: moderateScale(30) },
});
