import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { InfoTabsNames } from '#/core/enums';
import { GREY, TEXT } from './colors';

import type { AnySource } from './getSource';
import { SoundOpacityTouchable } from './SoundOpacityTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';
import { ZImage } from './ZImage';

export interface RowItemProps {
  /** An address or a picture of the app. */
  image?: AnySource;
  /** In place of `image`. */
  imageComponent?: ReactNode;
  imageStyles?: StyleProp<ImageStyle>;
  title?: string;
  subtitle?: string;
  textStyles?: StyleProp<TextStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  /** Rows of the type `GAMES` can't be pressed. */
  type: InfoTabsNames;
  onPress?: () => void;
  accessibilityLabel?: string;
}

/** A line of the lists of what a child has done: picture, text, and an arrow when it opens something. */
export function RowItem({
  image,
  imageComponent,
  imageStyles,
  title = '',
  subtitle,
  textStyles,
  wrapperStyles,
  type,
  onPress,
  accessibilityLabel,
}: RowItemProps) {
  const isPressable = Boolean(onPress) && type !== InfoTabsNames.GAMES;
  const content = (
    <>
      <View style={styles.start}>
        {imageComponent ?? <ZImage source={image} resizeMode="contain" style={[styles.image, imageStyles]} />}
        <View style={styles.texts}>
          <Text style={[styles.title, textStyles]}>{title}</Text>
          {subtitle ? <Text style={[styles.subtitle, textStyles]}>{subtitle}</Text> : null}
        </View>
      </View>
      {isPressable && <ZImage source={require('./images/chevron-right-24@opt.png')} style={styles.arrow} />}
    </>
  );
  const style = [styles.row, wrapperStyles];
  if (!isPressable) return <View style={style}>{content}</View>;
  return (
    <SoundOpacityTouchable accessibilityLabel={accessibilityLabel} style={style} onPress={onPress}>
      {content}
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: moderateScale(9),
  },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  image: { width: moderateScale(36), height: moderateScale(36), marginRight: moderateScale(SPACING.small) },
  texts: { flex: 1 },
  title: { ...textObject('bold', 'regular'), color: TEXT },
  subtitle: { ...textObject('regular', 'small'), marginTop: moderateScale(SPACING.xtiny), color: GREY },
  arrow: { width: moderateScale(24), height: moderateScale(24) },
});
