import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { InfoTabsNames } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { CategoryService } from '#/core/training/CategoryService';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { BarRow } from '../BarRow';
import { DetailsPage, PageTitle } from '../DetailsPage';
import { PictureFrame } from '../PictureFrame';
import { getPercentage } from '../progress';
import { getCategoriesTotalDuration } from '../statistics/durations';
import { useZoneNavigation } from '../zoneRoutes';
import { DurationStats } from './DurationStats';
import { groupThreads } from './groupThreads';
import { useProgramme } from './useProgramme';

/** The threads of the main course, grouped by the skill that they train. */
export function ProgramLogicDetailsScreen() {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();
  const { logic, durationStats } = useProgramme();
  const categories = useQuery({
    queryKey: ['parentCategories'],
    queryFn: () => CategoryService.loadCategories({ paginate: 0, onlyParents: true }),
  });
  const groups = groupThreads(logic.threads, categories.data ?? []);
  const title = t('personal:ProgramScreen.logic');

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once a visit
  useEffect(() => {
    Analytics.reportEvent('pz_theme_showed', { theme: title });
  }, []);

  return (
    <DetailsPage
      data={groups}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: group }) => (
        <View style={styles.group}>
          <Text role="heading" style={styles.name}>
            {group.name}
          </Text>
          {group.threads.map(({ thread, progress }) => (
            <BarRow
              key={thread.id}
              picture={<PictureFrame size={42} file={thread.preview} />}
              title={thread.name}
              value={getPercentage(progress)}
              text={`${progress.completed} / ${progress.total}`}
              onPress={() =>
                navigation.navigate('CourseTasks', {
                  threadId: thread.id,
                  screenTitle: thread.name,
                  topicId: LOGIC_TOPIC_ID,
                  type: InfoTabsNames.LOGIC,
                })
              }
            />
          ))}
        </View>
      )}
      ListEmptyComponent={
        categories.isSuccess ? null : <Waiting hasFailed={categories.isError} onRetry={categories.refetch} />
      }
    >
      <PageTitle
        picture={<ZImage source={require('../images/logic-icon-54@opt.png')} style={styles.icon} />}
        color="#FFE3A8"
        title={title}
      />
      <DurationStats progress={logic.progress} duration={getCategoriesTotalDuration(durationStats).logic} />
    </DetailsPage>
  );
}

const styles = StyleSheet.create({
  group: { marginBottom: moderateScale(SPACING.small) },
  name: { ...textObject('bold', 'medium'), marginVertical: moderateScale(SPACING.tiny), color: TEXT },
  icon: { width: moderateScale(60), height: moderateScale(60) },
});
