import { StyleSheet, View } from 'react-native';

/** A fingertip covers 44 points on every device; cards may be drawn a little smaller, with all that lies on them. */
const FINGERTIP = 48;

/** The first child of a control: a finger beside a small picture still meets it, in browsers as on phones. */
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
