import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { showAlert } from '#/platform/alert';
import { TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { shareLink } from '#/shell/shareLink';
import { ROW_ARROW } from '../SettingsBlock';
import { useReferralLink } from './useReferralLink';

/** The button that sends other families an invitation. */
export function Share() {
  const { t } = useTranslation();
  const { link, isFetching } = useReferralLink();
  const [isWaiting, setWaiting] = useState(false);

  const share = () => {
    if (!link) {
      showAlert('', t('personal:certificates.Certificate.somethingWentWrong'));
      return;
    }
    Analytics.reportEvent('pz_invite_friend_button_pressed');
    shareLink(t('personal:Share.message', { link }));
  };

  /** Answers a press that came before the link was loaded. */
  const catchUp = useEffectEvent(() => {
    setWaiting(false);
    share();
  });
  useEffect(() => {
    if (isWaiting && !isFetching) catchUp();
  }, [isWaiting, isFetching]);

  return (
    <SoundOpacityTouchable
      aria-busy={isWaiting}
      activeOpacity={0.7}
      style={styles.box}
      onPress={() => (isFetching ? setWaiting(true) : share())}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{t('personal:Share.title')}</Text>
        <View style={styles.button}>
          {isWaiting ? (
            <Spinner size={moderateScale(24)} color={TEXT} />
          ) : (
            <>
              <Text style={styles.label}>{t('personal:Share.inviteFriends')}</Text>
              {ROW_ARROW}
            </>
          )}
        </View>
      </View>
      <ZImage source={require('../images/share@opt.png')} resizeMode="contain" style={styles.picture} />
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    padding: moderateScale(SPACING.regular),
    borderRadius: moderateScale(SPACING.medium),
    backgroundColor: '#E8E0FF',
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: moderateScale(SPACING.small) },
  title: { ...textObject('bold', 'small', 'text'), color: TEXT },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: moderateScale(120),
    minHeight: moderateScale(44),
    paddingLeft: moderateScale(SPACING.regular),
    paddingRight: moderateScale(SPACING.small),
    borderRadius: moderateScale(22),
    backgroundColor: 'white',
  },
  label: { ...textObject('bold', 'small', 'text'), flexShrink: 1, color: TEXT, textAlign: 'center' },
  picture: { width: moderateScale(90), height: moderateScale(99) },
});
