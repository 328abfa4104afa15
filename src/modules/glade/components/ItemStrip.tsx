/*
 * Lays out the row of toy cards with the clear button and the toggle above it. It keeps no state
 * about the toys: presses go up through the callbacks, and the caller answers through `isHidden`,
 * which changes at once, and `hidden`, which follows as an animation. The list begins scrolled to
 * its right end, and the caller can scroll it through `ref`.
 */
import { memo, type Ref, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { AnimatedZImage, ZImage } from '#/shared/ZImage';
import { type GladeItem, PICTURES } from '../glades';
import { useGladeWords } from '../gladeWords';
import { ClearButton } from './ClearButton';
import { CARD_HEIGHT, CARD_WIDTH } from './gladeSizes';

interface Props {
  /** The list of cards, so that the caller can scroll it. */
  ref: Ref<ScrollView>;
  items: readonly GladeItem[];
  /**
   * Drives the movement from 0 to 1, while `isHidden` is the same choice as plain state, for what
   * needs a new drawing, such as the disabled clear button.
   */
  hidden: SharedValue<number>;
  isHidden: boolean;
  /**
   * Handed on to ClearButton, which raises it to 1 during a hold.
   */
  deletion: SharedValue<number>;
  onPick: (item: GladeItem) => void;
  onToggle: () => void;
  onClear: () => void;
}

/** The toys along the lower edge, with the buttons above them. */
export function ItemStrip({ ref, items, hidden, isHidden, deletion, onPick, onToggle, onClear }: Props) {
  const say = useGladeWords();
  const { left, right } = useSafeArea();
  // The strip's own hold on the list, for the first scroll: `ref` may be a function, from which
  // the view can't be read back.
  const list = useRef<ScrollView>(null);
  // Shifts by exactly the height of the cards, so they leave the screen while the buttons come to
  // rest at its lower edge.
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: CARD_HEIGHT * hidden.get() }] }));
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * hidden.get()}deg` }] }));

  // With "box-none" the strip and the row of buttons take no touches themselves, so a finger
  // between the two buttons still reaches the glade behind.
  return (
    <Animated.View pointerEvents="box-none" style={[styles.strip, sliding]}>
      <View pointerEvents="box-none" style={[styles.buttons, { paddingLeft: SIDE + left, paddingRight: SIDE + right }]}>
        <ClearButton state={deletion} hidden={hidden} isHidden={isHidden} onClear={onClear} />
        <SoundTouchable accessibilityLabel={say('toys')} aria-expanded={!isHidden} onPress={onToggle}>
          <ZImage source={PICTURES['arrow-bg']} style={styles.toggle} />
          <AnimatedZImage source={PICTURES.arrow} style={[styles.toggle, styles.arrow, turning]} />
        </SoundTouchable>
      </View>
      <ScrollView
        ref={(view: ScrollView | null) => {
          // Both refs get the same view, and null once the list is unmounted.
          list.current = view;
          if (typeof ref === 'function') ref(view);
          else if (ref) ref.current = view;
        }}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={{ paddingLeft: left, paddingRight: right }}
        onLayout={() => list.current?.scrollToEnd({ animated: false })}
      >
        {items.map(item => (
          <Card key={item.id} item={item} onPick={onPick} />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * memo spares the cards a new drawing when the strip changes, for example on a toggle. That works
 * only while `item` and `onPick` stay the same objects, which is why GladeView wraps `pick` in
 * useCallback.
 */
const Card = memo(function Card({ item, onPick }: { item: GladeItem; onPick: Props['onPick'] }) {
  const say = useGladeWords();
  return (
    <SoundTouchable
      accessibilityLabel={say(item.name)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => onPick(item)}
    >
      <ZImage source={item.image} resizeMode="contain" style={styles.picture} />
    </SoundTouchable>
  );
});

/**
 * Used further up, but only while rendering, when the whole module has already run.
 */
const SIDE = moderateScale(SPACING.small);

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: moderateScale(SPACING.tiny),
  },
  toggle: { width: moderateScale(48), height: moderateScale(48) },
  arrow: { position: 'absolute' },
  list: { height: CARD_HEIGHT, flexGrow: 0 },
  card: {
    width: CARD_WIDTH - moderateScale(4),
    height: CARD_HEIGHT,
    marginHorizontal: moderateScale(2),
    padding: moderateScale(6),
    borderTopLeftRadius: moderateScale(9),
    borderTopRightRadius: moderateScale(9),
    backgroundColor: 'white',
  },
  pressed: { backgroundColor: '#FFF0B8' },
  picture: { width: '100%', height: '100%' },
});
