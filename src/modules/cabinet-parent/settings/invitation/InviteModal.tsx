import { useQuery } from '@tanstack/react-query';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { INK } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { shareLink } from '#/shell/shareLink';
import { referralQuery } from './useReferralLink';

/**
 * Shows the family's invitation link. Friends who follow it are on the child's list at once. Only a link opens this
 * screen.
 */
export function InviteModal() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { top, left, right } = useSafeArea();
  const { width, height } = useWindowDimensions();
  const { data, isError, refetch } = useQuery(referralQuery);
  const link = data?.info?.refLink;

  return (
    <View
      style={[styles.screen, width < height && styles.upright, { paddingLeft: left + GAP, paddingRight: right + GAP }]}
    >
      <ZImage source={require('../images/invite@opt.png')} resizeMode="contain" style={styles.picture} />
      <View style={styles.column}>
        <Text role="heading" style={styles.title}>
          {t('cabinet:InviteModal.header')}
        </Text>
        <Text style={styles.text}>{t('cabinet:InviteModal.premiumDescription')}</Text>
        {link ? (
          <>
            <Text style={styles.link}>{link}</Text>
            <ZButton
              kind="xxhuge"
              buttonColor="#FFCF3F"
              borderColor="#E8A91C"
              accessibilityLabel={t('cabinet:InviteModal.sendLink')}
              style={styles.button}
              onPress={() => shareLink(link)}
            >
              <Text style={styles.label}>{t('cabinet:InviteModal.sendLink')}</Text>
            </ZButton>
          </>
        ) : (
          <Waiting isOnDark hasFailed={isError || Boolean(data)} onRetry={refetch} style={styles.waiting} />
        )}
      </View>
      <View style={[styles.close, { top: top + moderateScale(SPACING.small), right: right + GAP }]}>
        <ZButton
          kind="large"
          buttonColor="white"
          borderColor="#D9D3F5"
          accessibilityLabel={t('shared:close')}
          onPress={goBack}
        >
          <ZImage source={require('#/shared/images/close-24@opt.png')} style={styles.cross} />
        </ZButton>
      </View>
    </View>
  );
}

const GAP = moderateScale(SPACING.medium);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP,
    backgroundColor: '#6A4BC9',
  },
  /** In browsers a link can also open this screen on an upright device. */
  upright: { flexDirection: 'column' },
  picture: { flexShrink: 1, width: moderateScale(260), height: moderateScale(260) },
  column: { flexShrink: 1, gap: moderateScale(SPACING.small), width: moderateScale(320) },
  title: { ...textObject('bold', 'big'), marginRight: moderateScale(SPACING.xhuge), color: 'white' },
  text: { ...textObject('regular', 'small', 'text'), color: 'white' },
  link: { ...textObject('bold', 'regular', 'text'), color: 'white' },
  button: { width: moderateScale(240) },
  label: { ...textObject('bold', 'regular'), color: INK, textAlign: 'center' },
  waiting: { minHeight: moderateScale(136) },
  close: { position: 'absolute' },
  cross: { width: moderateScale(18), height: moderateScale(18) },
});
