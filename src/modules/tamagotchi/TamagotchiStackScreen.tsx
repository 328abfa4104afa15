/*
 * Sets up the navigation of the pet game: the list of pets comes first, then a screen for each
 * room, and the whole stack is wrapped together with its asset pack. The effects stand in
 * PetStack, above the screens, so music and pet care go on while the child walks from room to room
 * and end when the stack unmounts.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { AssetPacksIds } from '#/shared/AssetsService';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useReportOfClosing } from '#/shared/games/useReportOfClosing';
import { SoundService } from '#/shared/SoundService';
import { withAssetPack } from '#/shared/withAssetPack';
import { BathroomScreen } from './BathroomScreen';
import { BedroomScreen } from './BedroomScreen';
import { HomeScreen } from './HomeScreen';
import { KitchenScreen } from './KitchenScreen';
import { closePet, leaveOpenPet, welcomeOpenPetBack } from './petCare';
import { SOUNDS } from './petPack';
import type { PetRoutes } from './petRoutes';
import { TamagotchiList } from './TamagotchiList';

const Stack = createStackNavigator<PetRoutes>();

const OPTIONS: ScreenOptions = { ...STACK_OPTIONS, idleType: 'game:tamagotchi' };

/** The game of the three pets, with its own music. */
export const TamagotchiStackScreen = withAssetPack(PetStack, AssetPacksIds.Tamagotchi);

function PetStack() {
  useOfflineGame();
  useEffect(playMusic, []);
  // closePet is the cleanup, not the effect: it runs when the stack unmounts.
  useEffect(() => closePet, []);
  useReportOfClosing();
  // The time in the background counts as time away from the pet.
  useEffect(() => {
    // Every state but 'active' counts as leaving. iOS passes through 'inactive' on the way to
    // 'background', so leaveOpenPet can run twice before the pet is welcomed back.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') welcomeOpenPetBack();
      else leaveOpenPet();
    });
    return () => subscription.remove();
  }, []);

  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name="TamagotchiList" component={TamagotchiList} />
      <Stack.Screen name="TamagotchiHome" component={HomeScreen} />
      <Stack.Screen name="TamagotchiKitchen" component={KitchenScreen} />
      <Stack.Screen name="TamagotchiBathroom" component={BathroomScreen} />
      <Stack.Screen name="TamagotchiBedroom" component={BedroomScreen} />
    </Stack.Navigator>
  );
}

function playMusic(): () => void {
  return SoundService.playOwnMusic({ group: 'tamagotchi', name: 'tamagotchi-background', path: SOUNDS.background });
}
