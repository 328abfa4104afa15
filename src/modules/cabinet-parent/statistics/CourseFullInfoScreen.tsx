import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { File } from '#/core/content/File';
import { InfoTabsNames } from '#/core/enums';
import { i18n, useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import { GREY, TEXT } from '#/shared/colors';
import { RowItem } from '#/shared/RowItem';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { type BasicTab, ZBasicTabs } from '#/shared/ZBasicTabs';
import { ZImage } from '#/shared/ZImage';
import type { DayPassingRecord } from '#contract/problem';
import { CourseTile } from '../CourseTile';
import { DetailsPage, PageTitle } from '../DetailsPage';
import { formatDay, isToday } from '../dates';
import { FactsBand } from '../FactsBand';
import { PictureFrame } from '../PictureFrame';
import { useZoneNavigation } from '../zoneRoutes';
import { CATEGORIES } from './categories';
import { type CourseOfDay, getCoursesOfDay, getGamesOfDay } from './dayRows';
import { getCategoriesTotalDuration, getDurationText, SECONDS_IN_MINUTE } from './durations';
import { SolvedPuzzleSheet } from './SolvedPuzzleSheet';
import { usePassingsOfDay } from './usePassingsOfDay';

/** What the child did in one category on the selected day. */
export function CourseFullInfoScreen({ route: { params } }: { route: { params: { type: InfoTabsNames } } }) {
  if (params.type === InfoTabsNames.GAMES) return <GamesOfDay />;
  if (params.type === InfoTabsNames.COURSES) return <CoursesOfDay />;
  return <PuzzlesOfDay />;
}

/** The category and the day, with the number of games or puzzles (`count`, once it is known) and the time. */
function DayHead({ type, count }: { type: InfoTabsNames; count?: number }) {
  const { t } = useTranslation();
  const { date, selectedDayState } = useAppSelector(state => state.parentZone.calendarInfo);
  const { color, image } = CATEGORIES.find(({ id }) => id === type) ?? CATEGORIES[0];
  const counted = type === InfoTabsNames.GAMES ? 'gamesPlayed' : 'tasksSolved';
  const seconds = getCategoriesTotalDuration(selectedDayState?.durationStats)[type];
  return (
    <>
      <PageTitle
        picture={<ZImage source={image} style={styles.icon} />}
        color={color}
        title={t(`personal:calendar.DayInfo.${type}`)}
        subtitle={date ? formatDay(date) : undefined}
      />
      <FactsBand
        facts={[
          { name: `${t(`personal:StatisticsScreen.${counted}`)}:`, value: count ?? '' },
          { name: `${t('personal:StatisticsScreen.timeSpent')}:`, value: getDurationText(seconds) },
        ]}
      />
    </>
  );
}

function useReportProgress(category: InfoTabsNames, type: 'mistake' | 'first_try'): void {
  const date = useAppSelector(state => state.parentZone.calendarInfo.date);
  const day = date && isToday(date) ? 'today' : 'not_today';
  // biome-ignore lint/correctness/useExhaustiveDependencies: midnight is no event
  useEffect(() => {
    Analytics.reportEvent('pz_progress_showed', { category, date: day, type }, ['appsFlyer']);
  }, [category, type]);
}

function GamesOfDay() {
  const { t } = useTranslation();
  const durationStats = useAppSelector(state => state.parentZone.calendarInfo.selectedDayState?.durationStats);
  const games = getGamesOfDay(durationStats);
  useReportProgress(InfoTabsNames.GAMES, 'mistake');

  const describe = (seconds: number) =>
    seconds < SECONDS_IN_MINUTE
      ? t('personal:StatisticsScreen.secondsInGame', { count: seconds })
      : t('personal:StatisticsScreen.minutesInGame', { count: Math.floor(seconds / SECONDS_IN_MINUTE) });

  return (
    <DetailsPage
      data={games}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, seconds } }) => {
        const game = GAMES_CONFIG[id]?.();
        return (
          <RowItem
            type={InfoTabsNames.GAMES}
            imageComponent={<RowPicture picture={<CourseTile view={game?.view} />} />}
            title={game?.name()}
            subtitle={describe(seconds)}
          />
        );
      }}
    >
      <DayHead type={InfoTabsNames.GAMES} count={games.length} />
    </DetailsPage>
  );
}

