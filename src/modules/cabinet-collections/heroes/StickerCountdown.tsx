/*
 * Draws a card's remaining time as whole seconds on a badge; the ticking and the call at the end
 * are left to `useDuration`.
 */
import { StyleSheet } from 'react-native';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { useDuration } from '#/shared/hooks/useDuration';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImageBackground } from '#/shared/ZImage';

/** The seconds until a bought sticker may be opened. */
export function StickerCountdown({ card, onEnd }: { card: CollectionCard; onEnd: () => void }) {
  // The seconds are rounded down for display: 2.9 seconds show as 2, and 0 already stands there
  // during the last second.
  const remaining = useDuration(card.getTimeLeft(), onEnd);
  return (
    <SoundTouchable accessibilityLabel={card.name}>
      <ZImageBackground source={require('../images/ready-bg@opt.png')} style={styles.clock}>
        <Text style={styles.seconds}>{Math.floor(remaining.asSeconds())}</Text>
      </ZImageBackground>
    </SoundTouchable>
  );
}

/**
 * The colour comes after the spread on purpose: white has to replace the black that `textObject`
 * is asked for.
 */
const styles = StyleSheet.create({
  clock: {
    width: roomScale(114),
    height: roomScale(120),
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: roomScale(SPACING.tiny),
  },
  seconds: { ...textObject('black', 'large', 'header'), color: 'white' },
});
