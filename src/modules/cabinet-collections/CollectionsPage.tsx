/*
 * Wraps a screen's content in a picture that covers the whole space, cropped where the proportions
 * differ, and adds the shared close button, so a screen passes just a bundled image and its
 * children.
 */
import type { ReactNode } from 'react';
import type { ImageRequireSource } from 'react-native';
import { StyleSheet } from 'react-native';
import { ZImageBackground } from '#/shared/ZImage';
import { CornerClose } from './CornerClose';

interface Props {
  background: ImageRequireSource;
  children: ReactNode;
}

/** A page of the collections with its background picture and close button. */
export function CollectionsPage({ background, children }: Props) {
  return (
    <ZImageBackground source={background} resizeMode="cover" style={styles.page}>
      <CornerClose />
      {children}
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
