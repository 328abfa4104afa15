import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Animation } from '#/core/content/Animation';
import { useTranslation } from '#/core/language/i18n';
import { useClipFiles } from '#/core/training/useClipFiles';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Spinner } from '#/shared/Spinner';
import { roomScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

const LOCKED = [
  require('../images/media-item-bg-1@opt.png'),
  require('../images/media-item-bg-2@opt.png'),
  require('../images/media-item-bg-3@opt.png'),
  require('../images/media-item-bg-4@opt.png'),
];

interface Props {
  clip: Animation;
  onPress: (clip: Animation) => void;
}

/** A clip's picture, or a cover with nothing to press as long as the child hasn't won the clip. */
export function ClipTile({ clip, onPress }: Props) {
  const { t } = useTranslation();
  const files = useClipFiles(clip, clip.opened);
  const [cover] = useState(() => LOCKED[Math.floor(Math.random() * LOCKED.length)]);
  if (!clip.opened) return <ZImage source={cover} style={styles.tile} />;
  if (!files) return <Spinner size={18} style={[styles.tile, styles.base]} />;
  return (
    <SoundTouchable
      accessibilityLabel={`${t('cabinet:MentorCollections.animations')} ${clip.id}`}
      style={({ pressed }) => [styles.tile, styles.base, pressed && styles.pressed]}
      onPress={() => onPress(clip)}
    >
      <View style={styles.frame}>
        <ZImage source={files.localImagePath} style={styles.picture} />
      </View>
    </SoundTouchable>
  );
}

const SIZE = roomScale(108);
const ROUND = roomScale(SPACING.small);

const styles = StyleSheet.create({
  tile: { width: SIZE, height: SIZE, margin: roomScale(SPACING.tiny), borderRadius: ROUND },
  base: { backgroundColor: '#5BB233' },
  pressed: { transform: [{ scale: 0.95 }] },
  frame: {
    height: SIZE,
    marginTop: roomScale(-3),
    padding: roomScale(SPACING.tiny),
    borderRadius: ROUND,
    backgroundColor: 'white',
  },
  picture: { width: '100%', height: '100%', borderRadius: roomScale(SPACING.tiny) },
});
