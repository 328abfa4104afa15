/*
 * Draws the scenes in which the child chooses among things: tiles under a picture, things on
 * shelves or things lying in the picture. useChoices turns the variants of the problem in the
 * store into props, and each thing spreads getControl over its touchable, so a touch goes through
 * choose to useVariantSelection. The new selection comes back as isActive, which starts or stops
 * that thing's own animation. All things of a scene also share one wave, applied to a separate
 * view around the thing so that the two motions don't overwrite each other.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { Variant as AnswerVariant } from '#/core/content/Variant';
import { useAppSelector } from '#/core/store/appStore';
import { useVariantSelection } from '#/modules/cabinet-training';
import { FileView } from '#/shared/FileView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import type { TrainingV2ProblemConfig } from './sceneConfigs';
import { sceneScale } from './sceneScale';
import { TrainingV2 } from './TrainingV2';
import { useWave, useWaveStyle } from './useWave';

interface SceneProps {
  config: TrainingV2ProblemConfig;
}

interface ChoiceProps extends SceneProps {
  variant: AnswerVariant;
  /**
   * The position in problem.variants. It gives the spoken number of a picture, the thing's turn in
   * the wave and, in a spot scene, its place.
   */
  index: number;
  isActive: boolean;
  wave: SharedValue<number>;
  /** Called as soon as the finger touches down, not when it lifts. */
  choose: () => void;
}

/** The props for each of the things to choose from, in their order. */
function useChoices(config: TrainingV2ProblemConfig): ChoiceProps[] {
  // Without a problem the list below is empty and the scene shows no things, but the hooks still
  // run in the same order, as React requires.
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const { selectedIds, choose } = useVariantSelection(problem, passing, true);
  const variants = problem?.variants ?? [];
  // The second argument is true only while nothing is chosen, so the first choice switches it to
  // false.
  const wave = useWave(variants.length, selectedIds.length === 0);
  return variants.map((variant, index) => ({
    config,
    variant,
    index,
    isActive: selectedIds.includes(variant.id),
    wave,
    choose: () => choose(variant),
  }));
}

/** Props that make a thing a control. Screen readers read its text or, for a picture, its number. */
const getControl = ({ variant, index, isActive, choose }: ChoiceProps) => ({
  testID: `variant-${variant.id}`,
  accessibilityLabel: variant.content || String(index + 1),
  role: 'radio' as const,
  'aria-checked': isActive,
  onPressIn: choose,
});

/** A large picture above a row of tiles; the chosen one grows. */
export function VariantsV1Problem({ config }: SceneProps) {
  // The row is 90 high and aligned to its lower edge. A chosen tile of 106 therefore sticks out
  // upwards over the picture instead of being pushed below the screen.
  const choices = useChoices(config);
  const { bottom } = useSafeArea();
  return (
    <TrainingV2 config={config} hasWideTray>
      <View style={styles.free}>
        {config.image && <ZImage source={config.image} resizeMode="contain" style={styles.whole} />}
      </View>
      <View role="radiogroup" style={[styles.tiles, { height: sceneScale(90) + bottom }]}>
        {choices.map(choice => (
          <Tile key={choice.variant.id} {...choice} />
        ))}
      </View>
    </TrainingV2>
  );
}

/**
 * Each tile is moved down by this much and made higher by the same amount, so its top edge stays
 * where it would be without either.
 */
const FOOT = sceneScale(SPACING.tiny);

function Tile(choice: ChoiceProps) {
  const { config, variant, index, isActive, wave } = choice;
  const { bottom } = useSafeArea();
  // Starts at the small size even for a tile that is already chosen when it mounts; the effect
  // then lets it grow.
  const side = useSharedValue(sceneScale(78));
  useEffect(() => {
    side.set(withTiming(sceneScale(isActive ? 106 : 78), { duration: 250 }));
  }, [isActive, side]);
  // Only the height takes in the inset and FOOT. If sceneScale left 78 as it is, an inset of 34
  // would give a tile 78 wide and 112 + FOOT high. The tile's paddingBottom takes up the same 34 +
  // FOOT, so the picture or number stays clear of the inset.
  const size = useAnimatedStyle(() => ({ width: side.get(), height: side.get() + bottom + FOOT }));
  const lift = useWaveStyle(wave, index);
  return (
    <Animated.View style={lift}>
      <SoundTouchable {...getControl(choice)}>
        <Animated.View
          style={[styles.tile, { paddingBottom: FOOT + bottom, backgroundColor: config.variantColor }, size]}
        >
          {variant.image && <FileView file={variant.image} />}
          {variant.content ? <Text style={styles.number}>{variant.content}</Text> : null}
        </Animated.View>
      </SoundTouchable>
    </Animated.View>
  );
}

/** Things on shelves; the chosen one bobs. */
export function VariantsV2Problem({ config }: SceneProps) {
  const choices = useChoices(config);
  const { bottom } = useSafeArea();
  return (
    <TrainingV2 config={config} style={{ paddingBottom: sceneScale(SPACING.small) + bottom }}>
      <View role="radiogroup" style={styles.shelves}>
        {choices.map(choice => (
          <ShelfThing key={choice.variant.id} {...choice} />
        ))}
      </View>
    </TrainingV2>
  );
}

/**
 * The shelf lies outside the animated views and stays still while the thing on it bobs.
 */
