/*
 * Runs the stack of collections screens with one mentor who stays with them all. The tutorial
 * record is read first, and Area mounts once the steps are there. Area owns the Mentor object and
 * the figure's ref, and gives the screens access through MentorContext, so that a screen can show
 * the mentor, fire inputs at the figure or make it step back. A press on the figure or on the
 * tutorial button goes through askMentor, which picks the action by the current route. When the
 * 'choose' action starts, the 'enter' step is marked as completed.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { i18n } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { Mentor } from '#/shared/mentor/Mentor';
import type { MentorFigureHandle } from '#/shared/mentor/MentorFigure';
import { prepareActions } from '#/shared/mentor/prepareActions';
import { AchievementsScreen } from './achievements/AchievementsScreen';
import { SeasonsScreen } from './achievements/SeasonsScreen';
import { COLLECTIONS_PAGE_NAMES, type CollectionsStackParams } from './CollectionsStack';
import { AnimationSectionPreview } from './clips/AnimationSectionPreview';
import { AnimationsCollections } from './clips/AnimationsCollections';
import { HeroesCollections } from './heroes/HeroesCollections';
import { HomeScreen } from './home/HomeScreen';
import { MentorContext } from './mentor/MentorContext';
import { MentorOnStage, type MentorPlace } from './mentor/MentorOnStage';
import { COLLECTIONS_MENTOR_ACTIONS } from './mentor/mentorActions';
import { TutorialButton } from './mentor/TutorialButton';
import { isTutorialComplete, markCompletedStep, type TutorialSteps, tutorialRecord } from './mentor/tutorial';

const Stack = createStackNavigator<CollectionsStackParams>();

/** What the child has won: stickers, cups, clips and achievements, shown round by the mentor. */
export function CollectionsNavigator({ route }: { route: { params?: RouteParams['Collections'] } }) {
  // Until the record is read, steps is undefined and only the coloured area shows. Area must not
  // mount earlier, since it takes its first isTutorial value from the steps.
  const { data: steps } = useQuery({ queryKey: tutorialRecord.queryKey, queryFn: tutorialRecord.read });
  return (
    <View style={styles.area}>{steps && <Area steps={steps} isHeroesEntry={route.params?.screen === 'Heroes'} />}</View>
  );
}

interface Props {
  steps: TutorialSteps;
  /** The child has come straight to the heroes, for a new sticker. The mentor then explains nothing. */
  isHeroesEntry: boolean;
}

function Area({ steps, isHeroesEntry }: Props) {
  // The initializer runs once, on mount, so steps completed later don't switch the tutorial off
  // here. After that, startTutorial can only switch it on.
  const [isTutorial, setIsTutorial] = useState(() => !isHeroesEntry && !isTutorialComplete(steps));
  const [isShown, setIsShown] = useState(false);
  const [isBack, stepBack] = useState(false);
  const figure = useRef<MentorFigureHandle>(null);
  // Created once and kept while Area is mounted. The ref is read at each input, so the mentor can
  // exist before its figure does; an input without a mounted figure is dropped.
  const [mentor] = useState(() => new Mentor(input => figure.current?.fire(input)));

  useEffect(() => {
    mentor.registerActions(prepareActions(i18n.language, COLLECTIONS_MENTOR_ACTIONS));
    const stopListening = mentor.on('start-action', ({ name }) => {
      if (name === 'choose') markCompletedStep('enter');
    });
    return () => {
      stopListening();
      mentor.destroy();
    };
  }, [mentor]);

  const askMentor = () => {
    const name = NavigationService.getCurrentRoute()?.name ?? 'Home';
    // While the 'enter' step is open, a press at Home sends two events: 'high_five' here and
    // 'info' below.
    if (name === 'Home' && !steps.enter) {
      Analytics.reportEvent('collections_bromli_clicked', {
        page_name: COLLECTIONS_PAGE_NAMES.Home,
        type: 'high_five',
      });
    }
    // Home plays 'choose'; any other route plays its own name in lower case, so 'Heroes' gives
    // 'heroes'.
    mentor.playAction(name === 'Home' ? 'choose' : name.toLowerCase());
    Analytics.reportEvent('collections_bromli_clicked', { type: 'info', page_name: COLLECTIONS_PAGE_NAMES[name] });
  };
  const startTutorial = () => {
    setIsShown(true);
    setIsTutorial(true);
    askMentor();
  };

  const stage = {
    mentor,
    moveMentor: (input: string) => figure.current?.fire(input),
    stepBack,
    showMentor: () => setIsShown(true),
    isTutorial,
    steps,
  };
  return (
    <MentorContext value={stage}>
      <Stack.Navigator screenOptions={STACK_OPTIONS}>
        <Stack.Screen name="Home" component={HomeScreen} />
        <Stack.Screen name="Heroes" component={HeroesCollections} />
        <Stack.Screen name="Gifs" component={AnimationsCollections} />
        <Stack.Screen name="GifsPreview" component={AnimationSectionPreview} />
        <Stack.Screen name="Achievements" component={AchievementsScreen} />
        <Stack.Screen name="Rewards" component={SeasonsScreen} />
      </Stack.Navigator>
      <MentorOnStage
        ref={figure}
        isShown={isShown}
        place={getPlace(isHeroesEntry || steps.enter, isBack)}
        onPress={askMentor}
      />
      {!isTutorial && <TutorialButton onPress={startTutorial} />}
    </MentorContext>
  );
}

/**
 * Without isMet the place is 'middle', whatever isBack says. Coming straight to the heroes counts
 * as met, so the mentor then starts at 'aside' even if the 'enter' step is open.
 */
function getPlace(isMet: boolean, isBack: boolean): MentorPlace {
  if (!isMet) return 'middle';
  return isBack ? 'corner' : 'aside';
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: '#6338DC' } });
