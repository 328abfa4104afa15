import { StyleSheet, View } from 'react-native';
import { ZImage } from '#/shared/ZImage';
import type { Glade } from '../glades';

/** The pictures of a glade side by side. They overlap a little: no gap may show between them. */
export function Place({ glade, height }: { glade: Glade; height: number }) {
  const part = (glade.width * height) / glade.height / glade.backgrounds.length;
  return (
    <View aria-hidden pointerEvents="none" style={[styles.place, { width: part * glade.backgrounds.length, height }]}>
      {glade.backgrounds.map((picture, i) => (
        <ZImage
          key={String(picture)}
          source={picture}
          resizeMode="stretch"
          style={[styles.part, { left: part * i, width: part + 1, height }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ place: { overflow: 'hidden' }, part: { position: 'absolute', top: 0 } });
