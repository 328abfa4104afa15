import type { StyleProp, ViewStyle } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';

interface Props {
  /** Without a colour the eraser is drawn. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A crayon that points to the left. */
export function ColorPen({ color, style }: Props) {
  return (
    <Svg viewBox="0 0 120 30" width="100%" height="100%" style={style}>
      {color ? <Crayon color={color} /> : <Eraser />}
    </Svg>
  );
}

function Crayon({ color }: { color: string }) {
  return (
    <G>
      <Path d="M30 0H120V30H30Z" fill={color} />
      <Path d="M31 0V30L4 18.500Q0 15 4 11.500Z" fill="#FFEAB5" />
      <Path d="M14.500 7L4 11.500Q0 15 4 18.500L14.500 23Q18 20 15.500 17.500T15.500 12.500T14.500 7Z" fill={color} />
      <Path d="M1.900 17H120V30H30L4 18.500Q2.500 17.500 1.900 17Z" fill="#000" opacity={0.05} />
    </G>
  );
}

function Eraser() {
  return (
    <G>
      <Path d="M22 0H120V30H22Z" fill="#1A397E" />
      <Path d="M22 17H120V30H22Z" fill="#002169" />
      <Path d="M15 0H8Q0 0 0 8V22Q0 30 8 30H15Z" fill="#FF7559" />
      <Path d="M14.700 0H22.100V30H14.700Z" fill="#FFEAB5" />
    </G>
  );
}
