import { StyleSheet, View } from 'react-native';
import { ParentZoneTriggers, ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { Bar } from '../BarRow';
import { BLUE } from '../colors';
import { getTopicProgramme, getTopicsForAge } from '../programme/programme';
import { useProgramme } from '../programme/useProgramme';
import { getPercentage, sumProgress } from '../progress';
import { useZoneNavigation } from '../zoneRoutes';

/** Shows which share of the puzzles for its age the child has solved, with the same sums as the programme. */
export function TotalProgress() {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();
  const { tl, topics, logic, durationStats, isLoaded, hasFailed, retry } = useProgramme();
  const others = getTopicsForAge(topics, tl).map(topic => getTopicProgramme(topic, tl, durationStats).progress);
  const percentage = getPercentage(sumProgress([logic.progress, ...others]));

  return (
    <View style={styles.block}>
      {isLoaded ? (
        <>
          <View style={styles.header}>
            <Text style={styles.title}>{t('personal:StatisticsScreen.totalProgress')}</Text>
            <Text style={styles.title}>{percentage}%</Text>
          </View>
          <Bar value={percentage} color="#FFDF60" style={styles.track} />
        </>
      ) : (
        <Waiting isOnDark hasFailed={hasFailed} onRetry={retry} />
      )}
      <ZBasicButton
        type={ZBasicButtonTypes.SECONDARY_WHITE}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('personal:StatisticsScreen.detailedReport')}
        onButtonPress={() => navigation.navigate('Program', { trigger: ParentZoneTriggers.STATISTICS }, { pop: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: moderateScale(SPACING.small),
    padding: moderateScale(SPACING.regular),
    borderRadius: moderateScale(SPACING.medium),
    backgroundColor: BLUE,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: moderateScale(SPACING.small) },
  title: { ...textObject('bold', 'regular'), flexShrink: 1, color: 'white' },
  track: { width: '100%', height: moderateScale(18), backgroundColor: '#3A50B8' },
});
