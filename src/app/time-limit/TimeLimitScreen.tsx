import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MINUTE, TIME_LIMITS } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { useTimeLimit } from '#/shared/hooks/useTimeLimit';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { LimitOption } from './LimitOption';

/** A parent sets how long the child may play on a day. */
export function TimeLimitScreen() {
  const { t } = useTranslation();
  const { top, left, bottom } = useSafeArea();
  const { trigger }: { trigger?: string } = useRoute().params ?? {};
  const { limit, choose } = useTimeLimit();

  useEffect(() => {
    Analytics.reportEvent('pz_child_limit_showed', { trigger });
  }, [trigger]);

  /** Below lies `TimeLimitBlockScreen`. If the child has time again, both close. */
  const leave = () => NavigationService.goBack(appStore.getState().global.activityState === 'cooldown' ? 1 : 2);
  useCloseOnBack(leave);

  return (
    <ZImageBackground source={require('./images/evening@opt.webp')} style={styles.screen} resizeMode="cover">
      <View style={[styles.column, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.title}>
          <ZImage source={require('#/shared/images/clock-36@opt.png')} style={styles.icon} />
          <Text style={[textObject('bold', 'medium', 'header'), styles.text]}>
            {t('settings:TimeLimitScreen.title')}
          </Text>
        </View>
        <Text style={[textObject('regular', 'small', 'text'), styles.text, styles.subtitle]}>
          {t('settings:TimeLimitScreen.subtitle')}
        </Text>
        <View role="radiogroup" style={styles.options}>
          {TIME_LIMITS.map(minutes => (
            <LimitOption
              key={minutes}
              text={
                minutes
                  ? t('settings:TimeLimitScreen.minutes', { count: minutes })
                  : t('settings:TimeLimitScreen.unlimited')
              }
              isWide={minutes === 0}
              isChosen={limit === minutes * MINUTE}
              onPress={() => choose(minutes)}
            />
          ))}
        </View>
      </View>
      <View
        style={[styles.home, { top: top + moderateScale(SPACING.small), left: left + moderateScale(SPACING.small) }]}
      >
        <ZButton
          kind="large"
          buttonColor="white"
          borderColor="#D9D3F5"
          onPress={leave}
          accessibilityLabel={t('shared:close')}
        >
          <ZImage source={require('#/shared/images/home-36@opt.png')} style={styles.house} />
        </ZButton>
      </View>
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#6A4BC9' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.small) },
  title: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.small) },
  icon: { width: moderateScale(SPACING.large), height: moderateScale(SPACING.large) },
  text: { color: 'white', textAlign: 'center' },
  subtitle: { maxWidth: moderateScale(400) },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: moderateScale(SPACING.small),
    width: moderateScale(400),
    marginTop: moderateScale(SPACING.tiny),
  },
  home: { position: 'absolute' },
  house: { width: moderateScale(SPACING.regular), height: moderateScale(SPACING.regular) },
});
