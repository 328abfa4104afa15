import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '#/shared/CloseIcon';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

/** The green ground of the clips. */
export function ClipsPage({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { left, top } = useSafeArea();
  return (
    <View style={styles.page}>
      <ZImage source={require('../images/bg-pattern@opt.png')} resizeMode="repeat" style={styles.pattern} />
      {children}
      <CloseIcon style={{ left, top: top + moderateScale(SPACING.tiny) }} onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#7DCA59' },
  pattern: { position: 'absolute', width: '100%', height: '100%' },
});
