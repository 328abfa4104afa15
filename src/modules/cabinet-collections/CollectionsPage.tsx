import type { ReactNode } from 'react';
import type { ImageRequireSource } from 'react-native';
import { StyleSheet } from 'react-native';
import { CloseIcon } from '#/shared/CloseIcon';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImageBackground } from '#/shared/ZImage';

interface Props {
  background: ImageRequireSource;
  onClose: () => void;
  children: ReactNode;
}

/** A page of the collections on its picture, with the way back. */
export function CollectionsPage({ background, onClose, children }: Props) {
  const { left, top } = useSafeArea();
  return (
    <ZImageBackground source={background} resizeMode="cover" style={styles.page}>
      <CloseIcon style={{ left, top: top + moderateScale(SPACING.tiny) }} onClose={onClose} />
      {children}
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
