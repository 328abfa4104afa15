/*
 * Confirms that a recovery letter was sent: it shows the address from the route's `recovery` param
 * inside a translated sentence, and a button leads out. The screen asks the server for nothing
 * itself and keeps no state.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { FONTS, textObject } from '#/shared/typography';
import { RichText } from '#/shell/RichText';
import { GreenButton } from './GreenButton';
import { LoginPage } from './LoginPage';
import type { LoginScreenProps } from './LoginStackParams';
import { PageText } from './PageText';

/**
 * `RichText` gets the address as a value and the `bold` component for the marked part of the
 * translation. `popToTop` drops the screens above the first one of this stack, so the button
 * doesn't lead back to the recovery form.
 */
export function RecoverySentScreen({ navigation, route }: LoginScreenProps<'Login-4'>) {
  const { t } = useTranslation();
  return (
    <LoginPage image={require('./images/letter-sent@opt.png')} title={t('start:Login3.title')}>
      <PageText>
        <RichText
          i18nKey="start:Login4.subtitle"
          values={{ email: route.params.recovery }}
          components={{ bold: <Text style={{ fontFamily: FONTS().bold }} /> }}
        />
      </PageText>
      <GreenButton text={t('start:Login4.buttonText')} onPress={() => navigation.popToTop()} />
      <PageText style={styles.hint}>{t('start:Login4.hint')}</PageText>
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  hint: { ...textObject('regular', 'small', 'text'), marginTop: moderateScale(SPACING.regular) },
});
