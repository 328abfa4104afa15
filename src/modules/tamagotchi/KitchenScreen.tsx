/*
 * Lets the child feed the pet by dragging things from three plates to its head. A plate reports
 * when something is taken and whether it was eaten when dropped, and the screen answers with a
 * face, a sound and more of the need "food". The amount comes back through the open pet's stats,
 * which decide when the hearts appear and when the help hand goes away.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { moderateScale } from '#/shared/scaling';
import { ZImageBackground } from '#/shared/ZImage';
import { Plate } from './kitchen/Plate';
import { FULL } from './needs';
import { Hearts } from './parts/Hearts';
import { HelpHand, swing } from './parts/HelpHand';
import { HomeButton } from './parts/HomeButton';
import { NeedBar } from './parts/NeedBar';
import { PetBody } from './pet/PetBody';
import { chooseHappyFace, FACE } from './pet/petLooks';
import { addToNeed } from './petCare';
import { PICTURES, SOUNDS } from './petPack';
import { useOpenPet } from './useOpenPet';

const KITCHEN_SOUNDS = { crunch: SOUNDS.crunch };
/**
 * The table's height also places the pet and sets how far the help hand travels, so all three move
 * together when it changes.
 */
const TABLE_HEIGHT = moderateScale(160);
/** By how many percent one thing to eat fills the need "food". */
const MOUTHFUL = 6;
/**
 * Negative y points upwards: the hand starts a quarter of the table's height up and ends at its
 * upper edge. With a height of 160 that is from -40 to -160.
 */
const FROM_PLATE_TO_PET = swing({ x: 0, y: -TABLE_HEIGHT / 4 }, { x: 0, y: -TABLE_HEIGHT }, 1000, 4);

/** The pet is fed by hand. */
export function KitchenScreen() {
  const goBack = useGoBack();
  const { animal, stats } = useOpenPet();
  const { registerSounds, playSound } = useComponentSound(KITCHEN_SOUNDS, { volume: 0.8 });
  useEffect(registerSounds, [registerSounds]);
  // Shared by the pet's body and the plates, so that a plate can find out where the head is.
  const headRef = useAnimatedRef<View>();
  const [face, setFace] = useState<number>(FACE.calm);
  const [hasHearts, setHearts] = useState(false);

  // An exact comparison, so the stored value has to stop at FULL and not run past it. Without
  // stats the pet counts as hungry.
  const isFull = stats?.food === FULL;
  // Hearts come when the need becomes full, not with every mouthful after that. A pet that is
  // already full when the screen opens gets them too.
  useEffect(() => {
    if (isFull) setHearts(true);
  }, [isFull]);

  // Called at the end of every drag. Something dropped beside the pet adds nothing and just takes
  // back the hungry face from `onTake`.
  const feed = (isEaten: boolean) => {
    if (!isEaten) {
      setFace(FACE.calm);
      return;
    }
    playSound('crunch');
    // The updater gets the face shown now, so the choice can take it into account.
    setFace(last => chooseHappyFace(last));
    addToNeed('food', MOUTHFUL);
  };

  return (
    <ZImageBackground source={PICTURES['kitchen-bg']} style={styles.screen}>
      <HomeButton need="food" onPress={goBack} />
      <NeedBar need="food" />
      <View style={styles.pet}>
        <PetBody animal={animal} face={face} headRef={headRef} showsDirt />
      </View>
      <ZImageBackground source={PICTURES['kitchen-table']} resizeMode="stretch" style={styles.table}>
        {[styles.side, styles.middle, styles.side].map((style, place) => (
          <Plate
            // biome-ignore lint/suspicious/noArrayIndexKey: plates keep their places
            key={place}
            headRef={headRef}
            style={style}
            onTake={() => setFace(FACE.hungry)}
            onDrop={feed}
          />
        ))}
        {!isFull && (
          <HelpHand
            key={stats?.food}
            points="bottom-right"
            path={FROM_PLATE_TO_PET}
            wait={4000}
            takesBreaks
            isShy
            style={styles.hand}
          />
        )}
      </ZImageBackground>
      {hasHearts && <Hearts onGone={() => setHearts(false)} />}
    </ZImageBackground>
  );
}

/**
 * The pet's lower edge lies 60 units below the table's upper edge. The table comes later in the
 * tree and is drawn over it, so the pet seems to sit behind the table. The side plates are shifted
 * up and the middle one down, which makes a shallow arc.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FBD77B' },
  pet: { position: 'absolute', bottom: TABLE_HEIGHT - moderateScale(60), alignSelf: 'center' },
  table: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: TABLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#BC745E',
  },
  side: { bottom: moderateScale(12) },
  middle: { top: moderateScale(24) },
  hand: { bottom: 0, left: '50%', marginLeft: -moderateScale(75 + 48) },
});
