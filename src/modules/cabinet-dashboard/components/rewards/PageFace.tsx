import { StyleSheet, View } from 'react-native';
import { getContourPreview } from '#/core/launchers/getContourPreview';
import { ZImage } from '#/shared/ZImage';

/** A colouring page as a card: its picture in a frame of pencils. */
export function PageFace({ padId }: { padId: number | string }) {
  return (
    <View style={styles.whole}>
      <View style={styles.window}>
        <ZImage source={getContourPreview(padId)} resizeMode="contain" style={styles.whole} />
      </View>
      <ZImage source={require('../../images/pencils-bg@opt.png')} resizeMode="stretch" style={styles.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  window: { position: 'absolute', top: '3%', bottom: '35.1%', left: '4.2%', right: '4.2%' },
  frame: { position: 'absolute', width: '100%', height: '100%' },
});
