import { useEffect, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import {
  OtherTriggers,
  REGISTRATION_TYPES,
  TRIGGER_FOR_LOGINS,
  ZBasicButtonSizes,
  ZBasicButtonTypes,
} from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { fadeNextChange, SocialButton, saveEmail, useAvailableSocials, useSignIn } from '#/modules/login';
import { CloseIconWithoutCircle } from '#/shared/CloseIconWithoutCircle';
import { GREY, RED, TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';
import { ZImage } from '#/shared/ZImage';

const BENEFITS = [
  'cabinet:SaveAccountScreen.item1',
  'cabinet:SaveAccountScreen.item2',
  'cabinet:SaveAccountScreen.item3',
] as const;

const reportPress = (type: REGISTRATION_TYPES) =>
  Analytics.reportEvent('authorization_button_pressed', { type, trigger: OtherTriggers.IN_APP });

/** Invites a parent to save the account: by an address, or by a sign-in they already have. */
export function SaveAccountScreen() {
  const { t } = useTranslation();
  const { left, right, bottom } = useSafeArea();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const socials = useAvailableSocials();
  const { isLoading, registrationType, onLogin } = useSignIn(TRIGGER_FOR_LOGINS.IN_APP, async () => {
    await dispatch(loadUser());
    NavigationService.goToTop();
  });
  const [email, setEmail] = useState('');
  const [message, setMessage] = useState('');
  const [isSaving, setSaving] = useState(false);

  useEffect(() => {
    Analytics.reportEvent('authorization_showed', { trigger: OtherTriggers.IN_APP, auth_type: 'screen' });
  }, []);

  const show = (text: string) => {
    fadeNextChange();
    setMessage(text);
  };
  const save = async () => {
    setSaving(true);
    reportPress(REGISTRATION_TYPES.EMAIL);
    const refusal = await saveEmail(email, TRIGGER_FOR_LOGINS.IN_APP);
    setSaving(false);
    if (refusal) show(refusal);
    else goBack();
  };

  return (
    <Pressable
      accessible={false}
      focusable={false}
      style={[styles.screen, { paddingLeft: left, paddingRight: right, paddingBottom: bottom }]}
      onPress={Keyboard.dismiss}
    >
      <CloseIconWithoutCircle />
      <View style={styles.column}>
        <Text role="heading" style={styles.title}>
          {t('cabinet:SaveAccountScreen.title')}
        </Text>
        <View>
          {BENEFITS.map(key => (
            <View key={key} style={styles.benefit}>
              <ZImage source={require('../images/lightning-24@opt.png')} style={styles.lightning} />
              <Text style={styles.benefitText}>{t(key)}</Text>
            </View>
          ))}
        </View>
        <ZBasicInputField
          wrapperStyles={styles.field}
          errorStyles={styles.error}
          autoComplete="email"
          keyboardType="email-address"
          textContentType="emailAddress"
          accessibilityLabel={t('cabinet:SaveAccountScreen.typeYourEmail')}
          placeholder={t('cabinet:SaveAccountScreen.typeYourEmail')}
          placeholderTextColor={GREY}
          value={email}
          errorMessage={message}
          onChangeText={text => {
            setEmail(text);
            if (message) show('');
          }}
        />
        <ZBasicButton
          type={ZBasicButtonTypes.PRIMARY}
          size={ZBasicButtonSizes.REGULAR}
          text={t('cabinet:SavePasswordModal.stage4.save')}
          disabled={!email}
          isLoading={isSaving}
          onButtonPress={save}
        />
        <View style={styles.socials}>
          {socials.map(kind => (
            <SocialButton
              key={kind}
              kind={kind}
              size="icon"
              isLoading={isLoading && registrationType === kind}
              style={styles.social}
              onPress={() => {
                reportPress(kind);
                show('');
                onLogin(kind);
              }}
            />
          ))}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  column: { width: moderateScale(300), gap: moderateScale(SPACING.small) },
  title: { ...textObject('bold', 'medium', 'header'), color: TEXT, textAlign: 'center' },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.tiny) },
  lightning: { width: moderateScale(24), height: moderateScale(24) },
  benefitText: { ...textObject('regular', 'small', 'text'), flexShrink: 1, color: TEXT },
  field: { marginTop: 0 },
  error: { color: RED },
  socials: { flexDirection: 'row', justifyContent: 'center', gap: moderateScale(SPACING.small) },
  social: { flexGrow: 0, flexShrink: 0, flexBasis: moderateScale(48) },
});
