/*
 * Shows the pets as they were last saved and opens the one the child presses. Whenever the list
 * gains focus it closes the open pet and reads the saved ones again, so its hearts and sleeping
 * faces follow what happened in the rooms. A press reads once more, opens the pet with that record
 * and then goes to the bedroom or the living room, depending on whether the pet sleeps. The faces
 * move on timers that run while the list is focused.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PetKey, TamagotchiStats } from '#/core/store/records';
import { captureException } from '#/platform/crashReports';
import { CloseIcon } from '#/shared/CloseIcon';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale } from '#/shared/scaling';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { getHeartLevel } from './needs';
import { PetBody } from './pet/PetBody';
import { chooseHappyFace, FACE } from './pet/petLooks';
import { SleepMarks } from './pet/SleepMarks';
import { closePet, openPet, type Pets, readPets } from './petCare';
import { PICTURES } from './petPack';
import type { PetRoutes } from './petRoutes';
import { usePetWords } from './petWords';

/**
 * The order is also the order in the row. The dog, in the middle, is placed higher than its
 * neighbours.
 */
const ANIMALS = ['unicorn', 'dog', 'cat'] as const;

/** The list in which the child chooses a pet. */
export function TamagotchiList() {
  const navigation = useNavigation<StackNavigationProp<PetRoutes>>();
  const goBack = useGoBack();
  // Undefined until the first read succeeds, which is what the spinner stands for. An animal
  // missing from the loaded pets is a different case: it can be chosen but has no heart yet.
  const [pets, setPets] = useState<Pets>();
  const [isSeen, setSeen] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  // While the saved pets can't be read, none is shown: a new pet would replace the saved one.
  const read = useCallback(() => {
    // Clears an earlier failure first, so a retry shows the spinner instead of the failure view.
    setFailed(false);
    readPets().then(setPets, error => {
      captureException(error);
      setFailed(true);
    });
  }, []);
  // The inner `useCallback` is required: with a new function at each render the effect would run
  // again, and as it sets state, it would go on doing so.
  useFocusEffect(
    useCallback(() => {
      // Comes before the read, so no pet is open any more when the list asks for the saved ones.
      closePet();
      setSeen(true);
      read();
      return () => setSeen(false);
    }, [read]),
  );

  const enter = async (animal: PetKey) => {
    // The child may have cared for the pet a moment ago, which `pets` doesn't contain yet.
    const saved = (await readPets())[animal];
    // After the first of two quick presses, this list isn't the current screen any more.
    if (!navigation.isFocused()) return;
    // The pet must be open before the next screen renders, since the rooms take their pet from
    // `useOpenPet`. `saved` is undefined for an animal without a record. If the read above fails,
    // nothing is opened and the caller reports the error.
    openPet(animal, saved);
    navigation.navigate(saved?.isSleeping ? 'TamagotchiBedroom' : 'TamagotchiHome');
  };

  // A failed read replaces the list only when there is nothing to show. If pets were loaded
  // before, they stay on the screen, and a press reads afresh anyway.
  if (!pets && hasFailed) return <LoadFailedView onRetry={read} onClose={goBack} />;
  return (
    <ZImageBackground source={PICTURES['list-bg']} style={styles.screen}>
      <CloseIcon onClose={goBack} />
      {!pets && <Spinner size={moderateScale(28)} />}
      {pets &&
        ANIMALS.map(animal => (
          <ListedPet
            key={animal}
            animal={animal}
            stats={pets[animal]}
            isSeen={isSeen}
            onPress={() => enter(animal).catch(captureException)}
          />
        ))}
    </ZImageBackground>
  );
}

interface ListedPetProps {
  animal: PetKey;
  /**
   * Missing for an animal without a saved record, which is then shown awake and without a heart.
   */
  stats?: TamagotchiStats;
  isSeen: boolean;
  onPress: () => void;
}

function ListedPet({ animal, stats, isSeen, onPress }: ListedPetProps) {
  const say = usePetWords();
  const isSleeping = stats?.isSleeping ?? false;
  const face = useListedFace(isSleeping, isSeen);
  return (
    <SoundTouchable
      accessibilityLabel={say(animal)}
      style={[styles.pet, animal === 'dog' ? styles.higher : styles.lower]}
      onPress={onPress}
    >
      <View style={[styles.circle, isSleeping && styles.night]}>
        <View style={styles.inside}>
          <PetBody animal={animal} face={face} />
        </View>
        {isSleeping && <SleepMarks style={styles.marks} />}
      </View>
      {stats && <ZImage source={PICTURES[`heart-${getHeartLevel(stats)}`]} style={styles.heart} />}
    </SoundTouchable>
  );
}

/**
 * Milliseconds from one start to the next, for sleeping and waking pets alike.
 */
const CYCLE = 5000;

/** Pets that are awake laugh now and then, each at its own moment; sleeping ones breathe in and out. */
function useListedFace(isSleeping: boolean, isSeen: boolean): number {
  const [face, setFace] = useState<number>(isSleeping ? FACE.asleep : FACE.calm);

  useEffect(() => {
    // Behind another screen the list stays mounted, so the timers are stopped here and begin again
    // when it is back.
    if (!isSeen) return;
    let next: ReturnType<typeof setTimeout>;
    const start = () => {
      if (isSleeping) setFace(FACE.asleep);
      // A sleeping pet changes in the middle of the cycle: asleep at 0, breathing out at 2.5
      // seconds, asleep again at 5. One that is awake waits a random 1 to 3 seconds, so a pause of
      // 1.8 changes its face at 1.8 and the next pause starts at 5. Every pause must stay shorter
      // than CYCLE, because `next` remembers one timeout and the cleanup could not clear an older
      // one.
      const pause = isSleeping ? CYCLE / 2 : 1000 + Math.random() * 2000;
      next = setTimeout(() => setFace(isSleeping ? FACE.breathingOut : chooseHappyFace()), pause);
    };
    // The interval first fires after a whole cycle, so the first round is started by hand.
    start();
    const cycle = setInterval(start, CYCLE);
    return () => {
      clearInterval(cycle);
      clearTimeout(next);
    };
  }, [isSleeping, isSeen]);

  return face;
}

/**
 * Half the circle's width and also its corner radius, which is what makes it round. The circle
 * clips the pet's body, while the heart is placed outside it and stays whole.
 */
const RADIUS = moderateScale(88);

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pet: { marginHorizontal: moderateScale(12) },
  higher: { transform: [{ translateY: -moderateScale(24) }] },
  lower: { transform: [{ translateY: moderateScale(24) }] },
  circle: {
    width: RADIUS * 2,
    height: RADIUS * 2,
    borderRadius: RADIUS,
    borderWidth: moderateScale(8),
    borderColor: 'white',
    backgroundColor: '#FFD687',
    overflow: 'hidden',
  },
  night: { backgroundColor: '#693870' },
  inside: { alignItems: 'center', paddingTop: moderateScale(24) },
  marks: { left: moderateScale(40), bottom: moderateScale(60) },
  heart: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: moderateScale(56),
    height: moderateScale(52),
  },
});
