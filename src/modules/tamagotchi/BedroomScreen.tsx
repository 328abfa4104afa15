/*
 * Shows the pet in bed and lets the child switch its sleep on and off with the lamp. The lamp's
 * state lives here and picks the pictures, the face, the sleep marks and the way out, while a copy
 * of it is stored with the pet through `setSleeping`. In the dark a timer in `useBedtimeFace`
 * alternates two faces and adds to the need "sleep" at every second tick. The timer ends with the
 * light or with the screen, but the stored sleep stays as it was when the child leaves.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundService } from '#/shared/SoundService';
import { moderateScale } from '#/shared/scaling';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { Lamp } from './bedroom/Lamp';
import { Lullaby } from './bedroom/Lullaby';
import { NightSky } from './bedroom/NightSky';
import { HomeButton } from './parts/HomeButton';
import { NeedBar } from './parts/NeedBar';
import { PetBody } from './pet/PetBody';
import { FACE } from './pet/petLooks';
import { SleepMarks } from './pet/SleepMarks';
import { addToNeed, setSleeping } from './petCare';
import { PICTURES } from './petPack';
import type { PetRoutes } from './petRoutes';
import { useOpenPet } from './useOpenPet';

/** The pet sleeps while the lamp is off, even after the child has left the room. */
export function BedroomScreen() {
  const navigation = useNavigation<StackNavigationProp<PetRoutes>>();
  const { bottom } = useSafeArea();
  const { animal, stats } = useOpenPet();
  // Read at the first render alone; from then on the lamp leads and the stored value follows. A
  // pet without stats starts with the light on.
  const [isLightOn, setLightOn] = useState(!stats?.isSleeping);
  const face = useBedtimeFace(isLightOn);
  // The background sound is silent for as long as the screen is mounted, whether the lamp is on or
  // off. The cleanup brings it back however the screen is left.
  useEffect(() => {
    SoundService.pauseBackground(true);
    return () => SoundService.playBackground(true);
  }, []);

  const leave = () => {
    // A second quick press arrives when the screen is already on its way out. Without this check
    // it would navigate again.
    if (!navigation.isFocused()) return;
    // A sleeping pet's bedroom is opened from the list, without the living room. `popTo` opens that in one step: the
    // list would close the pet if it were shown on the way.
    if (isLightOn) navigation.popTo('TamagotchiHome');
    else navigation.popToTop();
  };
  const toggleLight = () => {
    // `isLightOn` still holds the value from before the press. With the lamp on it is true, so the
    // pet falls asleep as the light goes off.
    setSleeping(isLightOn);
    setLightOn(!isLightOn);
  };

  // Completes the picture names: "carpet" becomes "carpet-dark" at night. The background has its
  // own pair of names, as its light picture carries a suffix too.
  const dark = isLightOn ? '' : '-dark';
  return (
    <View style={styles.screen}>
      <NightSky />
      <ZImageBackground source={PICTURES[`bedroom-bg-${isLightOn ? 'light' : 'dark'}`]} style={styles.room}>
        <HomeButton need={isLightOn ? 'sleep' : undefined} onPress={leave} />
        <NeedBar need="sleep" />
        <ZImage source={PICTURES[`carpet${dark}`]} style={[styles.carpet, { bottom: bottom + moderateScale(30) }]} />
        <View style={[styles.bed, { bottom: bottom + moderateScale(48) }]}>
          <ZImage source={PICTURES[`bed-back${dark}`]} style={styles.back} />
          <View style={styles.pet}>
            <PetBody animal={animal} face={face} isInBed showsDirt />
          </View>
          <ZImage source={PICTURES[`bed-front${dark}`]} style={styles.front} />
        </View>
        {!isLightOn && <SleepMarks style={[styles.marks, { bottom: bottom + moderateScale(240) }]} />}
        <Lamp isOn={isLightOn} onPress={toggleLight} />
        <Lullaby isLightOn={isLightOn} />
      </ZImageBackground>
    </View>
  );
}

/**
 * Milliseconds between two changes of the sleeping face, so a whole breath takes 5 seconds.
 */
const HALF_BREATH = 2500;
/** By how many percent a breath fills the need "sleep". */
const REST = 5;

/** The pet looks cosy while the lamp is on. In the dark it sleeps, and each breath fills its need. */
function useBedtimeFace(isLightOn: boolean): number {
  const [isBreathingOut, setBreathingOut] = useState(false);

  useEffect(() => {
    if (isLightOn) return;
    // Counts from 0 each time the light goes off. Odd ticks breathe out and add REST, even ones
    // breathe in: after 12.5 seconds, ticks 1, 3 and 5 have added 15 percent.
    let halves = 0;
    const timer = setInterval(() => {
      halves += 1;
      setBreathingOut(halves % 2 === 1);
      if (halves % 2 === 1) addToNeed('sleep', REST);
    }, HALF_BREATH);
    return () => {
      clearInterval(timer);
      // Lets the next sleep begin with the closed breath, even if the light came on in the middle
      // of one.
      setBreathingOut(false);
    };
  }, [isLightOn]);

  if (isLightOn) return FACE.cosy;
  return isBreathingOut ? FACE.breathingOut : FACE.asleep;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#331038' },
  room: { flex: 1 },
  carpet: { position: 'absolute', alignSelf: 'center', width: moderateScale(463), height: moderateScale(36) },
  bed: { position: 'absolute', alignSelf: 'center', width: moderateScale(328), height: moderateScale(162) },
  back: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: moderateScale(110),
    height: moderateScale(136),
  },
  pet: {
    position: 'absolute',
    right: moderateScale(60),
    bottom: moderateScale(24),
    transform: [{ rotate: '70deg' }],
  },
  front: { width: '100%', height: '100%' },
  marks: { left: '50%' },
});
