/*
 * Shows one of two views of the signed-in user: the cards of the account's children, or the editor
 * for the child who plays now. The number of other users in the store decides which comes first;
 * after that the screen moves only from cards to editor, as nothing here sets `isEditing` back.
 * The avatar sheet has a state of its own, is toggled from the editor and lies over the view. The
 * close button and the parents' button belong to both views.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentGateTriggers } from '#/core/enums';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { useAppSelector } from '#/core/store/appStore';
import { CloseIconWithoutCircle } from '#/shared/CloseIconWithoutCircle';
import { ParentZoneButton } from '#/shared/catalogue/ParentZoneButton';
import { DEEP_GREEN } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { AvatarSheet } from '../avatars/AvatarSheet';
import { ProfileEditor } from './ProfileEditor';
import { PupilCards } from './PupilCards';

/** Lets a family choose which of its children plays, and change the present child's name, picture and age. */
export function ProfileScreen() {
  const { top, right } = useSafeArea();
  const user = useAppSelector(state => state.auth.user);
  // Read on the first render only. An empty or missing list gives `true`, so a lone child goes
  // straight to the editor; a list that changes later doesn't switch the view.
  const [isEditing, setEditing] = useState(!user?.availableUsers.length);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'Profile'>, 'Profile'>>();
  const edge = moderateScale(SPACING.regular);

  // An effect event reads the latest `user` and `params` without making the effect run again when
  // they change.
  const report = useEffectEvent(() => {
    const others = user?.availableUsers.length ?? 0;
    const menu = { theme_id: params?.theme_id, menu_type: 'v3', multi_acc: others > (isEditing ? 1 : 0) };
    Analytics.reportEvent('menu_showed', menu, ['appsFlyer']);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: reported anew when the other of the two views appears
  useEffect(() => report(), [isEditing]);
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!user) return null;

  const close = () => {
    // A name that is still being typed is saved as the field loses the focus.
    Keyboard.dismiss();
    NavigationService.goBack();
  };
  return (
    <View style={styles.screen}>
      {isEditing ? (
        <ProfileEditor onAvatarPress={() => setSheetOpen(!isSheetOpen)} />
      ) : (
        <PupilCards users={[user, ...user.availableUsers]} onEdit={() => setEditing(true)} />
      )}
      <CloseIconWithoutCircle onClose={close} />
      <View style={[styles.parents, { top: edge + top, right: edge + right }]}>
        <ParentZoneButton
          trigger={ParentGateTriggers.MENU_PARENTS_BUTTON}
          propsStyle={styles.parentsButton}
          textStyle={styles.parentsText}
          colorPersonIcon={DEEP_GREEN}
        />
      </View>
      {isSheetOpen && <AvatarSheet onClose={() => setSheetOpen(false)} />}
    </View>
  );
}

/**
 * The parents' button is taken out of the layout, so its distance from the corner is the regular
 * spacing plus the safe area.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  parents: { position: 'absolute', zIndex: 10 },
  parentsButton: { minWidth: moderateScale(116), height: moderateScale(36), backgroundColor: '#DEF4DA' },
  parentsText: { color: DEEP_GREEN },
});
