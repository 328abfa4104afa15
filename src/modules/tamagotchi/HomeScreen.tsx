/*
 * Shows how the pet is doing and sends the child to the place where a need can be met. The pet
 * shown is a copy that is refreshed while this screen is focused, and the heart, the wish and the
 * need buttons are derived from it. Gains made in another room therefore appear here after the
 * return, and a button that reports an improvement sets off the happy face and the hearts. The
 * cloud and the buttons share `visit`, which picks the route for a need.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { CloseIcon } from '#/shared/CloseIcon';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { GAMES_TOPIC_ID } from '#contract/ids';
import { NeedButton } from './home/NeedButton';
import { ThoughtCloud } from './home/ThoughtCloud';
import { useEducation } from './home/useEducation';
import { findWish, getHeartLevel, getNeedPoints, NEEDS, type Need, type Wish } from './needs';
import { Hearts } from './parts/Hearts';
import { HelpHand, swing } from './parts/HelpHand';
import { PetBody } from './pet/PetBody';
import { chooseHappyFace, PET_LOOKS } from './pet/petLooks';
import { PICTURES } from './petPack';
import type { PetRoutes } from './petRoutes';
import { usePetWords } from './petWords';
import { useOpenPet } from './useOpenPet';

/**
 * The picture's own size in its own units. `useRug` needs it to work out how far the picture is
 * enlarged on the screen.
 */
const ROOM = { width: 1000, height: 500 };
/** How far the rug lies below the middle of the room's picture. */
const RUG = 114;

/**
 * Leaves out "education", which has no room and is handled apart in `visit`. The lookup there
 * compiles because the check before it has ruled that need out.
 */
const ROOMS = { food: 'TamagotchiKitchen', purity: 'TamagotchiBathroom', sleep: 'TamagotchiBedroom' } as const;
const ALONG_THE_BUTTONS = swing({ x: -moderateScale(150), y: 0 }, { x: moderateScale(66), y: 0 }, 1000, 4);

/** The pet in its living room. It shows how the pet is, and leads to the rooms where its needs are met. */
export function HomeScreen() {
  const navigation = useNavigation<StackNavigationProp<PetRoutes>>();
  const goBack = useGoBack();
  const say = usePetWords();
  const { top, right, bottom } = useSafeArea();
  const rug = useRug();
  const isSeen = useIsFocused();
  // The wish, the heart and the points must come from this copy and not from the open pet, or they
  // would change unseen behind another room.
  const { animal, stats } = useSeenPet(isSeen);
  const { threadId } = PET_LOOKS[animal];
  const canLearn = useEducation(threadId, isSeen);
  // Passed as a function, so React calls it for the first render and not at later ones.
  const [face, setFace] = useState(chooseHappyFace);
  const [hasHearts, setHearts] = useState(false);
  const wish = useWish(stats);

  const beHappy = () => setFace(last => chooseHappyFace(last));
  const visit = (need: Need) => {
    // Two quick presses, or one on the cloud and one on a button, would otherwise open two
    // screens.
    if (!navigation.isFocused()) return;
    if (need !== 'education') navigation.navigate(ROOMS[need]);
    else NavigationService.navigate('Training', { topicId: GAMES_TOPIC_ID, threadId, tenant: SIDE_COURSES });
  };

  return (
    <ZImageBackground source={PICTURES['home-bg']} style={styles.screen}>
      <View aria-hidden pointerEvents="none" style={styles.furniture}>
        <ZImage source={PICTURES['home-wardrobe']} style={styles.wardrobe} />
        <ZImage source={PICTURES['home-plant']} style={styles.plant} />
        <ZImage source={PICTURES['home-picture']} style={styles.picture} />
      </View>
      <CloseIcon onClose={goBack} />
      {stats && (
        <ZImage
          testID={`heart-${getHeartLevel(stats)}`}
          source={PICTURES[`heart-${getHeartLevel(stats)}`]}
          style={[
            styles.heart,
            { top: top + moderateScale(SPACING.small), right: right + moderateScale(SPACING.small) },
          ]}
        />
      )}
      <SoundTouchable accessibilityLabel={say(animal)} style={[styles.pet, { bottom: rug }]} onPress={beHappy}>
        <PetBody animal={animal} face={face} isWaving={isSeen} showsDirt />
      </SoundTouchable>
      {wish && <ThoughtCloud wish={wish} onPress={() => visit(wish)} />}
      <View style={[styles.buttons, { bottom: bottom + moderateScale(SPACING.small) }]}>
        {NEEDS.filter(need => need !== 'education' || canLearn).map(need => (
          <NeedButton
            key={need}
            need={need}
            points={getNeedPoints(stats?.[need] ?? null)}
            onPress={() => visit(need)}
            onImproved={() => {
              // Follows the points this button receives, which come from the seen pet, so the
              // reaction waits until the child can watch it.
              beHappy();
              setHearts(true);
            }}
          />
        ))}
        {isSeen && (
          <HelpHand points="bottom-right" path={ALONG_THE_BUTTONS} wait={4000} takesBreaks style={styles.hand} />
        )}
      </View>
      {hasHearts && <Hearts onGone={() => setHearts(false)} />}
    </ZImageBackground>
  );
}

