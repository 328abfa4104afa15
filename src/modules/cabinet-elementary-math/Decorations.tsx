import { StyleSheet, useWindowDimensions } from 'react-native';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import type { Decoration } from './scenes';

/** What stands round the field of a scene; later pictures lie above earlier ones. */
export function Decorations({ images }: { images: readonly Decoration[] }) {
  const window = useWindowDimensions();
  return images.map(({ source, place, width, height }) => {
    const size =
      place === 'top'
        ? { width: window.width, height: (window.width * height) / width }
        : { width: moderateScale(width), height: moderateScale(height) };
    return <ZImage key={place} source={source} style={[styles.picture, PLACES[place], size]} />;
  });
}

const PLACES = {
  top: { left: 0, top: 0, right: 0 },
  topRight: { top: 0, right: 0 },
  bottomLeft: { left: 0, bottom: 0 },
  bottomRight: { right: 0, bottom: 0 },
} as const;

const styles = StyleSheet.create({ picture: { position: 'absolute', pointerEvents: 'none' } });