function CoursesOfDay() {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();
  const threads = useAppSelector(state => state.course.sideCoursesThreads);
  const durationStats = useAppSelector(state => state.parentZone.calendarInfo.selectedDayState?.durationStats);
  const { passings, isLoaded, hasFailed, retry } = usePassingsOfDay(InfoTabsNames.COURSES);
  useReportProgress(InfoTabsNames.COURSES, 'mistake');

  const open = ({ id, topicId, name, timeSpent }: CourseOfDay) =>
    navigation.navigate('CourseTasks', {
      threadId: id,
      topicId,
      screenTitle: name,
      duration: timeSpent,
      type: InfoTabsNames.COURSES,
    });

  return (
    <DetailsPage
      data={getCoursesOfDay(passings, threads, durationStats)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <RowItem
          type={InfoTabsNames.COURSES}
          imageComponent={<RowPicture picture={<CourseTile view={item.view} />} />}
          title={item.name}
          subtitle={getDurationText(item.timeSpent)}
          onPress={() => open(item)}
        />
      )}
      ListEmptyComponent={
        isLoaded ? (
          <Text style={styles.empty}>{t('personal:StatisticsScreen.noSolvedTasks')}</Text>
        ) : (
          <Waiting hasFailed={hasFailed} onRetry={retry} />
        )
      }
    >
      <DayHead type={InfoTabsNames.COURSES} count={isLoaded ? passings.length : undefined} />
    </DetailsPage>
  );
}

type Attempt = 'mistake' | 'first_try';

const TABS: readonly BasicTab<Attempt>[] = [
  { id: 'mistake', name: () => i18n.t('personal:StatisticsScreen.withMistakes') },
  { id: 'first_try', name: () => i18n.t('personal:StatisticsScreen.fromFirstAttempt') },
];

function PuzzlesOfDay() {
  const { t } = useTranslation();
  const day = usePassingsOfDay(InfoTabsNames.LOGIC);
  const [chosen, setChosen] = useState<BasicTab<Attempt>>();
  const [puzzle, setPuzzle] = useState<DayPassingRecord['problem']>();
  // Until the parent chooses a tab, the first one that isn't empty is shown.
  const [mistakes, firstTry] = TABS;
  const tab = chosen ?? (!day.withMistakes.length && day.withoutMistakes.length ? firstTry : mistakes);
  const isFirstTry = tab.id === 'first_try';
  useReportProgress(InfoTabsNames.LOGIC, tab.id);

  return (
    <View style={styles.screen}>
      <DetailsPage
        data={isFirstTry ? day.withoutMistakes : day.withMistakes}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { problem } }) => (
          <RowItem
            type={InfoTabsNames.LOGIC}
            imageComponent={
              <RowPicture picture={<PictureFrame isPuzzle size={36} file={new File(problem?.preview)} />} />
            }
            title={problem?.name}
            onPress={() => setPuzzle(problem)}
          />
        )}
        ListEmptyComponent={
          day.isLoaded ? (
            <Text style={styles.empty}>
              {t(
                `personal:StatisticsScreen.${isFirstTry ? 'noSolvedTasksFromFirstAttempt' : 'noSolvedTasksWithMistakes'}`,
              )}
            </Text>
          ) : (
            <Waiting hasFailed={day.hasFailed} onRetry={day.retry} />
          )
        }
      >
        <DayHead type={InfoTabsNames.LOGIC} count={day.isLoaded ? day.passings.length : undefined} />
        {day.isLoaded && (
          <ZBasicTabs
            tabs={TABS}
            activeTab={tab}
            setActiveTab={setChosen}
            activeTabStyle={styles.activeTab}
            textStyles={styles.tabLabel}
            activeTextStyles={styles.activeTabLabel}
          />
        )}
      </DetailsPage>
      {puzzle && <SolvedPuzzleSheet problem={puzzle} typeEvent={tab.id} onClose={() => setPuzzle(undefined)} />}
    </View>
  );
}

const RowPicture = ({ picture }: { picture: ReactNode }) => <View style={styles.picture}>{picture}</View>;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  icon: { width: moderateScale(60), height: moderateScale(60) },
  picture: { marginRight: moderateScale(SPACING.small) },
  empty: {
    ...textObject('regular', 'regular', 'text'),
    marginTop: moderateScale(SPACING.big),
    color: GREY,
    textAlign: 'center',
  },
  activeTab: { borderRadius: moderateScale(30), backgroundColor: 'white' },
  tabLabel: { color: GREY },
  activeTabLabel: { color: TEXT },
});
