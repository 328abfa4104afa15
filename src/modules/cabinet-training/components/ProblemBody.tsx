import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { FileView } from '#/shared/FileView';
import { HtmlView } from '#/shared/HtmlView';
import { ProblemWebView } from './ProblemWebView';

/** What the problem asks: text, picture or drawing. */
export function ProblemBody({ style }: { style?: StyleProp<ViewStyle> }) {
  const problem = useAppSelector(state => state.training.problem);
  return (
    <View style={style}>
      {problem && <HtmlView html={problem.content} />}
      {problem?.contentImage && <FileView file={problem.contentImage} style={{ flex: 1 }} />}
      <View style={problem?.graphic && { flex: 1 }}>
        <ProblemWebView setGraphicVariants={() => {}} />
      </View>
    </View>
  );
}
