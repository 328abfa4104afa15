import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnswerPanel } from './AnswerPanel';
import { ProblemBody } from './ProblemBody';
import { ProblemNavigation } from './ProblemNavigation';

/** Everything between the side columns. */
export function ProblemContentColumn({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <ProblemNavigation />
      <ProblemBody style={{ flex: 1 }} />
      <AnswerPanel />
    </View>
  );
}
