import { StyleSheet, View } from 'react-native';

/**
 * A finger needs controls of 44 points on every device. These are a little larger, as a card may be drawn smaller with
 * all its controls (`FitView`).
 */
const FINGERTIP = 48;

/**
 * Makes a small control large enough for a finger, without a change to its look. It is the control's first child, which
 * works in browsers as on phones.
 */
export function FingerReach() {
  return <View collapsable={false} style={styles.reach} />;
}

const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    minWidth: FINGERTIP,
    height: '100%',
    minHeight: FINGERTIP,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
