/*
 * Draws the mentor's figure over a soft shadow and, once it is mounted, sends it two inputs
 * through its ref.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { INK } from '../colors';
import { MentorFigure, type MentorFigureHandle } from './MentorFigure';

/** The cub jumps for joy. */
export function CheeringCub({ height }: { height: number }) {
  const cub = useRef<MentorFigureHandle>(null);
  // The empty list makes this run once per mount: a new `height` does not repeat the jump.
  useEffect(() => {
    cub.current?.fire('voice 1');
    cub.current?.fire('cheer');
  }, []);
  // The shadow comes first so that the figure is drawn over it.
  return (
    <View>
      <View style={styles.shadow} />
      <MentorFigure ref={cub} isShown height={height} />
    </View>
  );
}

/**
 * The shadow takes no room in the layout, and its percentages follow the size of the figure. It is
 * centred: 18% on the left and 64% of width leave 18% on the right.
 */
const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    bottom: '1%',
    left: '18%',
    width: '64%',
    height: '9%',
    borderRadius: '50%',
    backgroundColor: INK,
    opacity: 0.18,
  },
});
