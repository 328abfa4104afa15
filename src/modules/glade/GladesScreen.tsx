/*
 * Shows the glades in GLADES as a row of pictures with translated names that scrolls sideways. A
 * press on one navigates to GladeScreen with the glade's id as the only parameter, so no other
 * data about the glade travels along. The list is exported only inside withAssetPack, tied to the
 * Glade pack, and the close icon runs what useCloseGame returns.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { AssetPacksIds } from '#/shared/AssetsService';
import { CloseIcon } from '#/shared/CloseIcon';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { withAssetPack } from '#/shared/withAssetPack';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { GLADES, PICTURES } from './glades';

/** The list in which the child chooses a glade. */
function GladeList() {
  const navigation = useNavigation();
  const { t } = useTranslation();
  const close = useCloseGame();
  useOfflineGame();
  return (
    <ZImageBackground source={PICTURES.bg} style={styles.screen}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
        {GLADES.map(({ id, name, preview }) => (
          <SoundTouchable
            key={id}
            accessibilityLabel={t(name)}
            style={({ pressed }) => [styles.glade, pressed && styles.pressed]}
            onPress={() => navigation.navigate('GladeScreen', { gladeId: id })}
          >
            <ZImage source={preview} style={styles.preview} />
            <Text style={styles.name}>{t(name)}</Text>
          </SoundTouchable>
        ))}
      </ScrollView>
      <CloseIcon onClose={close} />
    </ZImageBackground>
  );
}

/**
 * Wrapped once at module level. A wrapper made while rendering would be a new component type each
 * time, and React would mount the list anew.
 */
export const GladesScreen = withAssetPack(GladeList, AssetPacksIds.Glade);

/**
 * In `list`, flexGrow lets a few glades stand in the middle of the screen, while a longer row can
 * still grow past the edge and scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#2E8B40' },
  list: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  glade: { marginHorizontal: roomScale(SPACING.regular), alignItems: 'center' },
  pressed: { transform: [{ scale: 0.95 }] },
  preview: { width: roomScale(186), height: roomScale(204) },
  name: { ...textObject('bold', 'regular', 'header'), marginTop: roomScale(SPACING.tiny), color: '#23402B' },
});
