/*
 * Shows a bottom sheet with the problems of the thread that the store holds, and starts training
 * on the one that is pressed. The thread is fetched by its id and tenant, and until its problems
 * arrive the sheet shows Waiting, which can also retry. The problems are then filtered by the
 * complexity of the active tab, cut into rows by toRows and drawn by a FlatList, each with its
 * Preview. A press goes to open, which closes the sheet and then navigates.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { CONFIG } from '#/core/config/ageLevels';
import type { ThreadProblem } from '#/core/content/Thread';
import { Complexity } from '#/core/content/targetLessons';
import { InfoTabsNames } from '#/core/enums';
import { i18n, useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { toPixels } from '#/core/training/PreloadService';
import { ThreadService } from '#/core/training/ThreadService';
import { BottomSheet } from '#/shared/BottomSheet';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { useSafeValue } from '#/shared/hooks/useSafeValue';
import { RowItem } from '#/shared/RowItem';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { type BasicTab, ZBasicTabs } from '#/shared/ZBasicTabs';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { useIsNarrow } from '../useIsNarrow';

interface ThreadTasksModalProps {
  /**
   * An empty string counts as no tenant: items then get the LOGIC type and tabs may show. With a
   * tenant they get the COURSES type and there are no tabs.
   */
  tenant: string;
  /**
   * Called by the backdrop and the close button, and also just before a chosen problem is opened.
   */
  onClose: () => void;
}

export const TaskComplexity = {
  BASIS: Complexity.Easy,
  ADVANCED: Complexity.Hard,
  EXPERT: Complexity.Expert,
} as const;

/**
 * Each name is a function, so the text is looked up when it is called and not when the module
 * loads, and it follows the language set by then. The first entry is the tab that is active when
 * the sheet opens.
 */
const TABS: readonly BasicTab<Complexity>[] = [
  { id: TaskComplexity.BASIS, name: () => i18n.t('course:LogicComplexitiesScreen.complexity1') },
  { id: TaskComplexity.ADVANCED, name: () => i18n.t('course:LogicComplexitiesScreen.complexity2') },
  { id: TaskComplexity.EXPERT, name: () => i18n.t('course:LogicComplexitiesScreen.complexity3') },
];

const LAYER_IN = FadeIn.duration(500);
/**
 * The delay comes on top of the duration, so the layer needs 600 ms to leave, against 500 ms to
 * appear.
 */
const LAYER_OUT = FadeOut.duration(500).delay(100);

/** The problems of the current course, to choose from. */
export function ThreadTasksModal(props: ThreadTasksModalProps) {
  const { tenant, onClose } = useSafeValue(props);
  const { t } = useTranslation();
  const frame = useModalFrame();
  useCloseOnBack(onClose);
  const { left, right } = useSafeArea();
  // Both values are read with getState and not through a selector, so a change in the store
  // doesn't by itself render the sheet again.
  const { thread, tl } = useSafeValue({
    thread: appStore.getState().training.thread,
    tl: appStore.getState().course.tl,
  });
  // Without a thread the id is undefined, which keeps the query disabled: problems stays undefined
  // and Waiting stays on screen.
  const { data: problems, isError, refetch } = useThreadProblems(thread?.id, tenant);
  const [activeTab, setActiveTab] = useState(TABS[0]);
  const columns = useIsNarrow() ? 1 : 2;
  // Tabs need two things: no tenant, and a level in CONFIG that has the tl of the current course
  // and defines complexities.
  const hasTabs = !tenant && CONFIG.some(level => level.tl === tl && level.complexities);

  // The guard comes before onClose, so pressing a problem without an id leaves the sheet open and
  // navigates nowhere. Otherwise the sheet is closed first, and the training screen gets the ids
  // of the thread that was read while rendering.
  const open = ({ id }: ThreadProblem) => {
    if (!id || !thread) return;
    onClose();
    const { id: threadId, topicId } = thread;
    NavigationService.navigate('Training', { topicId, problemId: id, threadId, tenant, fromPersonal: true });
  };

  // The backdrop button fills the layer and stands before the sheet, so the sheet is drawn over it
  // and only the area beside the sheet closes on a press. The round close button stands outside
  // both conditions on problems, so it is there during loading and after a failure too.
  return (
    <Animated.View {...frame} entering={LAYER_IN} exiting={LAYER_OUT} style={styles.layer}>
      <SoundTouchable accessibilityLabel={t('shared:close')} style={StyleSheet.absoluteFill} onPress={onClose} />
      <BottomSheet scrollableContent style={styles.sheet}>
        {!problems && <Waiting hasFailed={isError} onRetry={refetch} style={styles.waiting} />}
        {problems && (
          <View style={[styles.content, { paddingLeft: left, paddingRight: right }]}>
            <Text role="heading" style={styles.title}>
              {thread?.name}
            </Text>
            {hasTabs && (
              <ZBasicTabs
                tabs={TABS}
                activeTab={activeTab}
                setActiveTab={setActiveTab}
                wrapperStyles={styles.tabs}
                activeTabStyle={styles.activeTab}
                activeTextStyles={styles.activeLabel}
              />
            )}
            <FlatList
              data={toRows(
                problems.filter(({ complexity }) => complexity === activeTab.id),
                columns,
              )}
              keyExtractor={([first]) => String(first.id)}
              renderItem={({ item: row }) => (
                <View style={styles.row}>
                  {row.map(problem => (
                    <RowItem
                      key={problem.id}
                      imageComponent={<Preview problem={problem} />}
                      title={thread?.name}
                      type={tenant ? InfoTabsNames.COURSES : InfoTabsNames.LOGIC}
                      wrapperStyles={styles.item}
                      onPress={() => open(problem)}
                    />
                  ))}
                  {row.length < columns && <View style={styles.item} />}
                </View>
              )}
              ListEmptyComponent={
                <Text style={styles.empty}>{t('personal:StatisticsScreen.noTasksForThisComplexity')}</Text>
              }
              windowSize={5}
              removeClippedSubviews={false}
              scrollEventThrottle={16}
              showsVerticalScrollIndicator={false}
              style={styles.list}
              contentContainerStyle={styles.listEnd}
            />
          </View>
        )}
        <SoundTouchable
          enableHaptic={false}
          accessibilityLabel={t('shared:close')}
          style={[styles.close, { left: moderateScale(SPACING.regular) + left }]}
          onPress={onClose}
        >
          <ZImage source={require('#/shared/images/close-24@opt.png')} style={styles.closePicture} />
        </SoundTouchable>
      </BottomSheet>
    </Animated.View>
  );
}

