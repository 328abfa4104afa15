import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { getApiUrl } from '#/core/http/ApiService';
import { useTranslation } from '#/core/language/i18n';
import { APP_TYPE, KIDS_SITE } from '#/core/navigation/links';
import { GREY, TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZImage } from '#/shared/ZImage';
import { copyLink, shareLink } from '#/shell/shareLink';
import { shortLinkQuery } from '#/shell/useAppLinks';

const TARGETS = [
  { name: 'Instagram', image: require('../images/instagram-icon-48@opt.png') },
  { name: 'Telegram', image: require('../images/telegram-icon-48@opt.png') },
  { name: 'Facebook', image: require('../images/facebook-icon-48@opt.png') },
];

/** A link to the app in the family's language, for friends. */
function useShareLink(): string {
  const { i18n } = useTranslation();
  const link = `${KIDS_SITE}/?link=${encodeURIComponent(`${getApiUrl()}/${i18n.language}`)}`;
  // The backend gives an address that also works on other devices.
  return useQuery(shortLinkQuery(APP_TYPE.KIDS, { link })).data?.link || link;
}

/** Recommends the app to friends. */
export function ShareKidsSuccess() {
  const { t } = useTranslation();
  const link = useShareLink();

  const share = () => {
    Analytics.reportEvent('pz_shared');
    shareLink(t('personal:ShareModal.message', { link }));
  };

  return (
    <View style={styles.block}>
      <Text style={styles.title}>{t('personal:StatisticsScreen.tellAboutKidsSuccesses')}:</Text>
      <View style={styles.row}>
        {TARGETS.map(({ name, image }) => (
          <SoundOpacityTouchable key={name} accessibilityLabel={name} onPress={share}>
            <ZImage source={image} style={styles.icon} />
          </SoundOpacityTouchable>
        ))}
      </View>
      <View style={styles.row}>
        <View style={styles.line} />
        <Text style={styles.or}>{t('personal:StatisticsScreen.or')}</Text>
        <View style={styles.line} />
      </View>
      <ZBasicButton
        type={ZBasicButtonTypes.SOCIAL}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('personal:StatisticsScreen.copyLink')}
        onButtonPress={() => copyLink(link)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: moderateScale(SPACING.regular) },
  title: { ...textObject('bold', 'regular'), color: TEXT, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.regular) },
  icon: { width: moderateScale(48), height: moderateScale(48) },
  line: { flex: 1, height: 1, backgroundColor: '#DFE2E8' },
  or: { ...textObject('regular', 'small'), color: GREY },
});
