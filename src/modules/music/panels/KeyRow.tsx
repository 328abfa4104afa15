import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { ZImageBackground } from '#/shared/ZImage';
import { PICTURES } from '../musicPack';
import { useUnit } from '../useUnit';

interface Props {
  picture: keyof typeof PICTURES;
  width: number;
  height: number;
  /** Height of the row of keys. The gesture measures touches from the row's corner. */
  rowHeight: number;
  gesture: ComponentProps<typeof GestureDetector>['gesture'];
  children: ReactNode;
}

/** An instrument with its keys side by side in the middle. */
export function KeyRow({ picture, width, height, rowHeight, gesture, children }: Props) {
  const unit = useUnit();
  return (
    <ZImageBackground
      source={PICTURES[picture]}
      style={[styles.middle, { width: width * unit, height: height * unit }]}
    >
      <GestureDetector gesture={gesture}>
        <View style={[styles.row, { height: rowHeight * unit }]}>{children}</View>
      </GestureDetector>
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
