import { View, type ViewProps } from 'react-native';
import { useSafeArea } from './hooks/useSafeArea';

type Edge = 'top' | 'left' | 'right' | 'bottom';

interface Props extends ViewProps {
  /** "never" leaves an edge without its inset. */
  forceInset?: { [edge in Edge]?: string };
}

const PADDING = { top: 'paddingTop', left: 'paddingLeft', right: 'paddingRight', bottom: 'paddingBottom' } as const;
const EDGES = Object.keys(PADDING) as Edge[];

/** Keeps its content clear of the display's cut-outs and round corners. */
export function SafeAreaInsetView({ forceInset = {}, style, ...props }: Props) {
  const insets = useSafeArea();
  const padded = EDGES.filter(edge => forceInset[edge] !== 'never');
  const padding = Object.fromEntries(padded.map(edge => [PADDING[edge], insets[edge]]));
  return <View {...props} style={[style, padding]} />;
}
