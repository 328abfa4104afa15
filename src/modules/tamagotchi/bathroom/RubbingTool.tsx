/*
 * Shows one bath tool on its shelf and turns a drag over the pet's head into washing progress. The
 * drag handlers are worklets on the UI thread: they compare the tool's moved frame with the
 * head's, write the progress there and hand the callbacks to the JS thread. The parent passes in
 * the progress and says whose turn it is, so a tool out of turn can be dragged but doesn't wash.
 * When help is wanted, the tool nods and a hand shows the way to the head.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type AnimatedRef,
  cancelAnimation,
  type MeasuredDimensions,
  measure,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getOverlap } from '#/shared/games/getOverlap';
import { useDrag } from '#/shared/games/useDrag';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { type HandPath, HelpHand } from '../parts/HelpHand';
import { PET_SIZE } from '../pet/petLooks';
import { PICTURES } from '../petPack';
import { usePetWords } from '../petWords';

export type ToolName = 'soap' | 'washcloth' | 'towel';

interface ToolLook {
  /** Movements on the pet's head until its work is done. */
  rubs: number;
  size: { width: number; height: number };
  shelf: { picture: number; width: number; height: number };
  /** The shelf's place: its distance from one side and from the top, as parts of the screen. */
  side: { left: number } | { right: number };
  top: number;
  /** The tool's place on the shelf. */
  place: ViewStyle;
}

const SHELF = { picture: PICTURES['bath-shelf'], width: moderateScale(126), height: moderateScale(22) };
const size = (width: number, height: number) => ({ width: moderateScale(width), height: moderateScale(height) });
const STANDING: ViewStyle = { bottom: moderateScale(18), alignSelf: 'center' };

/**
 * One rub is one move event that touches the head, so a larger count means longer washing: 61 for
 * the soap, 40 for the washcloth.
 */
const TOOLS: Record<ToolName, ToolLook> = {
  soap: { rubs: 61, size: size(68, 36), shelf: SHELF, side: { right: 0.15 }, top: 0.25, place: STANDING },
  washcloth: { rubs: 40, size: size(76, 42), shelf: SHELF, side: { right: 0.05 }, top: 0.45, place: STANDING },
  towel: {
    rubs: 50,
    size: size(119, 114),
    shelf: { picture: PICTURES['towel-shelf'], ...size(167, 20) },
    side: { left: 0.05 },
    top: 0.25,
    place: { top: moderateScale(4), left: moderateScale(22) },
  },
};

interface RubbingToolProps {
  name: ToolName;
  /** Whether it's this tool's turn. Otherwise rubbing has no effect. */
  isTurn: boolean;
  /** Grows from 0 to 1 with every movement on the pet's head. */
  progress: SharedValue<number>;
  headRef: AnimatedRef<View>;
  needsHelp: boolean;
  onTake: () => void;
  onDrop: () => void;
  /** The first touch of the pet in each drag. */
  onReachPet: () => void;
  onRub: (isRubbing: boolean) => void;
  onDone: () => void;
}

