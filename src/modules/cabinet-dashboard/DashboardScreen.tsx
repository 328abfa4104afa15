/*
 * Puts the dashboard together around one active topic. The topics are filtered by the age level
 * and goal in the store, and the route's parameter picks the active one, so a tab changes the
 * topic by setting that parameter. The topic's body and the footer share a ref, through which the
 * tabs can reach the body. Overlays are switched by local state, and boxes deeper in the tree
 * reach two of them through the context. Side effects of a visit are kept apart in `useVisits`.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { AchievementService } from '#/core/collections/AchievementService';
import type { Topic } from '#/core/content/Topic';
import { deviceEvents } from '#/core/deviceEvents';
import { ModalService } from '#/core/modals/ModalService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { Storage } from '#/core/storage/Storage';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { DashboardService } from '#/core/training/DashboardService';
import { Background } from '#/shared/catalogue/Background';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { RATE_TRIGGERS } from '#/shell/RateService';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { ComplexityChooser } from './components/ComplexityChooser';
import { DashboardFooter } from './components/DashboardFooter';
import { DashboardHeader } from './components/DashboardHeader';
import { LocaleSwitcher } from './components/LocaleSwitcher';
import { ColoringBlock } from './components/rewards/explanations/ColoringBlock';
import { PresentInfo } from './components/rewards/explanations/PresentInfo';
import { StickerPresent } from './components/rewards/opening/StickerPresent';
import { SituationalCard } from './components/rewards/SituationalCard';
import { TopicBody } from './components/TopicBody';
import { TopicTitle } from './components/TopicTitle';
import { DashboardContext } from './DashboardContext';
import type { TopicBodyHandle } from './logic/useFade';
import { useTopicList } from './useTopicList';

/** The child's home: the topics as tabs, and the active one's cards. */
export function DashboardScreen() {
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'Dashboard'>, 'Dashboard'>>();
  const navigation = useNavigation();
  const { topics, version, hasFailed, askAgain } = useTopicList();
  const tl = useAppSelector(state => state.course.tl);
  const goal = useAppSelector(state => state.course.goal);
  const user = useAppSelector(state => state.auth.user);
  const [isChooserOpen, setIsChooserOpen] = useState(false);
  // The two functions given to the context are plain state setters: despite their names they set
  // the value they get and don't flip the current one.
  const [isColoringBlockShown, toggleColoringBlock] = useState(false);
  const [isPresentInfoShown, togglePresentInfo] = useState(false);
  const logicRef = useRef<TopicBodyHandle>(null);
  const { top } = useSafeArea();

  const hasPagesToEarn = useExperiment('coloringAsReward');
  const hasPresents = useExperiment('presentFunctionality');
  const hasTrackPresents = useExperiment('rewardsInLevelTrack');
  // One of the three experiments is enough. The result decides between two things below: children
  // who win presents get `StickerPresent`, the others `SituationalCard`. A child who earns pages
  // but wins no presents gets both.
  const winsPresents = Boolean(hasPresents || hasTrackPresents || user?.experiments.kOnePuzzleInBlock);

  const available = topics.filter(topic => topic.isAvailableForTLAndGoal(tl, goal));
  // The parameter may be a text, so it's converted before the strict comparison. A missing one
  // becomes NaN, which equals no id, and the first available topic is taken instead. The same
  // happens when the age level or goal changes and the chosen topic is no longer available.
  const chosen = available.find(({ id }) => id === Number(params?.activeTopicId));
  const activeTopic = chosen ?? available[0];
  // Until there is a topic, the raw parameter is used, so that the background can already fit the
  // topic that is about to open.
  const activeTopicId = activeTopic?.id ?? params?.activeTopicId;
  const setActiveTopic = useCallback((id: number) => navigation.setParams({ activeTopicId: id }), [navigation]);

  // Set only while the parameter doesn't name an available topic. If the first one has the id 7,
  // the effect writes 7 into the parameter; on the next render `chosen` is found, this becomes
  // undefined and the effect has nothing more to do.
  const idToName = chosen ? undefined : activeTopic?.id;
  useEffect(() => {
    if (!idToName) return;
    // If the topics were loaded before the screen, the navigator isn't ready yet and would lose the new parameter.
    const timer = setTimeout(() => setActiveTopic(idToName));
    // Drops a pending change when the fallback topic changes or the screen goes away, so that an
    // outdated id isn't written.
    return () => clearTimeout(timer);
  }, [idToName, setActiveTopic]);
  useVisits(activeTopic);

  // The two explanations stand after the screen's view, so they are drawn over it and aren't
  // clipped by its `overflow`. They are still inside the context and can reach the function that
  // hides them.
  return (
    <DashboardContext value={{ toggleColoringBlock, togglePresentInfo }}>
      <View style={styles.screen}>
        {Number(activeTopicId) !== LOGIC_TOPIC_ID && <Background activeTopicId={activeTopicId} />}
        <DashboardHeader />
        {activeTopic ? (
          <TopicBody topic={activeTopic} topics={available} version={version} logicRef={logicRef} />
        ) : (
          <Waiting isOnDark hasFailed={hasFailed} onRetry={askAgain} />
        )}
        <DashboardFooter
          topics={available}
          activeTopicId={activeTopicId}
          setActiveTopic={setActiveTopic}
          logicRef={logicRef}
        />
        {activeTopic && <TopicTitle topic={activeTopic} onChooseComplexity={() => setIsChooserOpen(!isChooserOpen)} />}
        {(Boolean(hasPagesToEarn) || winsPresents) && <StickerPresent />}
        {!winsPresents && <SituationalCard />}
        {isChooserOpen && <ComplexityChooser onClose={() => setIsChooserOpen(false)} />}
        {user?.isAdmin() && (
          <LocaleSwitcher
            style={[styles.locales, { top: top + moderateScale(SPACING.small) }]}
            onLocaleChanged={() => deviceEvents.emit('refresh-course', undefined)}
          />
        )}
      </View>
      {isColoringBlockShown && <ColoringBlock />}
      {isPresentInfoShown && <PresentInfo />}
    </DashboardContext>
  );
}

