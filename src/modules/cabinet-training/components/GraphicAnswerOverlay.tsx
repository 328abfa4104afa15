import type { StyleProp, ViewStyle } from 'react-native';
import type { GraphicInputRequest } from '#contract/pageMessages';

interface GraphicAnswerOverlayProps {
  style?: StyleProp<ViewStyle>;
  data: GraphicInputRequest;
  close: () => void;
}

/** The pictures or keys that the drawing asks for, over its lower edge. */
export function GraphicAnswerOverlay(_props: GraphicAnswerOverlayProps) {
  return null;
}
