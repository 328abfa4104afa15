import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { SoundService } from '#/shared/SoundService';

const DURATION = 3000;

interface Celebration {
  /** Starts it, unless it is already on. */
  celebrate: () => void;
  isCelebrating: boolean;
  /** Belongs in front of everything else on the screen; touches pass through. */
  confetti: ReactNode;
}

/** A solved round: a kind word and confetti; then `onOver` brings the next round. */
export function useCelebration(onOver: () => void): Celebration {
  const [isCelebrating, setCelebrating] = useState(false);

  const end = useEffectEvent(() => {
    setCelebrating(false);
    onOver();
  });
  useEffect(() => {
    if (!isCelebrating) return;
    SoundService.playCompliment();
    const timer = setTimeout(end, DURATION);
    return () => clearTimeout(timer);
  }, [isCelebrating]);

  return {
    celebrate: () => setCelebrating(true),
    isCelebrating,
    confetti: isCelebrating && <ConfettiOverlay style={StyleSheet.absoluteFill} />,
  };
}
