import { StyleSheet, View } from 'react-native';
import { CourseService } from '#/core/launchers/CourseService';
import { getContourPreview } from '#/core/launchers/getContourPreview';
import { BLANK_PAD_ID } from '#/core/launchers/ThemeService';
import { useDrawing } from '#/core/launchers/useDrawing';
import { usePageName } from '#/shared/catalogue/usePageName';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { CardFrame } from '../../track/CardFrame';
import { pressedLook } from '../../track/pressedLook';

interface Props {
  item: { id: number | string; draw: string };
}

/** A page to colour: its lines over what the child has made of it. */
export function ArtCard({ item }: Props) {
  const name = usePageName(item.id);
  const drawing = useDrawing(item);
  const isBlank = Number(item.id) === BLANK_PAD_ID;
  const lines = isBlank ? require('#/shared/images/pencils@opt.png') : getContourPreview(item.id);

  return (
    <SoundTouchable
      accessibilityLabel={name}
      style={press => [styles.card, pressedLook(press)]}
      onPress={() => {
        // If this fails, the page's own screen tells the child.
        CourseService.runArtGame(item).catch(() => {});
      }}
    >
      <CardFrame
        picture={
          <View style={styles.page}>
            {drawing && <ZImage source={drawing} resizeMode="contain" style={styles.layer} />}
            <ZImage source={lines} resizeMode="contain" style={styles.layer} />
          </View>
        }
      />
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: roomScale(9) },
  page: { flex: 1 },
  layer: { position: 'absolute', width: '100%', height: '100%' },
});
