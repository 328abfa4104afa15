/*
 * Opens the collections with buttons for the sections and, during the tutorial, brings in the
 * mentor step by step. A chain of timeouts first shows him and then lets him speak, and each link
 * checks that the screen is still open. The buttons appear only once the `enter` step is done.
 * Pressing one marks its step as completed and then opens its page.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { isPresentModeOn } from '#/core/collections/present';
import { timeout } from '#/core/utilities/timeout';
import { moderateScale } from '#/shared/scaling';
import { ZImageBackground } from '#/shared/ZImage';
import { COLLECTIONS_PAGE_NAMES, type CollectionsScreenProps } from '../CollectionsStack';
import { CornerClose } from '../CornerClose';
import { useMentor } from '../mentor/MentorContext';
import { markCompletedStep } from '../mentor/tutorial';
import { Section } from './Section';
import { COLLECTIONS_HOME_SECTIONS } from './sections';

/** Milliseconds until the screen has slid in and the mentor appears, and then until he speaks. */
const ENTRANCE = 500;
/**
 * Counted from the mentor's appearance, so he speaks about 700 ms after the screen is mounted.
 */
const BREATH = 200;

/** The first page of the collections, with a button for each section. */
export function HomeScreen({ navigation }: CollectionsScreenProps<'Home'>) {
  const { mentor, showMentor, isTutorial, steps } = useMentor();
  // Present mode takes the heroes' button away and turns the `shift` of the rewards' button
  // around.
  const isPresentMode = isPresentModeOn();

  // Reads `steps` when the mentor is about to speak, not when the screen was mounted, so a step
  // completed in between counts.
  const greet = useEffectEvent(() => {
    if (!isTutorial) return;
    mentor.playAction(steps.enter ? 'choose' : 'enter');
  });
  const enter = useEffectEvent(() => {
    if (isTutorial) showMentor();
  });
  useEffect(() => {
    Analytics.reportEvent('collections_showed', { page_name: COLLECTIONS_PAGE_NAMES.Home });
    let isOpen = true;
    timeout(ENTRANCE)
      .then(() => isOpen && enter())
      .then(() => timeout(BREATH))
      .then(() => isOpen && greet());
    // The timeouts run on after the screen closes; the flag only keeps them from showing the
    // mentor or making him speak.
    return () => {
      isOpen = false;
    };
  }, []);

  // Filtering comes before mapping, so `index` counts visible buttons only. Each row slides in at
  // 0, 200, 400 ms and so on, without a pause where the heroes' button is left out.
  return (
    <ZImageBackground source={require('../images/home-bg@opt.webp')} style={styles.screen}>
      <CornerClose />
      {steps.enter && (
        <View style={[styles.sections, isTutorial && styles.besideMentor]}>
          {COLLECTIONS_HOME_SECTIONS.map((row, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows, always
            <View key={place} style={styles.row}>
              {row
                .filter(({ id }) => id !== 'heroes' || !isPresentMode)
                .map(({ id, route, shift, ...look }, index) => (
                  <Animated.View key={id} entering={SlideInDown.duration(400).delay(200 * index)}>
                    <Section
                      {...look}
                      shift={id === 'rewards' && isPresentMode ? -shift : shift}
                      isNew={!steps[id]}
                      onPress={() => {
                        markCompletedStep(id);
                        navigation.navigate(route);
                      }}
                    />
                  </Animated.View>
                ))}
            </View>
          ))}
        </View>
      )}
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sections: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  besideMentor: { paddingRight: moderateScale(170) },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
