/**
 * React Native's own `Pressable` hears clicks, which also keys and screen readers make. In browsers gestures around it
 * don't take them away.
 */
export { Pressable as GesturePressable } from 'react-native';
