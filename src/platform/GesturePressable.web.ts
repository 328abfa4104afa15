/** In browsers gestures leave clicks alone, and only these come from keys and screen readers, too. */
export { Pressable as GesturePressable } from 'react-native';