/** Lies on its shelf until a hand rubs the pet with it, and flies back when it is let go. */
export function RubbingTool({ name, isTurn, progress, headRef, needsHelp, ...events }: RubbingToolProps) {
  const { onTake, onDrop, onReachPet, onRub, onDone } = events;
  const say = usePetWords();
  const { rubs, size, shelf, place } = TOOLS[name];
  const corner = useShelfCorner(name);

  const placeRef = useAnimatedRef<View>();
  // Measured at the start of a drag. It is null when either view couldn't be measured, and then
  // onMove ignores the drag.
  const frames = useSharedValue<{ tool: MeasuredDimensions; head: MeasuredDimensions } | null>(null);
  const hasReachedPet = useSharedValue(false);
  const isRubbing = useSharedValue(false);

  const { gesture, style, isHeld } = useDrag({
    onStart: () => {
      'worklet';
      // placeRef is on the still box round the tool, not on the part that moves, so onMove has to
      // add the drag to this frame.
      const tool = measure(placeRef);
      const head = measure(headRef);
      frames.set(tool && head && { tool, head });
      hasReachedPet.set(false);
      scheduleOnRN(onTake);
    },
    onMove: drag => {
      'worklet';
      const found = frames.get();
      if (!found) return;
      const { tool, head } = found;
      const moved = { ...tool, pageX: tool.pageX + drag.x, pageY: tool.pageY + drag.y };
      const works = isTurn && progress.get() < 1 && getOverlap(moved, head) > 0;
      // onRub hears of changes, not of each move, which spares the JS thread a call per event.
      if (works !== isRubbing.get()) {
        isRubbing.set(works);
        scheduleOnRN(onRub, works);
      }
      if (!works) return;
      if (!hasReachedPet.get()) {
        hasReachedPet.set(true);
        scheduleOnRN(onReachPet);
      }
      // Rounding brings the stored fraction back to a whole count despite floating-point error.
      // With 40 rubs, 39/40 gives 39, plus 1 is 40, and progress becomes exactly 1. After that
      // works is false, so onDone isn't called again by further moves.
      const done = Math.round(progress.get() * rubs) + 1;
      progress.set(done / rubs);
      if (done === rubs) scheduleOnRN(onDone);
    },
    onDrop: () => {
      'worklet';
      // When the tool is let go on the head, no further move comes to report the end, so the
      // rubbing is ended here.
      if (isRubbing.get()) {
        isRubbing.set(false);
        scheduleOnRN(onRub, false);
      }
      scheduleOnRN(onDrop);
      return undefined;
    },
  });
  const nodding = useNod(isTurn && needsHelp, isHeld);

  return (
    <View pointerEvents="box-none" style={[styles.shelf, corner, { width: shelf.width, height: shelf.height }]}>
      <ZImage source={shelf.picture} style={styles.fill} />
      <View ref={placeRef} collapsable={false} style={[styles.tool, size, place]}>
        <GestureDetector gesture={gesture}>
          <Animated.View role="img" accessibilityLabel={say(name)} style={[styles.fill, style]}>
            <Animated.View style={[styles.fill, nodding]}>
              <ZImage source={PICTURES[name]} style={styles.fill} />
            </Animated.View>
          </Animated.View>
        </GestureDetector>
      </View>
      {isTurn && needsHelp && <ToolHand name={name} corner={corner} />}
    </View>
  );
}

function useShelfCorner(name: ToolName): { left: number; top: number } {
  const { width, height } = useWindowDimensions();
  const { side, shelf, top } = TOOLS[name];
  // A distance from the right is turned into one from the left, as ToolHand counts from the left.
  // On a screen 400 wide with a shelf of 126, right 0.15 gives 340 - 126 = 214.
  const left = 'left' in side ? width * side.left : width * (1 - side.right) - shelf.width;
  return { left, top: height * top };
}

/** The tool whose turn it is nods now and then, until it is taken. */
function useNod(isOn: boolean, isHeld: SharedValue<boolean>) {
  const nod = useSharedValue(0);
  useEffect(() => {
    if (!isOn) return;
    // Two nods of 400 ms each follow a pause of 2 s, so a round takes 2.8 s. The cleanup sets the
    // value back to 0, or the tool could stay stuck in mid-nod.
    const [up, down] = [1, 0].map(value => withTiming(value, { duration: 200 }));
    nod.set(withRepeat(withDelay(2000, withSequence(up, down, up, down)), -1));
    return () => {
      cancelAnimation(nod);
      nod.set(0);
    };
  }, [isOn, nod]);
  const height = moderateScale(12);
  // A held tool ignores the nod, so that it stays under the finger.
  return useAnimatedStyle(() => ({ transform: [{ translateY: isHeld.get() ? 0 : -height * nod.get() }] }));
}

/** A hand that shows how to use the tool: to the pet's head, and to and fro on it. */
function ToolHand({ name, corner }: { name: ToolName; corner: { left: number; top: number } }) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeArea();
  const isTowel = name === 'towel';
  const rest = isTowel ? { x: TOOLS.towel.shelf.width, y: 0 } : { x: -moderateScale(72), y: -moderateScale(60) };
  // The hand is placed at rest, which counts from the shelf's corner, while the head is worked out
  // in screen coordinates. Taking away corner and rest makes the target relative to the hand's own
  // start, where the path is 0, 0.
  const head = {
    x: width / 2 - PET_SIZE.width / 2 - moderateScale(isTowel ? 50 : 125) - corner.left - rest.x,
    y: height - bottom - moderateScale(12) - PET_SIZE.height - corner.top - rest.y,
  };
  const across = { x: head.x + moderateScale(150), y: head.y };
  const path: HandPath = [
    { at: 0, x: 0, y: 0 },
    { at: 1000, ...head },
    { at: 1500, ...across },
    { at: 2000, ...head },
    { at: 2500, ...across },
  ];
  return (
    <HelpHand
      points={isTowel ? 'left-top' : 'right'}
      path={path}
      wait={2000}
      takesBreaks
      style={{ left: rest.x, top: rest.y }}
    />
  );
}

const styles = StyleSheet.create({
  shelf: { position: 'absolute', zIndex: 10 },
  tool: { position: 'absolute' },
  fill: { width: '100%', height: '100%' },
});
