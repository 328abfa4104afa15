import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeOutDown } from 'react-native-reanimated';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { CheeringCub } from '#/shared/mentor/CheeringCub';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';

const DURATION = 3000;

interface Celebration {
  /** Starts it, unless it is already on. */
  celebrate: () => void;
  isCelebrating: boolean;
  /** Confetti and a friend who cheers: they belong in front of everything else on the screen; touches pass through. */
  party: ReactNode;
}

/** A solved round: a kind word, confetti and a friend who cheers; then `onOver` brings the next round. */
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
    party: isCelebrating && <Party />,
  };
}

function Party() {
  const { height } = useWindowDimensions();
  const { right } = useSafeArea();
  return (
    <View aria-hidden style={styles.party}>
      <Animated.View exiting={FadeOutDown} style={[styles.friend, { right: right + moderateScale(SPACING.small) }]}>
        <CheeringCub height={height * 0.46} />
      </Animated.View>
      <ConfettiOverlay style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  party: { ...StyleSheet.absoluteFill, zIndex: 5, pointerEvents: 'none' },
  friend: { position: 'absolute', bottom: '3%' },
});
