import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgView } from '#/platform/SvgView';
import type { ShapeItem } from '../wardrobe/types';

interface Props {
  shape?: ShapeItem;
  color: string;
  style?: ViewStyle;
}

/** A worn thing that is drawn in the colour the child has chosen. */
export function WornShape({ shape, color, style }: Props) {
  if (!shape) return null;
  return (
    <View style={[styles.worn, style, shape.attrs, shape.style]}>
      <SvgView xml={shape.svg(color)} />
    </View>
  );
}

const styles = StyleSheet.create({ worn: { position: 'absolute' } });
