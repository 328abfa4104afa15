import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { File } from '#/core/content/File';
import { InfoTabsNames, ParentZoneTriggers, ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { BottomSheet } from '#/shared/BottomSheet';
import { TEXT } from '#/shared/colors';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { PARENT_ZONE_TOPIC_ID } from '#contract/ids';
import type { DayPassingRecord } from '#contract/problem';
import { PictureFrame } from '../PictureFrame';
import { useZoneNavigation } from '../zoneRoutes';

interface Props {
  problem: DayPassingRecord['problem'];
  /** The list from which the puzzle was chosen, for analytics. */
  typeEvent: string;
  onClose: () => void;
}

const LAYER_IN = FadeIn.duration(500);
const LAYER_OUT = FadeOut.duration(500).delay(100);

/** Offers parents to open a puzzle that their child has solved, or its topic. */
export function SolvedPuzzleSheet({ problem, typeEvent, onClose }: Props) {
  const { t } = useTranslation();
  const frame = useModalFrame();
  const { right } = useSafeArea();
  const navigation = useZoneNavigation();
  const thread = problem.threads?.[0];
  useCloseOnBack(onClose);
  useEffect(() => {
    Analytics.reportEvent('pz_progress_popup_showed');
  }, []);

  const openPuzzle = () => {
    if (!thread) return;
    Analytics.reportEvent('pz_progress_popup_pressed', { button: 'puzzle' });
    NavigationService.navigate('Training', {
      topicId: PARENT_ZONE_TOPIC_ID,
      problemId: problem.id,
      threadId: thread.id,
      trigger: ParentZoneTriggers.PARENT_ZONE,
      fromPersonal: true,
    });
    onClose();
  };
  const openTopic = () => {
    if (!thread) return;
    Analytics.reportEvent('pz_progress_popup_pressed', { button: 'thread' });
    navigation.navigate('CourseTasks', {
      threadId: thread.id,
      topicId: thread.topicId,
      screenTitle: thread.name || problem.name,
      type: InfoTabsNames.LOGIC,
      typeEvent,
    });
    onClose();
  };

  return (
    <Animated.View {...frame} entering={LAYER_IN} exiting={LAYER_OUT} style={styles.layer}>
      <SoundTouchable accessibilityLabel={t('shared:close')} style={StyleSheet.absoluteFill} onPress={onClose} />
      <BottomSheet style={styles.sheet}>
        <PictureFrame isPuzzle size={96} file={new File(problem.preview)} />
        <Text role="heading" style={styles.title}>
          {problem.name}
        </Text>
        <ZBasicButton
          type={ZBasicButtonTypes.PRIMARY}
          size={ZBasicButtonSizes.REGULAR}
          text={t('personal:calendar.PassingModal.openThread')}
          disabled={!thread}
          onButtonPress={openPuzzle}
        />
        <ZBasicButton
          type={ZBasicButtonTypes.SECONDARY}
          size={ZBasicButtonSizes.REGULAR}
          text={t('personal:calendar.PassingModal.openCategory')}
          disabled={!thread}
          buttonStyles={styles.second}
          onButtonPress={openTopic}
        />
        <SoundTouchable
          accessibilityLabel={t('shared:close')}
          style={[styles.close, { right: moderateScale(SPACING.tiny) + right }]}
          onPress={onClose}
        >
          <ZImage source={require('#/shared/images/close-24@opt.png')} style={styles.cross} />
        </SoundTouchable>
      </BottomSheet>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: {
    paddingTop: moderateScale(SPACING.big),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderTopLeftRadius: moderateScale(SPACING.medium),
    borderTopRightRadius: moderateScale(SPACING.medium),
  },
  title: {
    ...textObject('bold', 'medium'),
    marginTop: moderateScale(SPACING.small),
    marginBottom: moderateScale(SPACING.big),
    color: TEXT,
    textAlign: 'center',
  },
  second: { marginTop: moderateScale(SPACING.small) },
  close: { position: 'absolute', top: moderateScale(SPACING.tiny), padding: moderateScale(SPACING.small) },
  cross: { width: moderateScale(24), height: moderateScale(24) },
});
