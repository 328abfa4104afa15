/*
 * Nests the navigators of the first run. The root stack holds the start, the languages and the
 * page for adults; the start holds a stack of its own with the pages from the welcome to the
 * progress. The first screen listed in a stack is the one it opens with, so the order of the
 * entries matters.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { SoundService } from '#/shared/SoundService';
import { UprightView } from '#/shared/UprightView';
import { Adult } from './Adult';
import { Languages } from './Languages';
import { Progress } from './progress/Progress';
import type { LanguagesRoutes, OnboardingRoutes, StartRoutes } from './routes';
import { FirstChild } from './steps/FirstChild';
import { OnboardingStepsScreen } from './steps/OnboardingStepsScreen';
import { ThreeStepsScreen } from './ThreeStepsScreen';
import { Welcome } from './Welcome';

const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, cardStyle: { flex: 1, backgroundColor: 'white' } };
/**
 * The same options plus a portrait lock; a stack that gets `OPTIONS` instead sets no lock itself.
 */
const UPRIGHT: ScreenOptions = { ...OPTIONS, orientationLock: 'portrait' };

const RootStack = createStackNavigator<OnboardingRoutes>();
const StartStack = createStackNavigator<StartRoutes>();
const LanguagesStack = createStackNavigator<LanguagesRoutes>();

/** The first run: everything that a device without a user shows. */
export function OnboardingStackScreen() {
  return (
    <UprightView>
      <RootStack.Navigator screenOptions={UPRIGHT}>
        <RootStack.Screen name="Start" component={DisplayStartScreen} />
        <RootStack.Screen name="Languages" component={LanguagesStackScreen} />
        <RootStack.Screen name="Adult" component={Adult} />
      </RootStack.Navigator>
    </UprightView>
  );
}

function DisplayStartScreen() {
  // Runs once per mount. The start stays mounted below when Languages or Adult is pushed over it,
  // so coming back doesn't call this again.
  useEffect(() => {
    SoundService.playBackground();
  }, []);
  return <Ob3StepsScreen />;
}

/** From the welcome through the questions to the child's own course. */
function Ob3StepsScreen() {
  // `FirstChild` is outside the navigator, so it stays mounted while its four pages change.
  return (
    <FirstChild>
      <StartStack.Navigator screenOptions={UPRIGHT}>
        <StartStack.Screen name="Welcome" component={Welcome} />
        <StartStack.Screen name="3-Steps" component={ThreeStepsScreen} />
        <StartStack.Screen name="Settings" component={OnboardingStepsScreen} />
        <StartStack.Screen name="Progress" component={Progress} />
      </StartStack.Navigator>
    </FirstChild>
  );
}

/** Keeps the orientation of the screen that opened it. */
function LanguagesStackScreen() {
  // `OPTIONS` and not `UPRIGHT`: the portrait lock would turn a screen that was opened in
  // landscape.
  return (
    <LanguagesStack.Navigator screenOptions={OPTIONS}>
      <LanguagesStack.Screen name="Languages" component={Languages} />
    </LanguagesStack.Navigator>
  );
}