/** How far above the screen's lower edge the middle of the rug lies. The room's picture covers the screen. */
function useRug(): number {
  // The picture is centred and scaled by the larger of the two ratios, as "cover" does, so the
  // rug's offset grows by the same factor. On a screen of 900 by 400 the ratios are 0.9 and 0.8,
  // and the result is 200 - 114 * 0.9 = 97.4. The window size comes from a hook, so the pet moves
  // along when the window changes.
  const { width, height } = useWindowDimensions();
  return height / 2 - RUG * Math.max(width / ROOM.width, height / ROOM.height);
}

/** The pet as the child last saw it here. What changes in another room is shown when the child is back. */
function useSeenPet(isSeen: boolean) {
  const pet = useOpenPet();
  const [seen, setSeen] = useState(pet);
  // Setting state while rendering makes React render again at once, before the old picture is
  // shown. It settles because `stats` is then the same object on both sides. While the screen is
  // out of focus the old copy stays.
  if (isSeen && pet.stats !== seen.stats) setSeen(pet);
  return seen;
}

/**
 * Remembers the last wish and hands it back to `findWish`, so the choice can depend on what the
 * pet wished before.
 */
function useWish(stats: ReturnType<typeof useOpenPet>['stats']): Wish | undefined {
  const [wish, setWish] = useState<Wish>();
  const next = stats ? findWish(stats, wish) : undefined;
  // Ends only if `findWish` returns the same wish when given its own result; one that kept
  // changing its answer would render without end. `next` is returned right away, so the caller
  // doesn't see an outdated wish.
  if (next !== wish) setWish(next);
  return next;
}

/**
 * The pet and the row of buttons are absolute but set no left or right, so the screen's
 * `alignItems` centres them. Their distance from the bottom is added at render time.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFD687' },
  // The furniture reaches over the screen's edges, which must not make the screen wider.
  furniture: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  wardrobe: {
    position: 'absolute',
    left: -moderateScale(82),
    bottom: '30%',
    width: moderateScale(252),
    height: moderateScale(271),
  },
  plant: {
    position: 'absolute',
    right: -moderateScale(42),
    bottom: '25%',
    width: moderateScale(134),
    height: moderateScale(181),
  },
  picture: {
    position: 'absolute',
    left: moderateScale(173),
    top: '5%',
    width: moderateScale(82),
    height: moderateScale(90),
  },
  heart: { position: 'absolute', width: moderateScale(56), height: moderateScale(52) },
  pet: { position: 'absolute' },
  buttons: { position: 'absolute', flexDirection: 'row', justifyContent: 'center' },
  hand: { bottom: 0, left: '50%', marginLeft: -moderateScale(75) },
});
