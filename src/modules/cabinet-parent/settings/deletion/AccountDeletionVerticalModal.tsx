/*
 * Offers a list of reasons and turns the chosen one into an action: a screen, a logout or another
 * modal. The list is built during render from translations, the modal's data and the user's
 * settings, and each entry carries its own action. A press reports the reason, closes this modal
 * and then runs the action. Nothing is deleted here, as both ways to deletion end in a modal that
 * asks for a typed word.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { useLogout } from '../useLogout';
import { reportToUs } from './reportToUs';

/**
 * One row of the survey: what it shows, what it reports and what it does.
 */
interface Reason {
  /** Sent to analytics. */
  id: string;
  /**
   * Comes from require, so the picture is bundled with the app.
   */
  icon: AnySource;
  text: string;
  /**
   * Runs after the modal has been told to close, so it must not rely on the modal still being
   * open.
   */
  act: () => void;
}

/**
 * Asks why the account is to be deleted. Most parents want something else, such as another device: each answer leads to
 * what it names.
 */
export function AccountDeletionVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  // Isn't used here but handed to the confirmation modal, which adds it to its own reports.
  const { trigger } = useModalData<'AccountDeletionVerticalModal'>();
  const logout = useLogout();
  // Looks up the current user among the users of the parent's settings. If the settings aren't
  // loaded or the user isn't among them, the result is undefined and the reset isn't offered.
  const mayReset = useAppSelector(
    ({ auth, parentZone }) =>
      parentZone.multiSettings?.users?.find(({ userId }) => userId === auth.user?.userId)?.isAllowedToResetProgress,
  );
  // The empty dependency list ties the report to the opening, not to each render.
  useEffect(() => reportToUs('pz_delete_account_survey_showed'), []);

  // The order here is the order on the screen. Each id is also the React key, so it has to be
  // unique.
  const reasons: Reason[] = [
    {
      id: 'transfer',
      icon: require('../images/code-36@opt.png'),
      text: t('settings:SettingsScreen.modals.deleteAccount.reason1'),
      // The trigger tells the target screen that the parent came from the deletion survey.
      act: () =>
        NavigationService.navigate('Parent', {
          screen: 'TransferAccess',
          params: { trigger: ParentZoneTriggers.ACCOUNT_DELETION },
        }),
    },
    {
      id: 'logout',
      icon: require('../images/leave-36@opt.png'),
      text: t('settings:SettingsScreen.modals.deleteAccount.reason2'),
      act: logout,
    },
    ...(mayReset
      ? [
          {
            id: 'reset',
            icon: require('../images/again-36@opt.png'),
            text: t('settings:SettingsScreen.modals.deleteAccount.reason3'),
            // Needs no data: that modal reads the user's card from the store itself.
            act: () => ModalService.tryToActivateModal('ResetProgressVerticalModal'),
          },
        ]
      : []),
    {
      id: 'delete',
      icon: require('../images/bin-36@opt.png'),
      text: t('settings:SettingsScreen.modals.deleteAccount.reason4'),
      // Goes straight to the confirmation, with the trigger passed on.
      act: () => ModalService.tryToActivateModal('ConfirmAccountDeletionVerticalModal', { trigger }),
    },
    {
      id: 'other',
      icon: require('../images/message-36@opt.png'),
      text: t('settings:SettingsScreen.modals.deleteAccount.reason5'),
      // Puts a question in the parent's own words before the same confirmation.
      act: () => ModalService.tryToActivateModal('AccountDeletionFeedbackModal'),
    },
  ];

  return (
    <VerticalModal onClose={onClose}>
      <ModalHead
        isDangerous
        icon={require('../images/bin-36@opt.png')}
        title={t('settings:SettingsScreen.modals.deleteAccount.title1')}
      />
      <View style={styles.reasons}>
        {reasons.map(({ id, icon, text, act }) => (
          <SoundOpacityTouchable
            key={id}
            style={styles.reason}
            onPress={() => {
              // The report goes first, while nothing has changed yet. The action comes last, since
              // it may open the next modal, change the screen or log out.
              reportToUs('pz_delete_account_survey_sent', { answer: id });
              onClose();
              act();
            }}
          >
            <ZImage source={icon} style={styles.icon} />
            <Text style={styles.text}>{text}</Text>
          </SoundOpacityTouchable>
        ))}
      </View>
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  reasons: { gap: moderateScale(SPACING.tiny) },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    minHeight: moderateScale(54),
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.small),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(SPACING.regular),
    borderColor: '#DFE2E8',
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  text: { ...textObject('regular', 'small', 'text'), flex: 1, color: TEXT },
});
