import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { appStore } from '#/core/store/appStore';
import { setSkin } from '#/core/store/dressUpActions';
import type { DressUpSkin } from '#/core/store/records';
import { takeViewPicture } from '#/platform/viewPicture';
import { moderateScale } from '#/shared/scaling';
import { findWorn } from '../person/findWorn';
import { Person } from '../person/Person';
import { HAIR_SHAPES } from '../wardrobe/hairShapes';
import { HATS } from '../wardrobe/measures';

/** In units of the layout: a square that holds the figure with its highest hat. */
const SIDE = 360;
/** The width of the widest hat. */
const WIDTH = 280;
const FLOOR = 4;
const PERSON_HEIGHT = 268;
const PERSON = { left: (WIDTH - 200) / 2, top: SIDE - FLOOR - PERSON_HEIGHT };
/** Where hats sit: the bottom of the head's box, from the figure's top. */
const HEAD = 138;

/** The side of the square that is photographed: it has room for the figure with its hat and hair. */
function getPictureSide({ hat, hair }: DressUpSkin): number {
  const [, height, bottom = 0] = HATS[(hat ?? 0) - 1] ?? [0, 0];
  const { front, back } = HAIR_SHAPES[(hair ?? 0) - 1] ?? {};
  const top = Math.min(0, HEAD - height - bottom, front?.top ?? 0, back?.top ?? 0);
  return Math.min(SIDE, Math.max(WIDTH, PERSON_HEIGHT + FLOOR * 2 - top));
}

export interface StageHandle {
  /** A PNG in base64. */
  photograph(): Promise<string>;
}

/** The figure that is being dressed, as large as the room between the buttons allows. */
export function FigureStage({ ref }: { ref: Ref<StageHandle> }) {
  const [scale, setScale] = useState(0);
  const [side, setSide] = useState(SIDE);
  const stage = useRef<View>(null);
  const figure = useRef<ComponentRef<typeof Person>>(null);
  useImperativeHandle(ref, () => ({
    photograph: async () => {
      figure.current?.openEyes();
      setSide(getPictureSide(appStore.getState().dressUp.skin));
      await new Promise(requestAnimationFrame);
      return takeViewPicture(stage.current!);
    },
  }));

  return (
    <View
      style={styles.room}
      onLayout={({ nativeEvent: { layout } }) =>
        setScale(Math.min(layout.height / moderateScale(SIDE), layout.width / moderateScale(WIDTH)))
      }
    >
      {scale > 0 && (
        <View style={[styles.scaled, { transform: [{ scale }] }]}>
          <View style={styles.stage}>
            <View
              ref={stage}
              collapsable={false}
              style={[styles.frame, { width: moderateScale(side), height: moderateScale(side) }]}
            >
              <Person ref={figure} />
            </View>
          </View>
          <Touched />
        </View>
      )}
    </View>
  );
}

/**
 * Takes off what a finger touches, at once and without a sound. This layer over the figure receives the touches. If the
 * hat itself did, and were then removed, browsers would pass the same touch on to what lies below.
 */
function Touched() {
  const layer = useRef<View>(null);
  const takeOff = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    layer.current?.measureInWindow((left, top, width, height) => {
      const x = ((pageX - left) / width) * WIDTH - PERSON.left;
      const y = ((pageY - top) / height) * SIDE - PERSON.top;
      const entity = findWorn(appStore.getState().dressUp.skin, x, y);
      if (entity) appStore.dispatch(setSkin({ [entity]: null }));
    });
  return <View ref={layer} style={styles.touched} onStartShouldSetResponder={() => true} onResponderStart={takeOff} />;
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  /** This view is wider than the room it has. It lets touches through, so that the buttons beside it can be pressed. */
  scaled: { pointerEvents: 'box-none' },
  stage: {
    width: moderateScale(SIDE),
    height: moderateScale(SIDE),
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  /** The part of the stage that is photographed. */
  frame: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: moderateScale(FLOOR) },
  touched: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: moderateScale((SIDE - WIDTH) / 2),
    width: moderateScale(WIDTH),
  },
});
