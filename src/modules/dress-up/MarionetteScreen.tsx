/*
 * Shows one figure between its buttons, the menu of parts and the list of choices, and writes what
 * it wears back to the saved character. The skin in `appStore` is what the parts share: the list
 * and the stage change it, and a subscription here hands each new skin to `characters`. Which part
 * is chosen is local state, which goes from `EntityMenu` through this screen to `ChoiceList`. The
 * route's id only says where to save, so the store must already hold this character's skin when
 * the screen opens.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { ART_PICTURES } from '#/modules/cabinet-art';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { CloseIcon } from '#/shared/CloseIcon';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { characters } from './characters';
import type { DressUpRoutes } from './dressUpRoutes';
import { useDressUpWords } from './dressUpWords';
import { Backdrop } from './editor/Backdrop';
import { ChoiceList } from './editor/ChoiceList';
import { EntityMenu } from './editor/EntityMenu';
import { FigureStage, type StageHandle } from './editor/FigureStage';
import type { Entity } from './entities';
import { keepPicture } from './savedPictures';
import { PICTURES } from './wardrobe/pictures';

/** The screen that dresses one figure. Each change is saved at once. */
export function MarionetteScreen() {
  // The close button goes back only while this screen is focused, so a second tap during the
  // transition does nothing.
  const navigation = useNavigation<StackNavigationProp<DressUpRoutes>>();
  const { id } = useRoute<RouteProp<DressUpRoutes, 'Marionette'>>().params;
  const { t } = useTranslation();
  const say = useDressUpWords();
  const { left, top, bottom } = useSafeArea();
  // Both values change together, as the list needs both to know what to show. The start matches
  // what the menu sends for `skin`, whose choices are colours.
  const [{ entity, showsColors }, setShown] = useState<{ entity: Entity; showsColors: boolean }>({
    entity: 'skin',
    showsColors: true,
  });
  const stage = useRef<StageHandle>(null);
  // The returned function ends the subscription. With another id the old one ends before the new
  // one begins, so no change is saved for the wrong character.
  useEffect(() => keepDressed(id), [id]);

  const photograph = async () => {
    try {
      // Waits first for the picture and then for its storing. If either fails, the catch below
      // handles it and the library stays closed.
      const latest = await keepPicture(await stage.current!.photograph());
      // If the child has left this screen meanwhile, the library doesn't open.
      const isOpen = navigation.getState().routes.some(({ name }) => name === 'Marionette');
      if (isOpen) navigation.navigate('Library', { latest });
    } catch (error) {
      // The child reads the same words whatever went wrong. Only the crash report tells the real
      // cause.
      captureException(error);
      showAlert(t('shared:memoryWarning'));
    }
  };

  // The backdrop comes first and fills the screen absolutely, so it lies below the rest and takes
  // no room in the row. Of the others only the stage stretches; it gets the width that the
  // buttons, the menu and the list leave.
  return (
    <View style={styles.screen}>
      <Backdrop />
      <View style={[styles.column, { paddingLeft: GAP + left, paddingTop: GAP + top, paddingBottom: GAP + bottom }]}>
        <View style={styles.top}>
          <CloseIcon withoutContainerStyle onClose={() => navigation.isFocused() && navigation.goBack()} />
        </View>
        <ZButton
          accessibilityLabel={say('pictures')}
          buttonColor="#FFDF60"
          borderColor="#E37B00"
          style={styles.button}
          onPress={() => navigation.navigate('Library')}
        >
          <ZImage source={PICTURES.images['book-36']} style={styles.book} />
        </ZButton>
        <ZButton
          accessibilityLabel={t('cabinet:SearchCityModal.buttonText')}
          buttonColor="#FFC960"
          borderColor="#EC9631"
          style={styles.button}
          onPress={photograph}
        >
          <ZImage source={ART_PICTURES.camera} style={styles.camera} />
        </ZButton>
      </View>
      <FigureStage ref={stage} />
      <EntityMenu
        active={entity}
        showsColors={showsColors}
        onChoose={(chosen, withColors) => setShown({ entity: chosen, showsColors: withColors })}
      />
      <ChoiceList entity={entity} showsColors={showsColors} />
    </View>
  );
}

/** Saves each change of the shown figure for this id, until the returned function is called. */
function keepDressed(id: string): () => void {
  // The skin at the start counts as saved, so merely opening the screen writes nothing.
  let worn = appStore.getState().dressUp.skin;
  return appStore.subscribe(() => {
    const { skin } = appStore.getState().dressUp;
    // The store calls its listeners after every action, also those that have nothing to do with
    // clothes. Comparing the object itself is enough to skip them, as long as the reducer makes a
    // new skin for each change and never alters the old one.
    if (skin === worn) return;
    worn = skin;
    characters.dress(id, skin);
  });
}

const GAP = moderateScale(SPACING.small);

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row' },
  column: { alignItems: 'center', gap: moderateScale(SPACING.small) },
  top: { flex: 1 },
  button: { width: moderateScale(60) },
  book: { width: moderateScale(36), height: moderateScale(36) },
  camera: { width: moderateScale(44), height: moderateScale(49) },
});
