/*
 * Walks the child through a bath in a fixed order of steps, where finishing the tool of one step
 * moves the bath to the next. The current step decides which tool is active, where the pet stands
 * and whether it looks wet, while four shared values carry the progress of water, foam and drying
 * between the tools and the picture. The tools report through callbacks: `goOn` advances the step
 * and adds to the need, and the others drive sounds, the pet's face and the help. The last step
 * has no tool and ends in a sound, a happy face and hearts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { Foam } from './bathroom/Foam';
import { RubbingTool, type ToolName } from './bathroom/RubbingTool';
import { Shine } from './bathroom/Shine';
import { WateringCan } from './bathroom/WateringCan';
import { FULL } from './needs';
import { Hearts } from './parts/Hearts';
import { HomeButton } from './parts/HomeButton';
import { NeedBar } from './parts/NeedBar';
import { PetBody } from './pet/PetBody';
import { chooseHappyFace, FACE } from './pet/petLooks';
import { addToNeed } from './petCare';
import { PICTURES, SOUNDS } from './petPack';
import { useOpenPet } from './useOpenPet';

/** The steps of a bath. Each has its own tool but the last, in which the clean pet shines. */
const STEPS = ['fill', 'soap', 'scrub', 'rinse', 'dry', 'shine'] as const;
/**
 * Maps a rubbing tool to the step in which it has its turn. "fill" and "rinse" are missing because
 * the watering can serves both.
 */
const STEP_OF_TOOL = { soap: 'soap', washcloth: 'scrub', towel: 'dry' } as const;
/** By how many percent a step fills the need "purity". The rinse fills it up. */
const CLEANER = 15;

const { soap, washcloth, towel, shine } = SOUNDS;
/**
 * Kept outside the component so that the hook gets the same object at every render.
 */
const BATH_SOUNDS = { 'watering-can': SOUNDS['watering-can'], soap, washcloth, towel, shine };

/** The pet's bath. */
export function BathroomScreen() {
  const goBack = useGoBack();
  const { bottom } = useSafeArea();
  const { animal } = useOpenPet();
  const { registerSounds, playSound, loopSound, stopSound } = useComponentSound(BATH_SOUNDS, { volume: 0.8 });
  useEffect(registerSounds, [registerSounds]);
  const headRef = useAnimatedRef<View>();
  const [step, setStep] = useState<(typeof STEPS)[number]>('fill');
  const [face, setFace] = useState<number>(FACE.calm);
  // True while the can pours or a rubbing tool is held. The tools get the opposite as `needsHelp`.
  const [isBusy, setBusy] = useState(false);
  const [hasHearts, setHearts] = useState(false);

  // These are shared values, not state, so animations can follow them without a render of the
  // screen. The water goes from 0 to 1 in "fill".
  const water = useSharedValue(0);
  const foam = useSharedValue(0);
  const foamSize = useSharedValue(0);
  const dryness = useSharedValue(0);
  // The soap works on the same `foam` value that the can later brings back to 0 in "rinse", so
  // washing off undoes the soaping.
  const toolProgress = { soap: foam, washcloth: foamSize, towel: dryness };

  const beHappy = () => setFace(last => chooseHappyFace(last));
  // Relies on being called once per step and not in "shine", where the index would run past the
  // end of STEPS. The amount depends on the step being entered: ending "soap" makes `next` "scrub"
  // and adds 15, while ending "rinse" makes it "dry" and adds FULL.
  const goOn = () => {
    const next = STEPS[STEPS.indexOf(step) + 1];
    setStep(next);
    addToNeed('purity', next === 'dry' ? FULL : CLEANER);
    if (next !== 'shine') return;
    playSound('shine');
    beHappy();
    setHearts(true);
  };
  // The loop runs until the can reports false, so each start needs a matching end.
  const pour = (isPouring: boolean) => {
    setBusy(isPouring);
    if (isPouring) {
      loopSound('watering-can');
      beHappy();
    } else stopSound('watering-can');
  };

  // Out of the tub the pet gets zIndex 6 and stands on the floor line. Before that it has 3, which
  // puts it behind the tub's front wall with its 4, and is raised by IN_THE_TUB.
  const isOut = step === 'dry' || step === 'shine';
  const floor = bottom + moderateScale(12);
  // Upwards is negative in y. With `water` at 0.5 the picture has moved up by half of WATER_RISE.
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: -WATER_RISE * water.get() }] }));

  return (
    <ZImageBackground source={PICTURES['bath-bg']} style={styles.screen}>
      <View style={[styles.tub, { bottom: floor }]}>
        <ZImage source={PICTURES['bath-back']} style={styles.back} />
        <Animated.View style={[styles.water, rising]}>
          <ZImage source={PICTURES.water} style={styles.fill} />
        </Animated.View>
      </View>
      <NeedBar need="purity" />
      <View style={[styles.pet, isOut ? { bottom: floor, zIndex: 6 } : { bottom: floor + IN_THE_TUB, zIndex: 3 }]}>
        <PetBody animal={animal} face={face} headRef={headRef} isWet={step !== 'fill' && step !== 'shine'} showsDirt />
        {step === 'shine' && <Shine />}
      </View>
      <Foam amount={foam} size={foamSize} style={{ bottom: bottom + moderateScale(72) }} />
      <ZImage source={PICTURES['bath-front']} style={[styles.front, { bottom: floor }]} />
      <WateringCan
        work={step === 'fill' ? { value: water, until: 1 } : step === 'rinse' ? { value: foam, until: 0 } : undefined}
        needsHelp={!isBusy}
        onPour={pour}
        onDone={goOn}
      />
      {(['soap', 'washcloth', 'towel'] satisfies ToolName[]).map(name => (
        <RubbingTool
          key={name}
          name={name}
          isTurn={step === STEP_OF_TOOL[name]}
          progress={toolProgress[name]}
          headRef={headRef}
          needsHelp={!isBusy}
          onTake={() => setBusy(true)}
          onDrop={() => setBusy(false)}
          onReachPet={beHappy}
          onRub={isRubbing => (isRubbing ? loopSound(name) : stopSound(name))}
          onDone={goOn}
        />
      ))}
      {hasHearts && <Hearts onGone={() => setHearts(false)} />}
      <HomeButton need={step === 'shine' ? 'purity' : undefined} onPress={goBack} />
    </ZImageBackground>
  );
}

/**
 * Declared below the component that uses it, which works because the component's body runs after
 * the module has loaded.
 */
const WATER_RISE = moderateScale(30);
const IN_THE_TUB = moderateScale(12);
const TUB_WIDTH = moderateScale(312);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#8FDDE8' },
  tub: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: TUB_WIDTH,
    height: moderateScale(117),
  },
  back: { position: 'absolute', top: 0, width: TUB_WIDTH, height: moderateScale(43) },
  water: { width: moderateScale(260), height: moderateScale(25) },
  fill: { width: '100%', height: '100%' },
  pet: { position: 'absolute', alignSelf: 'center' },
  front: { position: 'absolute', alignSelf: 'center', zIndex: 4, width: TUB_WIDTH, height: moderateScale(106) },
});
