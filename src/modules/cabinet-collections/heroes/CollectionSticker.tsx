/*
 * Shows one sticker according to the state of its card: a countdown, a covered shape, a reveal
 * animation, the open picture or a lock. The state is copied from the card at mount and then moves
 * on here: the countdown's end makes it ready to open, and the reveal's end makes it opened. The
 * parent starts a reveal through isRevealed and hears of its end through onRevealed. HiddenSticker
 * draws the covered look for both the waiting and the locked sticker.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CollectionCard } from '#/core/collections/CollectionCard';
import { SvgView } from '#/platform/SvgView';
import { PrizeReveal } from '#/shared/PrizeReveal';
import { SoundService } from '#/shared/SoundService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { isMentorSpeaking } from '../mentor/isMentorSpeaking';
import { StickerCountdown } from './StickerCountdown';
import STICKER_SHAPES from './stickerShapes.json';

const { BOUGHT, READY_TO_OPEN, OPENED } = CollectionCard.CARD_STATE;

interface Props {
  card: CollectionCard;
  /** The sticker is being revealed now. */
  isRevealed: boolean;
  /**
   * Called when the reveal animation ends, not when it starts.
   */
  onRevealed: (card: CollectionCard) => void;
  openPreview: (card: CollectionCard) => void;
}

/** A sticker of a hero. As long as the child doesn't have it, only its shape is shown. */
export function CollectionSticker({ card, isRevealed, onRevealed, openPreview }: Props) {
  // The initializer runs only at mount, so a later change in the card's own state doesn't reach
  // this sticker unless it is mounted anew.
  const [state, setState] = useState(() => card.getState());

  if (state === OPENED) {
    return (
      <SoundTouchable
        accessibilityLabel={card.name}
        style={({ pressed }) => [styles.sticker, pressed && styles.pressed]}
        onPress={() => openPreview(card)}
      >
        {card.isNew && <ZImage source={require('../images/sticker-present-bg@opt.png')} style={styles.halo} />}
        <ZImage source={card.preview} style={styles.picture} />
        {card.favorite && !card.isNew && (
          <ZImage source={require('../images/favorite-border@opt.png')} style={[styles.picture, styles.frame]} />
        )}
      </SoundTouchable>
    );
  }
  // Tested before isRevealed, so a bought card keeps its countdown even if a reveal is asked for.
  if (state === BOUGHT) return <StickerCountdown card={card} onEnd={() => setState(READY_TO_OPEN)} />;
  // With isRevealed, a card that is still locked gets here too and can be revealed without passing
  // through the ready state.
  if (state === READY_TO_OPEN || isRevealed) {
    return (
      <View style={styles.sticker}>
        <HiddenSticker card={card} />
        {isRevealed && (
          <PrizeReveal
            delay={400}
            stars={require('../images/sticker-stars@opt.webp')}
            starsSize={roomScale(570)}
            style={StyleSheet.absoluteFill}
            onEnd={() => {
              onRevealed(card);
              // The card isn't asked for its state again, so this switch is what replaces the
              // ended animation with the pressable picture.
              setState(OPENED);
            }}
          >
            <ZImage source={require('../images/sticker-present-bg@opt.png')} style={styles.halo} />
            <ZImage source={card.preview} style={styles.picture} />
          </PrizeReveal>
        )}
      </View>
    );
  }
  // Any state other than the three named above ends here, as long as no reveal is running.
  return <LockedSticker card={card} />;
}

/** The pale shape of a sticker on a dark disc, so that the child can guess what it will be. */
function HiddenSticker({ card, children }: { card: CollectionCard; children?: ReactNode }) {
  // Not every id needs a shape. Without one, the card's own picture is drawn under the
  // half-transparent cover instead of the plain disc.
  const shape = (STICKER_SHAPES as Record<number, string | undefined>)[card.id];
  return (
    <>
      {shape ? (
        <View style={[styles.picture, styles.ground]} />
      ) : (
        <ZImage source={card.preview} style={styles.picture} />
      )}
      <View style={[styles.picture, styles.cover]}>
        {shape && <SvgView xml={shape} style={styles.shape} />}
        {children}
      </View>
    </>
  );
}

function LockedSticker({ card }: { card: CollectionCard }) {
  // Counts the presses. At 0 the shaking style is left off, so the lock stays still when it first
  // appears; the first press makes it 1 and starts the animation.
  const [shakes, setShakes] = useState(0);
  return (
    <SoundTouchable
      accessibilityLabel={card.name}
      aria-disabled
      style={styles.sticker}
      onPress={() => {
        // The sound is skipped while the mentor speaks, but the lock shakes either way.
        if (!isMentorSpeaking()) SoundService.playCollectionSound('stickerBlocked');
        setShakes(shakes + 1);
      }}
    >
      <HiddenSticker card={card}>
        {/* The new key restarts the animation. */}
        <Animated.View key={shakes} style={shakes > 0 && styles.shaking}>
          <ZImage source={require('../images/lock-48@opt.png')} style={styles.lock} />
        </Animated.View>
      </HiddenSticker>
    </SoundTouchable>
  );
}

/**
 * Width and height of the round picture; half of it as the radius makes the circle.
 */
const SIZE = roomScale(114);

/**
 * Before scaling, the halo is 138 wide and the picture 114, so 12 stick out on each side. The
 * absolute layers set no offsets and rely on the centring of their parent to lie on top of each
 * other.
 */
const styles = StyleSheet.create({
  sticker: { width: SIZE, height: roomScale(120), alignItems: 'center', justifyContent: 'center' },
  pressed: { transform: [{ scale: 0.95 }] },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  halo: { position: 'absolute', width: roomScale(138), height: roomScale(138) },
  frame: { position: 'absolute' },
  ground: { backgroundColor: '#7A50FF' },
  shape: { position: 'absolute', width: roomScale(78), height: roomScale(78) },
  cover: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  lock: { width: roomScale(48), height: roomScale(48) },
  shaking: {
    animationName: {
      '0%': { transform: [{ scale: 1 }, { rotate: '0deg' }] },
      '25%': { transform: [{ scale: 1.2 }, { rotate: '15deg' }] },
      '50%': { transform: [{ scale: 1.2 }, { rotate: '-15deg' }] },
      '75%': { transform: [{ scale: 1.2 }, { rotate: '15deg' }] },
      '100%': { transform: [{ scale: 1 }, { rotate: '0deg' }] },
    },
    animationDuration: 1000,
  },
});
