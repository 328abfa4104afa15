import { StyleSheet, View } from 'react-native';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PAGE_BOTTOM } from './pageSizes';

const WIDTH = 176;
const HEIGHT = 220;

/** The cub looks up at the answers from below the screen's edge: as far as there is room for it. */
export function PeekingCub({ image }: { image: AnySource }) {
  const { bottom } = useSafeArea();
  return (
    <View style={[styles.window, { marginBottom: -PAGE_BOTTOM - bottom }]}>
      <ZImage source={image} style={styles.cub} />
    </View>
  );
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    maxHeight: moderateScale(HEIGHT * 0.86),
    marginTop: 'auto',
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  cub: { width: moderateScale(WIDTH), height: moderateScale(HEIGHT) },
});
