import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { type AgeLevel, CONFIG } from '#/core/config/ageLevels';
import { OtherTriggers, ParentGateTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { setTl } from '#/core/store/courseThunks';
import { AvatarWithBorder } from '#/shared/catalogue/AvatarWithBorder';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject, textStyle } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { LONGEST_NAME } from '../pupil/pupilForm';

/** The child's picture, first name and age, all changed in place. */
export function ProfileEditor({ onAvatarPress }: { onAvatarPress: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tl = useAppSelector(state => state.course.tl);

  const changeTl = (level: AgeLevel) => {
    if (level.tl === tl) return;
    const change = { trigger: ParentGateTriggers.CHANGE_AGE_BUTTON, start_age: tl, end_age: level.tl };
    Analytics.reportEvent('age_changed', change, ['appsFlyer']);
    dispatch(setTl(level.tl, 1));
    NavigationService.goBack();
  };

  return (
    <Pressable accessible={false} focusable={false} style={styles.page} onPress={Keyboard.dismiss}>
      <SoundOpacityTouchable
        accessibilityLabel={t('settings:SettingsScreen.modals.avatarSettings.avatarTab')}
        onPress={() => {
          Keyboard.dismiss();
          onAvatarPress();
        }}
      >
        <AvatarWithBorder style={styles.avatar} />
        <ZImage source={require('../images/edit-24@opt.png')} style={styles.badge} />
      </SoundOpacityTouchable>
      <NameField />
      <Text style={styles.subtitle}>{t('settings:Settings.activeProgram')}</Text>
      <View role="radiogroup" style={styles.levels}>
        {CONFIG.filter(level => level.isVisible()).map(level => {
          const isActive = level.tl === tl;
          return (
            <SoundOpacityTouchable
              key={level.tl}
              role="radio"
              aria-checked={isActive}
              activeOpacity={isActive ? 1 : 0.5}
              style={[styles.level, isActive && styles.activeLevel]}
              onPress={() => changeTl(level)}
            >
              <Text style={styles.levelText}>{level.title(t)}</Text>
              {isActive && <ZImage source={require('#/shared/images/check-24@opt.png')} style={styles.check} />}
            </SoundOpacityTouchable>
          );
        })}
      </View>
    </Pressable>
  );
}

/** The name is saved when the field loses the focus. If it was left empty, the saved name is shown again. */
function NameField() {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const savedName = user?.names.first || user?.name || '';
  /** The text of the field while the name is being typed. */
  const [draft, setDraft] = useState<string>();
  const input = useRef<TextInput>(null);

  const save = () => {
    const firstName = draft?.trim();
    setDraft(undefined);
    if (!firstName || firstName === savedName) return;
    Analytics.reportEvent('profile_info_changed', { trigger: OtherTriggers.MENU_EDIT_PROFILE_BUTTON });
    Choices.choose('firstName', firstName);
  };

  return (
    <View style={styles.nameRow}>
      <SoundOpacityTouchable
        accessibilityLabel={t('settings:Settings.edit')}
        style={styles.pencilButton}
        onPress={() => input.current?.focus()}
      >
        <ZImage source={require('../images/pencil-24@opt.png')} style={styles.pencil} />
      </SoundOpacityTouchable>
      <TextInput
        ref={input}
        accessibilityLabel={t('cabinet:EditUserModal.name')}
        allowFontScaling={false}
        autoCorrect={false}
        disableFullscreenUI
        maxLength={LONGEST_NAME}
        placeholder={t('cabinet:EditUserModal.name')}
        placeholderTextColor={GREY}
        returnKeyType="done"
        style={styles.name}
        value={draft ?? savedName}
        onBlur={save}
        onChangeText={setDraft}
        onFocus={() => {
          // Without a first name the field shows the whole name. It's emptied, so that a first name can be typed.
          if (!user?.names.first) setDraft('');
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.regular) },
  avatar: { width: roomScale(96), height: roomScale(96) },
  badge: {
    position: 'absolute',
    zIndex: 9,
    top: moderateScale(-4),
    right: moderateScale(-8),
    width: moderateScale(26),
    height: moderateScale(26),
  },
  nameRow: {
    flexDirection: 'row',
    alignItems: 'center',
    width: roomScale(260),
    height: roomScale(48),
    borderRadius: roomScale(24),
    backgroundColor: PALE_BLUE,
  },
  pencilButton: { padding: moderateScale(SPACING.small) },
  pencil: { width: moderateScale(24), height: moderateScale(24) },
  name: {
    ...textStyle('bold', 'regular'),
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingRight: moderateScale(SPACING.xhuge),
    color: TEXT,
    textAlign: 'center',
  },
  subtitle: { ...textObject('bold', 'small', 'header'), color: GREY },
  levels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  level: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.tiny),
    minWidth: moderateScale(118),
    minHeight: moderateScale(54),
    paddingHorizontal: moderateScale(SPACING.small),
    borderWidth: moderateScale(3),
    borderRadius: moderateScale(18),
    borderColor: PALE_BLUE,
    backgroundColor: PALE_BLUE,
  },
  activeLevel: { borderColor: '#6EC161', backgroundColor: '#F4F9F3' },
  levelText: { ...textObject('bold', 'small', 'header'), color: TEXT },
  check: { width: moderateScale(24), height: moderateScale(24) },
});
