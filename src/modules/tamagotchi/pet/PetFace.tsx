import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appStore } from '#/core/store/appStore';
import type { PetKey } from '#/core/store/records';
import { areSoundsWanted } from '#/core/store/selectors';
import { SvgView } from '#/platform/SvgView';
import { ZSound } from '#/shared/ZSound';
import { PET_LOOKS } from './petLooks';

interface PetFaceProps {
  animal: PetKey;
  face: number;
}

/**
 * Shows a face and plays the sound that belongs to it. The last face stays until the new one is drawn, so that the pet
 * is never without.
 */
export function PetFace({ animal, face }: PetFaceProps) {
  const [shown, setShown] = useState(face);
  useVoice(PET_LOOKS[animal].voices[face]);

  return (
    <View style={PET_LOOKS[animal].face}>
      {[...new Set([shown, face])].map(number => (
        <View key={number} style={[StyleSheet.absoluteFill, number !== shown && styles.coming]}>
          <SvgView xml={PET_LOOKS[animal].drawings[`face${number}`]} onLoad={() => setShown(number)} />
        </View>
      ))}
    </View>
  );
}

/** Whether the pet may be heard: not while a voice tells which game opens, and not where sounds are off. */
function mayCall(): boolean {
  const { activeSounds } = appStore.getState().global;
  return areSoundsWanted() && !activeSounds.some(({ name }) => name.endsWith('tamagotchi'));
}

function useVoice(source: number | undefined): void {
  const call = useEffectEvent(() => {
    if (source === undefined || !mayCall()) return undefined;
    const voice: ZSound = new ZSound(source, error => {
      if (!error) voice.play(() => voice.release());
    });
    return () => voice.release();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new sound is called once
  useEffect(() => call(), [source]);
}

const styles = StyleSheet.create({ coming: { opacity: 0 } });