/** Read anew whenever the list is opened: the child has solved more since. */
const useThreadProblems = (threadId: number | undefined, tenant: string) =>
  useQuery({
    queryKey: ['thread-problems', tenant, threadId],
    // The key holds the tenant as well as the thread, so equal thread ids of two tenants don't
    // share a result. Number() only satisfies the type: enabled keeps the query from starting by
    // itself while the id is missing or 0.
    queryFn: async () => {
      const query = { onlyJpeg: true, withProblemPreview: true, withProblems: true };
      return (await ThreadService.loadThread(Number(threadId), query, tenant)).getProblemsAsArray();
    },
    enabled: Boolean(threadId),
    gcTime: 0,
  });

/**
 * Cuts the list into rows and keeps its order: five problems in two columns give rows of 2, 2 and
 * 1, and the short row is filled up with an empty view so that its item keeps its width. No
 * problems give no rows, which makes the FlatList show its empty text. A row is never empty, so
 * keyExtractor can rely on its first problem. The step must be above 0, or the loop wouldn't end.
 */
function toRows(problems: ThreadProblem[], columns: number): ThreadProblem[][] {
  const rows: ThreadProblem[][] = [];
  for (let start = 0; start < problems.length; start += columns) rows.push(problems.slice(start, start + columns));
  return rows;
}

/**
 * Without a preview address the frame is still drawn at full size, so the titles of all items
 * start at the same place.
 */
function Preview({ problem: { preview } }: { problem: ThreadProblem }) {
  return (
    <View style={styles.frame}>
      <View style={styles.preview}>
        {preview?.url ? (
          <ZImage source={toPixels(preview.url, 100)} resizeMode="contain" style={styles.preview} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * Two styles do double duty: item sizes both a problem and the filler of a short row, which keeps
 * the columns equal, and preview sizes both the picture and the box that holds its place.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: {
    height: moderateScale(290),
    paddingTop: moderateScale(SPACING.regular),
    paddingHorizontal: moderateScale(29),
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
  },
  waiting: { flex: 1 },
  content: { flex: 1, width: '100%', alignItems: 'center' },
  title: {
    ...textObject('bold', 'medium'),
    marginBottom: moderateScale(SPACING.regular),
    color: TEXT,
    textAlign: 'center',
  },
  tabs: { maxWidth: moderateScale(357), marginBottom: moderateScale(SPACING.regular) },
  activeTab: { borderRadius: moderateScale(30), backgroundColor: '#FFFFFF' },
  activeLabel: { color: TEXT },
  list: { width: '100%' },
  listEnd: { paddingBottom: moderateScale(SPACING.medium) },
  row: { flexDirection: 'row', justifyContent: 'center' },
  item: { flex: 1, marginHorizontal: moderateScale(21) },
  frame: {
    marginRight: moderateScale(SPACING.small),
    padding: moderateScale(SPACING.tiny),
    borderRadius: moderateScale(18),
    borderWidth: 1,
    borderColor: PALE_BLUE,
    backgroundColor: '#FFFFFF',
  },
  preview: { width: moderateScale(42), height: moderateScale(42) },
  empty: {
    ...textObject('regular', 'regular', 'text'),
    alignSelf: 'center',
    maxWidth: moderateScale(342),
    marginTop: moderateScale(59),
    fontSize: moderateScale(16),
    color: GREY,
    textAlign: 'center',
  },
  close: { position: 'absolute', top: moderateScale(SPACING.regular) },
  closePicture: { width: moderateScale(24), height: moderateScale(24) },
});
