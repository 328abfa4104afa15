import { useEffect } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  measure,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Passing } from '#/core/content/Passing';
import { useDrag } from '#/shared/games/useDrag';
import { ZImage } from '#/shared/ZImage';
import { findZone } from './findZone';
import type { GraphicVariant } from './sceneConfigs';
import { useWaveStyle } from './useWave';
import type { Zones } from './zones';

interface Props {
  variant: GraphicVariant;
  index: number;
  wave: SharedValue<number>;
  zones: Zones;
  isEnabled: boolean;
  passing: Passing | null;
  /** Called after every drop with the id of the picture in each zone. */
  onDropped: (held: number[]) => void;
}

/** A picture in the tray, which the child can drag into a zone. */
export function DragPicture({ variant, index, wave, zones, isEnabled, passing, onDropped }: Props) {
  const { id, image, imageWidth, imageHeight, scale: heldScale } = variant;
  const { refs, held } = zones;
  /** The picture's place in the tray. It doesn't move with the picture. */
  const home = useAnimatedRef<Animated.View>();
  const scale = useSharedValue(1);
  const { gesture, style, x, y, isHeld } = useDrag({
    isEnabled,
    onStart: () => {
      'worklet';
      scale.set(withTiming(heldScale));
    },
    onDrop: drag => {
      'worklet';
      const place = measure(home);
      if (!place) return undefined;
      const frames = refs.map(measure);
      const picture = { ...place, pageX: place.pageX + drag.x, pageY: place.pageY + drag.y };
      const zone = findZone(picture, frames, held.get(), id);
      const now = held.get().map((other, at) => (at === zone ? id : other === id ? 0 : other));
      held.set(now);
      scheduleOnRN(onDropped, now);
      const frame = frames[zone];
      if (!frame) {
        scale.set(withTiming(1));
        return undefined;
      }
      return {
        x: frame.pageX + (frame.width - place.width) / 2 - place.pageX,
        y: frame.pageY + (frame.height - place.height) / 2 - place.pageY,
      };
    },
  });

  const isWrong = Boolean(passing && !passing.isCorrect);
  useEffect(() => {
    if (!passing || !isWrong) return;
    x.set(withTiming(0));
    y.set(withTiming(0));
    scale.set(withTiming(1));
  }, [passing, isWrong, x, y, scale]);

  const layer = useAnimatedStyle(() => ({ zIndex: isHeld.get() ? 2 : 0 }));
  const size = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const lift = useWaveStyle(wave, index);
  return (
    <Animated.View ref={home} style={[{ width: imageWidth, height: imageHeight }, variant.style, layer]}>
      <GestureDetector gesture={gesture}>
        <Animated.View testID={`drag-${id}`} style={style}>
          <Animated.View style={lift}>
            <Animated.View style={size}>
              <ZImage source={image} resizeMode="contain" style={{ width: imageWidth, height: imageHeight }} />
            </Animated.View>
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}
