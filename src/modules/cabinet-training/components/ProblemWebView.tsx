import type { StyleProp, ViewStyle } from 'react-native';
import type { GraphicInputRequest } from '#contract/pageMessages';

interface ProblemWebViewProps {
  style?: StyleProp<ViewStyle>;
  /** Opens the overlay with the pictures or keys that the page asks for. */
  setGraphicVariants: (request: GraphicInputRequest) => void;
}

/** Hosts the page that makes a problem's drawing playable. */
export function ProblemWebView(_props: ProblemWebViewProps) {
  return null;
}