function ShelfThing(choice: ChoiceProps) {
  const { config, variant, index, isActive, wave } = choice;
  const bob = useSharedValue(0);
  useEffect(() => {
    // Nothing to reset here: the cleanup of the earlier run has already put the thing back on its
    // shelf.
    if (!isActive) return;
    const up = withTiming(sceneScale(-SPACING.small), { duration: 400, easing: Easing.linear });
    const down = withTiming(0, { duration: 750, easing: Easing.bounce });
    // The -1 repeats without end, one round lasting 400 + 750 = 1150 ms, so the cleanup has to
    // stop it when another thing is chosen or the scene goes away.
    bob.set(withRepeat(withSequence(up, down), -1));
    return () => {
      cancelAnimation(bob);
      bob.set(0);
    };
  }, [isActive, bob]);
  // Stands after variant.style in the style list, so a transform in variant.style would be
  // replaced by this one.
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: bob.get() }] }));
  const lift = useWaveStyle(wave, index);
  return (
    <SoundTouchable {...getControl(choice)} style={styles.shelfPlace}>
      <Animated.View style={[styles.onShelf, lift]}>
        <Animated.View style={[variant.style, motion]}>
          <FileView file={variant.image} />
        </Animated.View>
      </Animated.View>
      <ZImage source={config.shelf} style={styles.shelf} />
    </SoundTouchable>
  );
}

/** Where each thing of a spot scene lies, in shares of the area. */
const SPOTS = [
  { left: '44.19%', top: '5.24%' },
  { left: '16.72%', top: '13.31%' },
  { left: '61.09%', top: '44.7%' },
  { left: '35.73%', top: '53.78%' },
] as const;

/** Four things in the picture itself; the chosen one jumps. */
export function VariantsV3Problem({ config }: SceneProps) {
  // Only as many things are drawn as there are spots; a fifth variant would be left out. Since the
  // slice starts at 0, choice.index is always a valid index into SPOTS.
  const choices = useChoices(config);
  const { bottom } = useSafeArea();
  return (
    <TrainingV2 config={config} style={{ paddingBottom: sceneScale(SPACING.small) + bottom }}>
      <View role="radiogroup" style={styles.free}>
        {choices.slice(0, SPOTS.length).map(choice => (
          <View key={choice.variant.id} style={[styles.spot, SPOTS[choice.index]]}>
            <SpotThing {...choice} />
          </View>
        ))}
      </View>
    </TrainingV2>
  );
}

const JUMP = [0, 1, 2];
/**
 * Goes with JUMP entry by entry: at phase 1 the thing sinks a little, as positive values point
 * down, and at phase 2 it is above its place.
 */
const HEIGHTS = [0, sceneScale(SPACING.regular), sceneScale(-SPACING.large)];

/**
 * One phase drives height, width and stretch together, so they can't drift apart. The shadow is
 * outside the moving views and stays on the ground.
 */
function SpotThing(choice: ChoiceProps) {
  const { config, variant, index, isActive, wave } = choice;
  /** 0 at rest, 1 squashed, 2 in the air. */
  const phase = useSharedValue(0);
  useEffect(() => {
    if (!isActive) {
      // React runs the cleanup of the endless jump first, so this glides to rest from wherever the
      // thing was in the air.
      phase.set(withTiming(0, { duration: 150 }));
      return;
    }
    const step = (to: number) => withTiming(to, { duration: 500 });
    // One round is squash, leap, squash on landing: three steps of 500 ms, 1500 ms in all.
    phase.set(withRepeat(withSequence(step(1), step(2), step(1)), -1));
    return () => cancelAnimation(phase);
  }, [isActive, phase]);
  // At phase 1.5 the width is halfway between 1 and 1.2, so 1.1, and the height halfway between
  // 0.78 and 1.2, so 0.99. The shift comes before the scales in the list, so they don't stretch
  // its distance.
  const jump = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(phase.get(), JUMP, HEIGHTS, 'clamp') },
      { scaleX: interpolate(phase.get(), JUMP, [1, 1, 1.2], 'clamp') },
      { scaleY: interpolate(phase.get(), JUMP, [1, 0.78, 1.2], 'clamp') },
    ],
  }));
  const lift = useWaveStyle(wave, index);
  return (
    <SoundTouchable {...getControl(choice)} style={styles.whole}>
      {config.shadow && <ZImage source={config.shadow} resizeMode="contain" style={[styles.whole, styles.shadow]} />}
      <Animated.View style={[styles.whole, lift]}>
        <Animated.View style={[styles.whole, jump]}>
          <FileView file={variant.image} />
        </Animated.View>
      </Animated.View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  free: { flex: 1, width: '100%' },
  whole: { width: '100%', height: '100%' },
  tiles: { flexDirection: 'row', alignItems: 'flex-end', gap: sceneScale(SPACING.tiny) },
  tile: {
    top: FOOT,
    alignItems: 'center',
    justifyContent: 'center',
    padding: FOOT,
    borderTopLeftRadius: sceneScale(SPACING.regular),
    borderTopRightRadius: sceneScale(SPACING.regular),
    borderBottomLeftRadius: 1,
    borderBottomRightRadius: 1,
  },
  number: { ...textObject('black', 'huge', 'header'), color: '#906E56' },
  shelves: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginBottom: sceneScale(SPACING.medium),
  },
  shelfPlace: { alignItems: 'center' },
  onShelf: { zIndex: 1, alignItems: 'center' },
  shelf: { width: sceneScale(400), height: sceneScale(36) },
  spot: { position: 'absolute', width: '22.18%', height: '39.37%' },
  shadow: { position: 'absolute' },
});
