import { StyleSheet, View } from 'react-native';
import { CONFIG } from '#/core/config/ageLevels';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { durationSecondsConverter } from '#/core/utilities/durationSecondsConverter';
import { TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { BarRow } from '../BarRow';
import { BLUE } from '../colors';
import { getPercentage } from '../progress';
import { TabHead, TabPage } from '../TabPage';
import { useFreshNumbers } from '../useFreshNumbers';
import { useReportPage } from '../useReportPage';
import { type TabParams, useZoneNavigation } from '../zoneRoutes';
import { getTopicProgramme, getTopicsForAge } from './programme';
import { LogicTile, TopicTile } from './tiles';
import { useProgramme } from './useProgramme';

/** What the child learns at the chosen age. */
export function ProgramScreen({ route: { params } }: { route: { params?: TabParams } }) {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();
  const { tl, topics, logic, durationStats, isLoaded, hasFailed, retry } = useProgramme();
  const age = CONFIG.find(level => level.tl === tl) ?? CONFIG[0];
  useReportPage('program', params?.trigger);
  useFreshNumbers();

  return (
    <TabPage
      head={
        <TabHead
          title={t('personal:ProgramScreen.title')}
          subtitle={t('personal:ProgramScreen.subtitle')}
          choice={age.title(t)}
          onChoose={() =>
            ModalService.tryToActivateModal('ProgramFilterVerticalModal', { trigger: ParentZoneTriggers.PZ_PROGRAM })
          }
        />
      }
    >
      <View style={styles.header}>
        <Text style={styles.title}>{t('personal:ProgramScreen.bodyTitle')}</Text>
        <SoundOpacityTouchable
          style={styles.settings}
          onPress={() => navigation.navigate('ContentFilterVerticalScreen')}
        >
          <Text style={styles.settingsText}>{t('settings:SettingsScreen.contentSettings')}</Text>
        </SoundOpacityTouchable>
      </View>
      {isLoaded ? (
        <View>
          <BarRow
            picture={<LogicTile />}
            title={t('personal:ProgramScreen.logic')}
            value={getPercentage(logic.progress)}
            text={`${logic.progress.completed} / ${logic.progress.total}`}
            onPress={() => navigation.navigate('ProgramLogicDetails')}
          />
          {getTopicsForAge(topics, tl).map(topic => {
            const { progress, duration } = getTopicProgramme(topic, tl, durationStats);
            return (
              <BarRow
                key={topic.id}
                picture={<TopicTile topic={topic} />}
                title={topic.name}
                value={getPercentage(progress)}
                text={progress.total ? `${progress.completed} / ${progress.total}` : durationSecondsConverter(duration)}
                onPress={() => navigation.navigate('ProgramDetails', { topicId: topic.id })}
              />
            );
          })}
        </View>
      ) : (
        <Waiting hasFailed={hasFailed} onRetry={retry} />
      )}
    </TabPage>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: moderateScale(SPACING.small),
  },
  title: { ...textObject('bold', 'medium'), color: TEXT },
  settings: { justifyContent: 'center', minHeight: moderateScale(44) },
  settingsText: { ...textObject('bold', 'small'), color: BLUE },
});
