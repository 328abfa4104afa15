/*
 * Joins the game's three screens in one stack and keeps what they share running while the stack is
 * mounted: the music, the click sounds and the warning about a full device. The screens take no
 * part in that warning: `characters` emits `unsaved` when a change can't be stored, and the
 * listener here answers it, whichever screen is in front.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from '#/core/language/i18n';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { showAlert } from '#/platform/alert';
import { AssetPacksIds } from '#/shared/AssetsService';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useReportOfClosing } from '#/shared/games/useReportOfClosing';
import { SoundService } from '#/shared/SoundService';
import { withAssetPack } from '#/shared/withAssetPack';
import { characters } from './characters';
import { DressUpLibrary } from './DressUpLibrary';
import { DressUpList } from './DressUpList';
import type { DressUpRoutes } from './dressUpRoutes';
import { MarionetteScreen } from './MarionetteScreen';
import './wardrobe/pack';
import { CLICK_SOUNDS, dressUpBackground } from './wardrobe/sounds';

const Stack = createStackNavigator<DressUpRoutes>();

const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, idleType: 'game:dressUp' };

/** A wardrobe for as many characters as the child likes, with its own music. */
export const DressUpStackScreen = withAssetPack(DressUpStack, AssetPacksIds.DressUp);

function DressUpStack() {
  useOfflineGame();
  useEffect(playSounds, []);
  useWarningOfFullDisk();
  useReportOfClosing();

  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="List" component={DressUpList} />
      <Stack.Screen name="Marionette" component={MarionetteScreen} />
      <Stack.Screen name="Library" component={DressUpLibrary} />
    </Stack.Navigator>
  );
}

/** Warns when the device is full, but only once while the game is open. */
function useWarningOfFullDisk(): void {
  const { t } = useTranslation();
  // An effect event reads the `t` of the latest render, so the effect can subscribe once and still
  // warn in the language chosen by then.
  const warn = useEffectEvent(() => showAlert(t('shared:memoryWarning')));
  useEffect(() => {
    const stop = characters.subscribe('unsaved', () => {
      // Unsubscribes before the alert opens. On a full device each further change emits `unsaved`
      // again, and each would otherwise bring another alert.
      stop();
      warn();
    });
    return stop;
  }, []);
}

function playSounds(): () => void {
  const stop = SoundService.playOwnMusic({
    group: 'dressUpSounds',
    name: 'dress-up-background',
    path: dressUpBackground,
  });
  for (const { name, group, path } of CLICK_SOUNDS) SoundService.registerSound(name, { groupName: group, sound: path });
  // `useEffect` takes this as its clean-up, so the music ends when the game is left.
  return stop;
}
