import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { LevelService } from '#/core/config/LevelService';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props extends ViewProps {
  /** The signed-in child unless given. */
  userItem?: { avatar: string; avatarBorderUrl?: string | null; stars?: number } | null;
  avatarStyles?: StyleProp<ImageStyle>;
  borderStyles?: StyleProp<ImageStyle>;
  lvlTextStyle?: StyleProp<TextStyle>;
}

/** A child's picture in its frame, with the level below. */
export function AvatarWithBorder({ userItem, avatarStyles, borderStyles, lvlTextStyle, ...props }: Props) {
  const user = useAppSelector(state => state.auth.user);
  const shown = userItem ?? user;
  // Asked for at every change of the store: the level also follows the content configuration.
  const level = useAppSelector(() => LevelService.getCurrentUserLevelNumber({ stars: shown?.stars ?? 0 }));
  if (!shown) return null;
  return (
    <View {...props}>
      <ZImage source={shown.avatar} style={[avatarStyles, styles.avatar, styles.ground]} />
      {shown.avatarBorderUrl ? (
        <ZImage source={shown.avatarBorderUrl} style={[borderStyles, styles.avatar, styles.border]} />
      ) : null}
      <View style={styles.level}>
        <Text style={[styles.levelText, lvlTextStyle]}>{level}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { width: '100%', height: '100%', borderRadius: moderateScale(50) },
  ground: { backgroundColor: 'rgba(255,255,255,0.3)' },
  border: { position: 'absolute', zIndex: 5, transform: [{ scale: 1.375 }] },
  level: {
    position: 'absolute',
    zIndex: 8,
    bottom: moderateScale(-6),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(24),
    height: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: '#FFEA2E',
  },
  levelText: { ...textObject('bold', 'xtiny', 'header'), color: '#39414B' },
});
