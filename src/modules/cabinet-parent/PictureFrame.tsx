import { StyleSheet, View } from 'react-native';
import type { File } from '#/core/content/File';
import { FileView } from '#/shared/FileView';
import { moderateScale } from '#/shared/scaling';

interface Props {
  file: File | null | undefined;
  /** The picture's height. */
  size: number;
  /** The pictures of puzzles are wide, those of skills are square. */
  isPuzzle?: boolean;
}

const PUZZLE_RATIO = 192 / 126;

/** A puzzle's or a skill's picture in a thin white frame. */
export function PictureFrame({ file, size, isPuzzle = false }: Props) {
  const height = moderateScale(size);
  const width = isPuzzle ? height * PUZZLE_RATIO : height;
  return (
    <View style={[styles.frame, { borderRadius: height / 3 }]}>
      <View style={{ width, height }}>{file?.url ? <FileView file={file} /> : null}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: moderateScale(6), borderWidth: 1, borderColor: '#DFE7F7', backgroundColor: 'white' },
});
