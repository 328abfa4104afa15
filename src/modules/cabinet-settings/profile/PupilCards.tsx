/*
 * Draws a card for each child and turns a press on another child's card into a change of user. The
 * first entry of `users` is taken as the current child, whose card offers editing instead. A press
 * runs through `switchTo`: it locks the cards, waits for `UserService`, reports the change and
 * resets the app through the root context. If that fails, the lock and the spinner are taken back,
 * so another try is possible.
 */
import { useContext, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFirstName, type User } from '#/core/account/User';
import { UserService } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { useTranslation } from '#/core/language/i18n';
import { showAlert } from '#/platform/alert';
import { AvatarWithBorder } from '#/shared/catalogue/AvatarWithBorder';
import { PALE_BLUE, TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { RootContext } from '#/shell/RootContext';
import type { PupilRecord } from '#contract/profile';

interface Props {
  /** The child who plays now comes first. */
  users: [User, ...PupilRecord[]];
  /**
   * Called from the button on the current child's card; the other cards never call it.
   */
  onEdit: () => void;
}

/** The children of the account, side by side: a press lets another one play. */
export function PupilCards({ users, onEdit }: Props) {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  // The child being switched to, or `undefined` if there is none. It only drives the spinner and
  // `aria-busy`; the lock is `isSwitching`.
  const [nextId, setNextId] = useState<number>();
  // A ref changes at once, whereas state is seen only after the next render. With state alone, two
  // quick presses could both pass the check and start two switches.
  const isSwitching = useRef(false);
  // The tuple type of `users` promises at least one entry, so `current` needs no check for
  // `undefined`.
  const [current] = users;

  // Handles one switch at a time: a press during a running switch is dropped, not queued.
  const switchTo = async (userId: number) => {
    if (isSwitching.current) return;
    isSwitching.current = true;
    setNextId(userId);
    try {
      // The report and the reset must wait for this. If it rejects, both are skipped and the
      // `catch` block runs.
      await UserService.switchUser(userId);
      Analytics.reportEvent('profile_changed');
      // The lock isn't released after a success, so these cards take no more presses for as long
      // as they stay mounted.
      reset();
    } catch {
      // The same child goes on playing. If the other one has puzzles for grown-ups, `switchUser` has shown a notice.
      if (NetInfoWatcher.isOffline) showAlert(t('cabinet:OfflinePopup.title'), t('shared:lostConnection'));
      // Only the failed path unlocks. Without this line one lost connection would leave every
      // later press ignored.
      isSwitching.current = false;
      setNextId(undefined);
    }
  };

  return (
    <View style={styles.page}>
      <Text style={styles.title}>{t('settings:Parent.Sidebar.pupils')}</Text>
      <View>
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {users.map(user => {
            // With the ids 7 and 9 in `users`, `current` is 7: card 7 gets the edit button and
            // card 9 the press that calls `switchTo(9)`.
            const isCurrent = user.userId === current.userId;
            const name = getFirstName(user);
            const face = (
              <>
                <AvatarWithBorder userItem={user} style={styles.avatar} />
                <Text numberOfLines={1} style={[styles.name, isCurrent && styles.currentName]}>
                  {name}
                </Text>
              </>
            );
            // A plain view, so pressing the card itself does nothing and the edit button isn't
            // nested in another touchable.
            if (isCurrent) {
              return (
                <View key={user.userId} style={[styles.card, styles.currentCard]}>
                  {face}
                  <SoundOpacityTouchable style={styles.edit} onPress={onEdit}>
                    <Text style={styles.editText}>{t('settings:Settings.edit')}</Text>
                  </SoundOpacityTouchable>
                </View>
              );
            }
            // The whole card is the button. Its label is the first name, and the spinner appears
            // only on the card that was pressed.
            return (
              <SoundOpacityTouchable
                key={user.userId}
                activeOpacity={0.6}
                accessibilityLabel={name}
                aria-busy={nextId === user.userId}
                style={styles.card}
                onPress={() => switchTo(user.userId)}
              >
                {face}
                {nextId === user.userId && <Spinner color="#4C66DC" style={styles.spinner} />}
              </SoundOpacityTouchable>
            );
          })}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * Cards have a fixed size, so the spinner can appear without moving the row; its height of 40
 * equals the least height of the edit button on the current card. `flexGrow: 1` on the scrolled
 * content lets a few cards stand in the middle, while a longer row still scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: moderateScale(SPACING.regular) },
  title: { ...textObject('bold', 'medium', 'header'), color: TEXT, textAlign: 'center' },
  cards: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: moderateScale(SPACING.regular),
    paddingHorizontal: moderateScale(SPACING.large),
  },
  card: {
    alignItems: 'center',
    gap: moderateScale(SPACING.regular),
    width: moderateScale(150),
    height: moderateScale(208),
    paddingTop: moderateScale(SPACING.medium),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(24),
    backgroundColor: PALE_BLUE,
  },
  currentCard: { backgroundColor: '#6F88F7' },
  avatar: { width: moderateScale(72), height: moderateScale(72) },
  name: { ...textObject('bold', 'regular', 'header'), color: TEXT },
  currentName: { color: 'white' },
  edit: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: moderateScale(96),
    minHeight: moderateScale(40),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(20),
    backgroundColor: 'white',
  },
  editText: { ...textObject('bold', 'small', 'header'), color: TEXT },
  spinner: { height: moderateScale(40) },
});
