/*
 * Holds the whole walk through the questions in one state: the answers, the id of the current step
 * and whether the walk is finished. Pages call `next`, `goForward` computes the new walk, and the
 * position derived from it drives the pager, the header and the page analytics. Going back takes
 * the route of the navigator's `beforeRemove` event, which is cancelled while there is an earlier
 * step. Once the walk is finished, registration starts and the navigator is reset to the progress
 * screen.
 */
import type { EventArg } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/store/appStore';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { BackArrow } from '../BackArrow';
import { PAGE_BOTTOM, PAGE_SIDE } from '../pageSizes';
import { Registration } from '../Registration';
import type { StartRoutes } from '../routes';
import { reportPageShown, reportPageTime } from '../usePageAnalytics';
import { StepPager } from './StepPager';
import { StepsProgressHeader } from './StepsProgressHeader';
import { goBack, goForward, type Walk } from './stepMachine';
import { STEPS } from './steps';

const BACK_PAUSE_MS = 400;

/** Asks the questions one by one and keeps the answers; after the last one the device gets its user. */
export function OnboardingStepsScreen({ navigation }: StackScreenProps<StartRoutes, 'Settings'>) {
  const { top, bottom } = useSafeArea();
  const [walk, setWalk] = useState<Walk>({ settings: {}, stepId: STEPS[0].id, isFinished: false });
  const wentBackAt = useRef(0);
  // The server's configuration may still arrive while the parent answers.
  const cohort = useAppSelector(() => STEPS.filter(step => step.inCohort()), shallowEqual);
  // Index in the full STEPS, which `renderPage` and the analytics need. The header gets an index
  // in `cohort` instead: with one earlier step outside the cohort, place 5 is step 4 there.
  const place = STEPS.findIndex(({ id }) => id === walk.stepId);
  usePageEvents(place);

  // An effect event sees the latest walk, so the effect below can depend on `isFinished` alone and
  // doesn't run again for each answer.
  const navigateToProgressWithReg = useEffectEvent(() => {
    Registration.start(walk.settings);
    navigation.reset({ routes: [{ name: 'Progress', params: { tl: walk.settings.tl, from: walk.stepId } }] });
  });
  useEffect(() => {
    if (walk.isFinished) navigateToProgressWithReg();
  }, [walk.isFinished]);

  const handleBack = () => {
    // A second tap on the arrow within the pause is dropped and doesn't extend it: of taps at 0,
    // 300 and 450 ms, the first and third count.
    if (Date.now() - wentBackAt.current < BACK_PAUSE_MS) return;
    wentBackAt.current = Date.now();
    navigation.goBack();
  };

  // Whoever goes back, by our arrow or the device's own button, comes to the question before.
  const keepOpen = useEffectEvent((event: EventArg<'beforeRemove', true, { action: { type: string } }>) => {
    // A reset must pass, or the one that leads to 'Progress' would be turned into a step back.
    // When `goBack` finds no earlier step, the event isn't prevented and the screen closes.
    const previous = event.data.action.type === 'RESET' ? undefined : goBack(STEPS, walk);
    if (!previous) return;
    event.preventDefault();
    setWalk(previous);
  });
  useEffect(() => navigation.addListener('beforeRemove', event => keepOpen(event)), [navigation]);

  // The pager draws the leaving page with this too, so the index is a parameter. `next` sends the
  // id of its own page together with the latest walk, which may already be at another step.
  const renderPage = (at: number) => {
    const { id, component: Page, params } = STEPS[at];
    return (
      <View style={[styles.page, { paddingBottom: PAGE_BOTTOM + bottom }]}>
        <Page
          {...params}
          settings={walk.settings}
          next={(answers?: Walk['settings']) => setWalk(current => goForward(STEPS, current, id, answers))}
        />
      </View>
    );
  };

  return (
    <View style={[styles.screen, { paddingTop: top + moderateScale(SPACING.big) }]}>
      <BackArrow onPress={handleBack} />
      <StepsProgressHeader steps={cohort} step={cohort.findIndex(({ id }) => id === walk.stepId)} />
      <StepPager place={place} renderPage={renderPage} />
    </View>
  );
}

function usePageEvents(place: number): void {
  useEffect(() => {
    const { pageName, pageIndex } = STEPS[place].analyticsParams;
    const shownAt = Date.now();
    reportPageShown(pageName, pageIndex);
    // Runs when the place changes or the screen closes, and still holds the name and start time of
    // the page being left. 3500 ms are reported as 3.5.
    return () => reportPageTime(pageName, (Date.now() - shownAt) / 1000);
  }, [place]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { flex: 1, paddingHorizontal: PAGE_SIDE },
});
