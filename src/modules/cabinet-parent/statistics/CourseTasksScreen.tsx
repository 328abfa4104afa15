import { useFocusEffect } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import type { Thread } from '#/core/content/Thread';
import { InfoTabsNames, ParentZoneTriggers } from '#/core/enums';
import { useZDQuery } from '#/core/http/useZDQuery';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { ThreadService } from '#/core/training/ThreadService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { GREY, TEXT } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { RowItem } from '#/shared/RowItem';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { PARENT_ZONE_TOPIC_ID } from '#contract/ids';
import { CourseTile } from '../CourseTile';
import { BackButton, PageTitle } from '../DetailsPage';
import { dayOf, getNow, tellDate } from '../dates';
import { PictureFrame } from '../PictureFrame';
import type { ParentZoneRoutes } from '../zoneRoutes';
import { CATEGORIES } from './categories';
import { getDurationText } from './durations';
import { findCurrentRow, getTaskRows, type TaskRow } from './taskRows';

type Params = ParentZoneRoutes['CourseTasks'];

/** All puzzles of a course: solved earlier, solved today, and unsolved. */
export function CourseTasksScreen({ route: { params } }: { route: { params: Params } }) {
  const { threadId, type, typeEvent } = params;
  const { top, bottom } = useSafeArea();
  const isSide = type === InfoTabsNames.COURSES;
  const tenant = isSide ? SIDE_COURSES : '';
  const threads = useAppSelector(state => (isSide ? state.course.sideCoursesThreads : state.course.threads));
  const thread = threads.find(({ id }) => id === threadId);
  const { data: problems, isError, refetch } = useThreadProblems(threadId, tenant);
  const rows = getTaskRows(problems ?? [], dayOf(getNow()));
  const list = useCurrentRowInView(rows);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once a visit
  useEffect(() => {
    Analytics.reportEvent('pz_problem_list_showed', { category: type, type: typeEvent });
  }, []);

  return (
    <View style={[styles.screen, { paddingTop: top + moderateScale(SPACING.regular) }]}>
      <TasksHead params={params} thread={thread} count={problems?.length} />
      {problems ? (
        <FlatList
          ref={list}
          data={rows}
          keyExtractor={({ heading, problem }) => heading ?? String(problem?.id)}
          renderItem={({ item }) => <Task row={item} params={params} thread={thread} tenant={tenant} />}
          getItemLayout={(_, index) => ({ index, length: getHeight(rows[index]), offset: getOffset(rows, index) })}
          initialNumToRender={10}
          maxToRenderPerBatch={10}
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + moderateScale(SPACING.regular) }]}
        />
      ) : (
        <Waiting hasFailed={isError} onRetry={refetch} />
      )}
      <View style={styles.back}>
        <BackButton />
      </View>
    </View>
  );
}

/** Loaded at every visit: when the parent comes back from a puzzle, it may be solved. */
const useThreadProblems = (threadId: number | undefined, tenant: string) =>
  useZDQuery(
    {
      queryKey: ['tasksOfThread', tenant, threadId],
      queryFn: async () => {
        const query = { onlyJpeg: true, withProblemPreview: true, withProblems: true, isFinal: true };
        return (await ThreadService.loadThread(Number(threadId), query, tenant)).getProblemsAsArray();
      },
      enabled: threadId !== undefined,
    },
    threadId !== undefined,
  );

/** Scrolls to the current row (`findCurrentRow`) at each visit, and whenever its place changes. */
function useCurrentRowInView(rows: TaskRow[]) {
  const list = useRef<FlatList<TaskRow>>(null);
  const offset = getOffset(rows, findCurrentRow(rows));
  useFocusEffect(
    useCallback(() => {
      // The list can only scroll when its rows are laid out.
      const timer = setTimeout(() => list.current?.scrollToOffset({ offset, animated: false }));
      return () => clearTimeout(timer);
    }, [offset]),
  );
  return list;
}

interface HeadProps {
  params: Params;
  thread: Thread | undefined;
  /** The number of puzzles, once they are loaded. */
  count: number | undefined;
}

function TasksHead({ params: { type, screenTitle = '', duration }, thread, count }: HeadProps) {
  const { t } = useTranslation();
  const day = useAppSelector(state => state.parentZone.calendarInfo.selectedDayState?.date);

  const describeDuration = () => {
    if (!duration) return undefined;
    const when = tellDate(day ? dayjs(day) : getNow()).toLocaleLowerCase();
    return `${getDurationText(duration)} ${when}`;
  };

  const isSide = type === InfoTabsNames.COURSES;
  const drawPicture = () => {
    if (isSide) return <CourseTile view={thread?.view} scale={1.45} />;
    if (thread?.preview?.url) return <PictureFrame file={thread.preview} size={60} />;
    return <ZImage source={CATEGORIES[0].image} style={styles.icon} />;
  };
  return (
    <View style={styles.head}>
      {drawPicture()}
      <PageTitle
        title={screenTitle}
        subtitle={
          isSide ? describeDuration() : count === undefined ? ' ' : t('personal:StatisticsScreen.xTasks', { count })
        }
      />
    </View>
  );
}

interface TaskProps {
  row: TaskRow;
  params: Params;
  thread: Thread | undefined;
  tenant: string;
}

function Task({ row: { heading, problem, isOpen, isCurrent }, params, thread, tenant }: TaskProps) {
  const { t } = useTranslation();
  if (heading) return <Text style={styles.heading}>{t(`personal:StatisticsScreen.${heading}`)}:</Text>;
  if (!problem) return null;

  const solvedOn = problem.passing?.finishedAt;
  const sideTitle = solvedOn ? tellDate(dayjs(solvedOn)) : thread?.name;
  const open = () =>
    NavigationService.navigate('Training', {
      problemId: problem.id,
      threadId: params.threadId,
      topicId: PARENT_ZONE_TOPIC_ID,
      tenant,
      fromPersonal: true,
      trigger: ParentZoneTriggers.PARENT_ZONE,
    });

  return (
    <RowItem
      type={params.type}
      imageComponent={
        <View style={styles.picture}>
          {tenant && !problem.preview?.url ? (
            <CourseTile view={thread?.view} />
          ) : (
            <PictureFrame isPuzzle file={problem.preview} size={36} />
          )}
        </View>
      }
      title={tenant ? sideTitle : params.screenTitle}
      textStyles={{ color: isCurrent ? TEXT : GREY }}
      wrapperStyles={styles.row}
      onPress={isOpen ? open : undefined}
    />
  );
}

const ROW = moderateScale(70);
const HEADING = moderateScale(66);

const getHeight = ({ heading }: TaskRow) => (heading ? HEADING : ROW);
const getOffset = (rows: TaskRow[], index: number) =>
  rows.slice(0, index).reduce((offset, row) => offset + getHeight(row), 0);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  head: {
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.regular),
    paddingBottom: moderateScale(21),
  },
  back: { position: 'absolute', top: 0, left: 0 },
  icon: { width: moderateScale(60), height: moderateScale(60) },
  list: { flex: 1 },
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: moderateScale(420),
    paddingHorizontal: moderateScale(SPACING.regular),
  },
  heading: {
    ...textObject('bold', 'regular'),
    height: HEADING,
    paddingTop: moderateScale(SPACING.medium),
    color: TEXT,
  },
  row: { height: ROW, paddingVertical: moderateScale(SPACING.tiny) },
  picture: { marginRight: moderateScale(SPACING.small) },
});
