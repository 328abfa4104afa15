import { View, type ViewStyle } from 'react-native';
import { SvgView } from '#/platform/SvgView';
import { useWorn } from './useWorn';

interface Props {
  render: (color: string) => string;
  /** Which of the figure's colours it has. */
  color?: 'skinColor' | 'hairColor';
  /** Its place, and its size. */
  style: ViewStyle;
}

/** A part of the figure's body. */
export function BodyPart({ render, color = 'skinColor', style }: Props) {
  const chosen = useWorn(color);
  return (
    <View style={style}>
      <SvgView xml={render(chosen)} />
    </View>
  );
}
