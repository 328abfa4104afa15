import { useRef } from 'react';
import { Gesture, type GestureTouchEvent, type ManualGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Fingers } from './Fingers';
import { useUnit } from './useUnit';

/** The keys under fingers, by their place in the instrument's table. */
export type HeldKeys = SharedValue<readonly number[]>;

interface Keys {
  gesture: ManualGesture;
  held: HeldKeys;
}

/**
 * Any number of fingers on any number of keys; a finger that slides on takes the next key. Nothing is rendered while
 * they play. `findKey` gets units of the layout from the corner of the view with the gesture.
 */
export function useKeys(findKey: (x: number, y: number) => number | undefined, onPress: (key: number) => void): Keys {
  const unit = useUnit();
  const fingers = useRef(new Fingers(findKey));
  const held = useSharedValue<readonly number[]>([]);

  const place = ({ changedTouches }: GestureTouchEvent) => {
    const touches = changedTouches.map(({ id, x, y }) => ({ id, x: x / unit, y: y / unit }));
    for (const key of fingers.current.place(touches)) onPress(key);
    held.set(fingers.current.held);
  };
  const lift = ({ changedTouches, numberOfTouches }: GestureTouchEvent) => {
    if (numberOfTouches === 0) fingers.current.liftAll();
    else fingers.current.lift(changedTouches);
    held.set(fingers.current.held);
  };

  // The gesture becomes active with the first slide, so that no swipe over the screen takes the fingers away. It isn't
  // active earlier, as the rest of the app has to notice every touch, too.
  const gesture = Gesture.Manual()
    .onTouchesDown(event => {
      scheduleOnRN(place, event);
    })
    .onTouchesMove((event, manager) => {
      manager.activate();
      scheduleOnRN(place, event);
    })
    .onTouchesUp((event, manager) => {
      scheduleOnRN(lift, event);
      if (event.numberOfTouches === 0) manager.end();
    })
    .onTouchesCancelled(event => {
      scheduleOnRN(lift, event);
    });
  return { gesture, held };
}
