import { StyleSheet, View } from 'react-native';
import type { File } from '#/core/content/File';
import { FileView } from '#/shared/FileView';
import { moderateScale } from '#/shared/scaling';

/** A puzzle's or a topic's picture in a thin white frame. */
export function PictureFrame({ file, size }: { file: File | null | undefined; size: number }) {
  const side = moderateScale(size);
  return (
    <View style={[styles.frame, { borderRadius: side / 3 }]}>
      <View style={{ width: side, height: side }}>{file?.url ? <FileView file={file} /> : null}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: moderateScale(6), borderWidth: 1, borderColor: '#DFE7F7', backgroundColor: 'white' },
});
