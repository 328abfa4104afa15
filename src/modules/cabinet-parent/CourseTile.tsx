import { StyleSheet, View } from 'react-native';
import type { File } from '#/core/content/File';
import { PALE_BLUE } from '#/shared/colors';
import { FileView } from '#/shared/FileView';
import { moderateScale, SPACING } from '#/shared/scaling';

interface Props {
  view: { dashboardImage?: File; dashboardColor?: string; backgroundColor?: string } | undefined;
  /** How much larger the tile is than in a row. */
  scale?: number;
}

/** A small picture of a course or a game, like the card that the child knows. */
export function CourseTile({ view, scale = 1 }: Props) {
  // The tile has the proportions of the drawings, so that they fill it.
  const size = { width: moderateScale(54 * scale), height: moderateScale(37.5 * scale) };
  const backgroundColor = view?.dashboardColor ?? view?.backgroundColor ?? PALE_BLUE;
  return (
    <View style={[styles.tile, size, { backgroundColor }]}>
      <FileView file={view?.dashboardImage} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: moderateScale(SPACING.small) },
  picture: { width: '100%', height: '100%' },
});
