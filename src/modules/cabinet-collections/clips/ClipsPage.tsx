import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZImage } from '#/shared/ZImage';
import { CornerClose } from '../CornerClose';

/** The green background of the pages with clips, and their close button. */
export function ClipsPage({ children }: { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <ZImage source={require('../images/bg-pattern@opt.png')} resizeMode="repeat" style={styles.pattern} />
      {children}
      <CornerClose />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#7DCA59' },
  pattern: { position: 'absolute', width: '100%', height: '100%' },
});
