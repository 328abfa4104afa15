/*
 * Edits a draft of the child's names and town, and writes it only when the modal closes. Each
 * keystroke or picked town goes through `change`, which updates the draft and notes which fields
 * are too long. `close` looks at those notes and then lets `save` compare the draft with the
 * values known at the opening, handing the differences to `Choices`. The avatar button opens
 * another modal and then takes the same way out, so the draft isn't lost there either.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { useAppSelector } from '#/core/store/appStore';
import { fadeNextChange } from '#/modules/login';
import { AvatarPicture } from '#/shared/catalogue/AvatarPicture';
import { FramedModal } from '#/shared/FramedModal';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { PupilField } from './PupilField';
import { isTooLong, withoutBlank } from './pupilForm';
import { TownField } from './TownField';

/** The child's name and town. Closing saves what was changed, unless something is too long. */
export function EditUserModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'EditUserModal'>();
  const user = useAppSelector(state => state.auth.user);
  // State without a setter keeps the values of the first render. `save` must compare with these
  // and not with the live store, or a change that arrives from elsewhere would look like an edit
  // made here. A missing user or value becomes an empty string.
  const [known] = useState({
    firstName: user?.names.first ?? '',
    lastName: user?.names.last ?? '',
    cityCode: user?.cityCode ?? '',
    cityOther: user?.cityOther ?? '',
  });
  // Starts as the very same object as `known`; `save` relies on that to tell whether anything was
  // edited.
  const [form, setForm] = useState(known);
  /** Only fields that were changed here are checked, as the child may already have had a longer name. */
  const [tooLong, setTooLong] = useState<Partial<Record<keyof typeof form, boolean>>>({});
  // Closing can be asked for more than once, by the frame and by the avatar button. The ref makes
  // the second call harmless even before a new render.
  const isClosed = useRef(false);

  // Sent once per opening. The effect event gives access to `trigger` while the list of
  // dependencies stays empty.
  const reportOpening = useEffectEvent(() => Analytics.reportEvent('profile_settings_popup_showed', { trigger }));
  useEffect(() => {
    reportOpening();
  }, []);

  // Takes one or more fields at once and measures just those. A surname of 28 units passes and one
  // of 29 is marked; deleting a letter measures it again and removes the mark. A typed town also
  // passes an empty `cityCode`, which is never too long.
  const change = (patch: Partial<typeof form>) => {
    // Merging into the latest state keeps both edits if two changes come before the next render.
    setForm(latest => ({ ...latest, ...patch }));
    const measured = Object.fromEntries(Object.entries(patch).map(([field, text]) => [field, isTooLong(text)]));
    fadeNextChange();
    setTooLong(latest => ({ ...latest, ...measured }));
  };

  /** Saves only the fields that were changed here. Another device may have changed the others meanwhile. */
  const save = () => {
    const { firstName, lastName, cityCode, cityOther } = form;
    if (firstName !== known.firstName) Choices.choose('firstName', firstName);
    if (lastName !== known.lastName) Choices.choose('lastName', lastName);
    // The name and the code of a town belong together: typing empties the code and picking sets
    // both. They're therefore saved as one choice.
    if (cityOther !== known.cityOther) Choices.choose('town', { cityCode, cityOther });
    // Compares objects, not texts. `change` makes a new object each time, so a letter that is
    // typed and deleted again is still reported, though the comparisons above find nothing to
    // save.
    if (form !== known) Analytics.reportEvent('profile_info_changed', { trigger });
  };

  // One field that is too long holds back the whole draft: with a surname of 29 letters, a new
  // first name isn't saved either. The modal closes in both cases.
  const close = () => {
    if (isClosed.current) return;
    // Set before saving, so that a repeated call can't save or report a second time.
    isClosed.current = true;
    if (!Object.values(tooLong).includes(true)) save();
    onClose();
  };

  return (
    <FramedModal onClose={close}>
      <ZImageBackground
        source={require('../images/edit-user-header@opt.png')}
        resizeMode="stretch"
        style={styles.header}
      >
        <Text role="heading" style={styles.title}>
          {t('cabinet:EditUserModal.title')}
        </Text>
      </ZImageBackground>
      <View style={styles.row}>
        <SoundTouchable
          accessibilityLabel={t('settings:SettingsScreen.modals.avatarSettings.avatarTab')}
          style={styles.avatarButton}
          onPress={() => {
            // Passes the same `trigger` on to the avatar modal. Going through `close` instead of
            // `onClose` is what saves the names and the town here.
            ModalService.tryToActivateModal('AvatarSettingsModal', { trigger });
            close();
          }}
        >
          <AvatarPicture
            avatar={user?.avatar ?? ''}
            border={user?.avatarBorderUrl}
            borderScale={102 / 66}
            style={styles.avatar}
          />
          <ZImage source={require('../images/edit-24@opt.png')} style={styles.badge} />
        </SoundTouchable>
        <View style={styles.fields}>
          <PupilField
            title={t('cabinet:EditUserModal.name')}
            value={form.firstName}
            error={tooLong.firstName ? t('cabinet:EditUserModal.firstNameLengthError') : ''}
            onChange={text => change({ firstName: withoutBlank(text) })}
          />
          <PupilField
            title={t('cabinet:EditUserModal.surname')}
            value={form.lastName}
            error={tooLong.lastName ? t('cabinet:EditUserModal.lastNameLengthError') : ''}
            onChange={text => change({ lastName: withoutBlank(text) })}
          />
          <TownField
            value={form.cityOther}
            error={tooLong.cityOther ? t('cabinet:EditUserModal.cityNameLengthError') : ''}
            onType={cityOther => change({ cityOther, cityCode: '' })}
            onPick={({ name, code }) => change({ cityOther: name, cityCode: code })}
          />
        </View>
      </View>
    </FramedModal>
  );
}

/**
 * The badge is positioned over the corner of the avatar button and takes no room in it. The fields
 * fill the width that the button leaves.
 */
const styles = StyleSheet.create({
  header: { alignSelf: 'center', alignItems: 'center', width: moderateScale(400), height: moderateScale(52) },
  title: { ...textObject('bold', 'regular', 'header'), marginTop: moderateScale(SPACING.tiny), color: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: moderateScale(SPACING.regular),
    paddingRight: moderateScale(SPACING.medium),
  },
  avatarButton: { alignItems: 'center', width: moderateScale(150), paddingVertical: moderateScale(SPACING.medium) },
  avatar: { width: moderateScale(66), height: moderateScale(66) },
  badge: {
    position: 'absolute',
    zIndex: 6,
    top: moderateScale(8),
    right: moderateScale(24),
    width: moderateScale(30),
    height: moderateScale(30),
  },
  fields: { flex: 1, gap: moderateScale(SPACING.tiny) },
});
