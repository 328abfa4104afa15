import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { File } from '#/core/content/File';
import { getCardPicture } from '#/shared/catalogue/getCardPicture';
import { FileView } from '#/shared/FileView';
import { RegionService } from '#/shared/RegionService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { CardFrame, CardName, OfflineVeil } from '../../track/CardFrame';
import { pressedLook } from '../../track/pressedLook';

interface Props {
  title: string;
  image?: File;
  /** Per cent; without any there is no badge. */
  progress?: number;
  /** Country of the language that the game is in. */
  flag?: string;
  isInternetUnreachable: boolean;
  onPress: () => void;
}

/** The card of a course, a game or a film. */
export function DashboardCard({ title, image, progress = 0, flag, isInternetUnreachable, onPress }: Props) {
  const hasBadge = progress > 0 || flag !== undefined;
  const picture = useMemo(() => image && new File({ url: getCardPicture(image.url) }), [image]);
  return (
    <SoundTouchable accessibilityLabel={title} style={press => [styles.card, pressedLook(press)]} onPress={onPress}>
      <CardFrame
        picture={
          <>
            <FileView file={picture} resizeMode="cover" />
            {isInternetUnreachable && <OfflineVeil />}
          </>
        }
        footer={<CardName name={title} isBesideBadge={hasBadge} />}
      />
      {progress > 0 && (
        <View style={styles.progress}>
          <View style={[styles.filling, { height: `${progress}%` }]} />
          <Text style={styles.percent}>{`${progress}%`}</Text>
        </View>
      )}
      {flag !== undefined && (
        <View style={styles.flag}>
          <ZImage source={RegionService.getFlagByRegionCountryCode(flag, 30)} style={styles.flagPicture} />
        </View>
      )}
    </SoundTouchable>
  );
}

const badge = {
  position: 'absolute',
  right: roomScale(6),
  bottom: roomScale(12),
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  backgroundColor: 'white',
} as const;

const styles = StyleSheet.create({
  card: { marginHorizontal: roomScale(9) },
  progress: { ...badge, width: roomScale(48), height: roomScale(48), borderRadius: roomScale(24) },
  filling: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: '#FFDF60' },
  percent: { ...textObject('bold', 'tiny', 'header'), color: '#5A5776' },
  flag: { ...badge, width: roomScale(42), height: roomScale(32), borderRadius: roomScale(8) },
  flagPicture: { width: roomScale(30), height: roomScale(30) },
});
