import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SPACING } from '#/shared/scaling';
import { bookZones } from './bookZones';
import { DragPicture } from './DragPicture';
import { FingerHint } from './FingerHint';
import type { TrainingV2ProblemConfig } from './sceneConfigs';
import { getSceneFit, sceneScale } from './sceneScale';
import { TrainingV2 } from './TrainingV2';
import { useWave } from './useWave';
import type { ZoneRef } from './zones';

interface Props {
  config: TrainingV2ProblemConfig;
  zoneCount: 1 | 2 | 3;
  /** While nobody plays, a drawn finger shows how this picture is dragged into the first zone. */
  hintedId?: number;
  /** Draws the tray with the pictures, if it isn't the plain row at the bottom. */
  renderTray?: (pictures: ReactNode) => ReactNode;
  /** The fixed pictures, with the zones in them. */
  children: (zones: readonly ZoneRef[]) => ReactNode;
}

/** Pictures are dragged from a tray into the zones of a larger picture; what lies there is the answer. */
export function DragScene({ config, zoneCount, hintedId, renderTray = renderPlainTray, children }: Props) {
  const passing = useAppSelector(state => state.training.passing);
  const places = [useAnimatedRef<Animated.View>(), useAnimatedRef<Animated.View>(), useAnimatedRef<Animated.View>()];
  const refs = places.slice(0, zoneCount);
  const hinted = useAnimatedRef<Animated.View>();
  const [nothing] = useState(() => refs.map(() => 0));
  const held = useSharedValue(nothing);
  const [isIdle, setIdle] = useState(true);
  const isHintPlaying = useRef(false);
  const pictures = config.graphicVariants ?? [];
  const wave = useWave(pictures.length, isIdle, isHintPlaying);

  const isOpen = Boolean(passing && !passing.id);
  const isWrong = Boolean(passing && !passing.isCorrect);
  useEffect(() => {
    // After a wrong answer the zones are emptied. `DragPicture` moves the pictures back into the tray.
    if (!passing || !isWrong) return;
    passing.touch();
    held.set(nothing);
    setIdle(true);
  }, [passing, isWrong, held, nothing]);

  const fit = getSceneFit(useWindowDimensions().width);

  const book = (now: number[]) => {
    setIdle(now.every(id => id === 0));
    const isWhole = bookZones(config, now, appStore.getState().training.passing);
    deviceEvents.emit(isWhole ? 'variants:selected' : 'variants:deselected', undefined);
  };

  return (
    <TrainingV2 config={config} hasWideTray={renderTray === renderPlainTray}>
      <View style={[styles.free, fit < 1 && { transform: [{ scale: fit }] }]}>{children(refs)}</View>
      {renderTray(
        pictures.map((variant, index) => {
          const picture = (
            <DragPicture
              key={variant.id}
              variant={variant}
              index={index}
              wave={wave}
              zones={{ refs, held }}
              isEnabled={isOpen}
              passing={passing}
              onDropped={book}
            />
          );
          return variant.id === hintedId ? (
            <Animated.View key={variant.id} ref={hinted}>
              {picture}
            </Animated.View>
          ) : (
            picture
          );
        }),
      )}
      {hintedId !== undefined && (
        <FingerHint
          image={pictures.find(({ id }) => id === hintedId)}
          from={hinted}
          to={refs[0]}
          isIdle={isIdle && isOpen}
          isPlaying={isHintPlaying}
        />
      )}
    </TrainingV2>
  );
}

const renderPlainTray = (pictures: ReactNode) => <Tray>{pictures}</Tray>;

/** The white row at the bottom of the screen, with the pictures to drag. */
export function Tray({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { bottom } = useSafeArea();
  return <View style={[styles.tray, { height: sceneScale(72) + bottom }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  free: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  tray: {
    flexDirection: 'row',
    zIndex: 1,
    paddingHorizontal: sceneScale(9),
    borderTopLeftRadius: sceneScale(SPACING.regular),
    borderTopRightRadius: sceneScale(SPACING.regular),
    borderBottomLeftRadius: 1,
    borderBottomRightRadius: 1,
    backgroundColor: '#FFFFFF',
  },
});
