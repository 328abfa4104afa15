import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface BarProps {
  /** In per cent. More than 100 fill the bar as 100 do. */
  value: number;
  text?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A bar that is filled up to `value`, with a text on it. */
export function Bar({ value, text, color = '#6EC161', style }: BarProps) {
  return (
    <View style={[styles.track, style]}>
      <View style={[styles.fill, { width: `${Math.min(value, 100)}%`, backgroundColor: color }]} />
      {text ? (
        <Text numberOfLines={1} style={[styles.text, { color: value > 0 ? TEXT : GREY }]}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

interface RowProps extends BarProps {
  picture: ReactNode;
  title: string;
  /** Called when the row is pressed. Without it the row has no arrow and can't be pressed. */
  onPress?: () => void;
}

/** A row of the parents' lists: a picture, a title, and a bar that tells how much is done. */
export function BarRow({ picture, title, onPress, ...bar }: RowProps) {
  const content = (
    <>
      {picture}
      <View style={styles.middle}>
        <Text style={styles.title}>{title}</Text>
        <Bar {...bar} />
      </View>
      {onPress && <ZImage source={require('#/shared/images/chevron-right-24@opt.png')} style={styles.arrow} />}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <SoundOpacityTouchable style={styles.row} onPress={onPress}>
      {content}
    </SoundOpacityTouchable>
  );
}

/** The coloured tile behind a row's picture. */
export function Tile({ color, children }: { color?: string; children: ReactNode }) {
  return <View style={[styles.tile, { backgroundColor: color }]}>{children}</View>;
}

const BAR_HEIGHT = moderateScale(20);
const TILE = moderateScale(54);

const styles = StyleSheet.create({
  track: {
    justifyContent: 'center',
    width: moderateScale(120),
    height: BAR_HEIGHT,
    overflow: 'hidden',
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: PALE_BLUE,
  },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: BAR_HEIGHT / 2 },
  text: { ...textObject('bold', 'tiny'), textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    paddingVertical: moderateScale(9),
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TILE,
    height: TILE,
    overflow: 'hidden',
    borderRadius: moderateScale(SPACING.regular),
  },
  middle: { flex: 1, gap: moderateScale(SPACING.tiny) },
  title: { ...textObject('bold', 'regular'), color: TEXT },
  arrow: { width: moderateScale(24), height: moderateScale(24) },
});