/** Does what has to happen each time the child comes to the dashboard or to one of its topics. */
function useVisits(topic: Topic | undefined): void {
  const isFocused = useIsFocused();
  // Code outside the tree reads the id from the service; the header, for one, passes it to the
  // profile. It doesn't depend on the focus, so the id stays while another screen covers a
  // dashboard that is still mounted.
  useEffect(() => {
    DashboardService.activeTopicId = topic?.id;
    return () => {
      DashboardService.activeTopicId = undefined;
    };
  }, [topic?.id]);

  // The topic isn't a dependency here: achievements and the rating are considered on each return
  // to the screen, but not when the child just changes tabs.
  useEffect(() => {
    if (!isFocused) return;
    AchievementService.showAchievements();
    const trigger = { trigger: RATE_TRIGGERS.COMPLETED_TASKS_COUNT };
    ModalService.tryToActivateModal('RateModal', trigger, trigger);
  }, [isFocused]);

  // Runs when the screen gains focus and when the topic changes while it has it. Before the topics
  // are loaded there is nothing to report.
  useEffect(() => {
    if (isFocused && topic) {
      reportDashboardEvent(topic.id).catch(() => {
        // Only a report is lost.
      });
    }
  }, [isFocused, topic]);
}

/**
 * The first event goes out before the storage is asked, so it doesn't depend on it. The second
 * needs the answer and is lost if reading fails.
 */
async function reportDashboardEvent(id: number): Promise<void> {
  Analytics.reportDisposableEvent('dashboard_showed', { theme_id: id });
  const key = `topic:${id}_showed`;
  const wasShown = await Storage.getItem(key);
  Analytics.reportEvent('dashboard_showed', { theme_id: id, is_first_for_theme: !wasShown });
  // Written after the report, as the flag must still be missing on the first visit. For topic 7
  // the first visit finds nothing under 'topic:7_showed' and reports true, then stores 1; later
  // visits report false. If writing fails, the next visit counts as the first again.
  if (!wasShown) await Storage.setItem(key, 1);
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: '#7446EE' },
  locales: { position: 'absolute', zIndex: 100, alignSelf: 'center', width: moderateScale(132) },
});
