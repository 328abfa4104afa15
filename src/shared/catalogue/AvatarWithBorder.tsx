import { StyleSheet, View, type ViewProps } from 'react-native';
import { LevelService } from '#/core/config/LevelService';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { TEXT } from '../colors';
import { AvatarPicture } from './AvatarPicture';

interface Props extends ViewProps {
  /** The signed-in child unless given. */
  userItem?: { avatar: string; avatarBorderUrl?: string | null; stars?: number } | null;
}

/** A child's picture in its frame, with the level below. */
export function AvatarWithBorder({ userItem, ...props }: Props) {
  const user = useAppSelector(state => state.auth.user);
  const shown = userItem ?? user;
  // A selector, so that it's computed at every change of the store: the level also depends on the content
  // configuration.
  const level = useAppSelector(() => LevelService.getCurrentUserLevelNumber({ stars: shown?.stars ?? 0 }));
  if (!shown) return null;
  return (
    <View {...props}>
      <AvatarPicture avatar={shown.avatar} border={shown.avatarBorderUrl} style={StyleSheet.absoluteFill} />
      <View style={styles.level}>
        <Text style={styles.levelText}>{level}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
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
  levelText: { ...textObject('bold', 'xtiny', 'header'), color: TEXT },
});
